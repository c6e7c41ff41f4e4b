/*
 * Lets a Tinkerer follow his whims in a simulated life and checks two things: the same seeds give
 * the same deeds, and a wall over the screen is reported as a place with no way on. Play does one
 * such run and returns both the place and the deeds.
 */
using Lumaren.Engine;
using Lumaren.Play.Lives;
using Lumaren.Play.Whims;

namespace Lumaren.Play.Tests.Whims;

public sealed class TinkererTests
{
    private const int Tries = 10;

    [Fact]
    public void Somebody_behind_a_wall_has_no_way_on_and_everybody_else_plays_the_same_game_again()
    {
        var first = Play(hasWall: false);
        Assert.Null(first.Place);
        // Compares the deeds one by one in their order, so any hidden chance in the game would
        // show here.
        Assert.Equal(first.Deeds, Play(hasWall: false).Deeds);
        Assert.NotNull(Play(hasWall: true).Place);
    }

    /// <returns>Where there was no way on, and what he has done last.</returns>
    private static (string? Place, string[] Deeds) Play(bool hasWall)
    {
        using var life = new Life(seed: 1, new DateTimeOffset(2030, 3, 1, 0, 0, 0, TimeSpan.Zero), PlayedLevels.Presume()) { IsNewcomer = true };
        life.BeginAt(12);
        // The life and the whims each have a fixed seed. Both are needed for a run that can be
        // repeated.
        using var player = new Tinkerer(life, new Random(1));
        if (hasWall)
        {
            // Scenes come and go behind it.
            World.Place(new ScreenCanvas("Wall", Layer.Effects, order: 1000) { new Box("Bricks") { new TapArea() } }).Keep();
        }
        string? place = null;
        // Ends at the first place without a way on, or after ten rounds with none, which leaves
        // the place null.
        for (var tries = 0; tries < Tries && place is null; tries++)
        {
            player.FollowWhim();
            place = player.GoOn();
        }
        // The deeds are copied before the player and the life are disposed.
        return (place, [.. player.Deeds]);
    }
}
