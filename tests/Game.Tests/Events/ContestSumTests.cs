namespace Lumaren.Game.Tests.Events;

public sealed class ContestSumTests
{
    [Fact]
    public void Only_the_oldest_contests_are_forgotten()
    {
        using var game = HeadlessGame.Start();
        for (var contest = 1; contest <= 30; contest++)
        {
            ContestSum.Of("race", contest).Add(contest);
        }
        Assert.Equal(Enumerable.Range(19, 12), Enumerable.Range(19, 12).Select(static contest => ContestSum.Of("race", contest).sum));
    }
}
