/*
 * Looks for objects that outlive their level by playing ten short rounds and leaving each for the
 * map. PlayAndLeave returns weak references to what stood in the ward, and after a forced
 * collection those of the earlier rounds must be dead. The number of objects in the world and the
 * running number of pages must not have grown either.
 */
using System.Runtime.CompilerServices;

namespace Lumaren.Game.Tests.Level;

public sealed class ForgottenLevelTests
{
    /// <summary>Whatever one level leaves behind makes the game grow with every level.</summary>
    [Fact]
    public void Nothing_of_a_level_is_kept_after_the_next()
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        // A first round before counting, so that things made once and kept for good are part of
        // the baseline.
        PlayAndLeave(game);
        var (things, pages) = (All().Count(), new Page(1, 1).Number);
        var levels = Enumerable.Range(0, 9).Select(_ => PlayAndLeave(game)).ToList();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The second collection frees what was waiting for its finalizer during the first.
        GC.Collect();

        // The last round is left out, since something of a level may remain until the next
        // replaces it.
        Assert.DoesNotContain(levels.SkipLast(1).SelectMany(static level => level), static thing => thing.IsAlive);
        Assert.Equal(things, All().Count());
        // One more is this new page itself, so the nine rounds may not have used up any number.
        Assert.Equal(pages + 1, new Page(1, 1).Number);
    }

    /// <summary>Returns what there was in the ward.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference> PlayAndLeave(HeadlessGame game)
    {
        GameStart.PlayLevel();
        game.Run(0.5);
        game.Tap("Common/Play");
        game.Run(20);
        var ward = ManagerHospital.Instance!.Object;
        List<WeakReference> things = [.. Below(ward).Select(static thing => new WeakReference(thing))];
        UIController.Instance.OpenMap();
        game.Run(6);
        Assert.True(ward.IsDestroyed);
        // Whatever the map has offered does not wait for the next time.
        UIController.Instance.ClearAllPopWindows();
        return things;
    }

    private static IEnumerable<SceneObject> All() => World.Current.Roots.SelectMany(Below);

    /// <summary>
    /// Yields the thing itself first, then everything beneath it, depth first.
    /// </summary>
    private static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(Below).Prepend(thing);
}
