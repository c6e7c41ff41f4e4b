using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Server;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>
/// The last level of a hospital with everything bought, played by a quick player and drawn by the game's engine. As in the game, a
/// server in the same process keeps every change.
/// </summary>
internal sealed class BusyWard : GamePainter
{
    private const double Frame = 1 / 60.0;

    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private readonly GameServer _server;
    private readonly LevelGame _level;

    public BusyWard(GraphicsDevice device, int hospital, float after = 0) : base(device)
    {
        _server = GameServer.Start(new() { Folder = _folder }).GetAwaiter().GetResult();
        var run = new LevelRun(hospital, Levels.LastOf(hospital), Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, Levels.CountOf(hospital) - 1)]);
        var game = LevelGame.Prepare(run);
        FullWardrobe.Open();
        Connection.Server = new WebServer(Task.FromResult(_server.Address));
        World.Place(new SceneObject("server") { new APIServerManager() });
        // The server has all of it before a level can begin. It needs real time for that.
        while (SyncMemory.Now.revision.Length == 0)
        {
            game.Run(Frame);
            Thread.Sleep(TimeSpan.FromSeconds(Frame));
        }
        _level = new(game, run.Habits, run.Seed);
        World.Resize(Crowd.Width, Crowd.Height);
        while (_level.Seconds < after)
        {
            _level.Step();
        }
    }

    /// <summary>How often the player's progress has been brought to the server.</summary>
    public int Pushes => SyncMemory.Now.last;

    public bool IsOver => _level.IsOver;

    protected override World World => _level.Game.World;

    public override void Dispose()
    {
        base.Dispose();
        _level.Dispose();
        _server.DisposeAsync().AsTask().Wait();
        Directory.Delete(_folder, recursive: true);
    }

    protected override void Step(double seconds) => _level.Step();
}
