/*
 * Starts a headless game for each of the hospitals 2 to 4 and expects Variety to list no faults
 * there.
 */
using Lumaren.Game;
using Lumaren.Play.Balancing;

namespace Lumaren.Play.Tests;

public sealed class VarietyTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Levels_differ_and_ask_only_for_what_their_ward_has(int hospital)
    {
        using var game = HeadlessGame.Start();
        Assert.Empty(new Variety(hospital).Faults());
    }
}
