/*
 * Opens one entry of a queue after another, each in a new headless game that replaces the one
 * before, while a single renderer serves them all. Draw drives everything: it opens the next entry
 * when its frames are up, steps the world, collects its pictures in the batch and renders them.
 * The first Draw opens the first entry, so a game exists before anything is stepped.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;

namespace Lumaren.Benchmarks;

/// <summary>
/// Shows every room, every map and every screen for a moment, as a window does, comes back to the first map, and closes when all
/// else has been out of sight for a while.
/// </summary>
internal sealed class RoundTrip : BareGame
{
    private const int FramesOfEach = 45;
    /// <summary>
    /// Each drawn frame advances the game by this much, however long it really took, so an entry is
    /// shown for 1.5 seconds of game time.
    /// </summary>
    private const double Frame = 1 / 30.0;
    /// <summary>
    /// Real time, unlike the frames above.
    /// </summary>
    private static readonly TimeSpan s_while = TimeSpan.FromSeconds(12);

    private readonly DrawBatch _batch = new();
    /// <summary>
    /// The order counts: rooms first, then screens, and the first map at the end, which stays until
    /// the window closes.
    /// </summary>
    private readonly Queue<Action> _open = new(
    [
        .. ContentStore.Shared.Files("rooms/").Select(static plan => (Action)(() => ShowRoom(Path.GetFileNameWithoutExtension(plan)))),
        .. Templates.Paths.Select(static path => (Action)(() => Samples.Show(path))),
        static () => ShowRoom("map1"),
    ]);

    private Renderer? _renderer;
    private HeadlessGame? _game;
    private int _frames;
    private long _opened;

    public RoundTrip()
    {
        // The manager registers itself with the game, so no reference is kept.
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = Crowd.Width,
            PreferredBackBufferHeight = Crowd.Height,
            GraphicsProfile = Microsoft.Xna.Framework.Graphics.GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        // Frames follow each other as fast as they can, even when the window has no focus.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    protected override void LoadContent() => _renderer = new Renderer(GraphicsDevice, isQuick: true);

    protected override void Draw(GameTime gameTime)
    {
        // Entries open at frames 0, 45, 90 and so on. The count stands still once the queue is
        // empty, and then only the time since the last opening matters.
        if (_open.Count > 0 && _frames++ % FramesOfEach == 0)
        {
            OpenNext();
        }
        else if (_open.Count == 0 && Stopwatch.GetElapsedTime(_opened) > s_while)
        {
            Exit();
        }
        _game!.World.Step(Frame);
        _game.World.Draw(_batch);
        // The renderer tends the batch after the world has filled it and before it is drawn.
        _renderer!.Tend(_batch);
        GraphicsDevice.Clear(Color.Black);
        _renderer.Draw(_batch);
    }

    protected override void Dispose(bool disposing)
    {
        // Both go before the base class gives up the graphics device. Either may be missing if the
        // window closes early.
        if (disposing)
        {
            _game?.Dispose();
            _renderer?.Dispose();
        }
        base.Dispose(disposing);
    }

    private static void ShowRoom(string name)
    {
        foreach (var piece in Scenery.Load(name).Pieces)
        {
            World.Place(piece.Make());
        }
    }

    private void OpenNext()
    {
        _game?.Dispose();
        _game = HeadlessGame.Start();
        _game.World.Resize(Crowd.Width, Crowd.Height);
        // The action places objects without naming a world, so the new game has to be running
        // already.
        _open.Dequeue()();
        // Taken after the opening, so that loading does not use up the wait.
        _opened = Stopwatch.GetTimestamp();
    }
}
