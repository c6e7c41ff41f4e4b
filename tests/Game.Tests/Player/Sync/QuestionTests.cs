using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>Whose progress counts, asked while the map shows what is new by itself.</summary>
public sealed class QuestionTests
{
    private const string Question = "Prefabs/UI/Social/UIConfirmLogin";
    private const string Calendar = "Prefabs/UI/Map/UIDailyBonus";

    [Fact]
    public void What_follows_a_gift_waits_for_the_answer()
    {
        using var map = new MapFixture(level: 16, hasGifts: true);
        map.Game.Run(MapFixture.Curtain);
        Assert.True(UIController.Instance.IsActivePopup(Calendar));

        // The calendar closes by itself when its gift has landed.
        map.Game.Press(Key.Back);
        var isAnswered = false;
        UIController.Instance.Open<ConfirmLogin>(Question, popup => popup.ShowInfo(static () => { }, new(), () => isAnswered = true, new(), static () => { }));
        map.Game.Run(seconds: 8);
        Assert.Equal(["ConfirmLogin"], Open);
        map.Game.Tap("KeepLocal");
        map.Game.Run(seconds: 1);
        Assert.True(isAnswered);
        Assert.Equal(["DailyRewardController"], Open);
    }

    private static IEnumerable<string> Open => UIController.Instance.OpenPopups.Select(static popup => popup.Name);
}
