using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The map of the first hospital with all decorations, a smile above each, and everybody who walks there.</summary>
internal sealed class FullVillage : GamePainter
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public FullVillage(GraphicsDevice device) : base(device)
    {
        World.Resize(Crowd.Width, Crowd.Height);
        ConnectDB.LoadDataDecorate();
        DataManager.Instance.GetDataWorldmap(1).TotalCard = int.MaxValue;
        foreach (var row in ConnectDB.dictDecorate.Values)
        {
            DecorateManager.Buy(row);
        }
        GameSetting.GetCurrentSceneMap();
        World.Scenes.Load(GameSetting.CurrentSceneMap);
        _game.Run(seconds: 10);
    }

    protected override World World => _game.World;

    /// <summary>Bytes that a usual frame leaves behind; now and then somebody new comes for a walk.</summary>
    public double MeasureGarbage() => Enumerable.Range(0, 2000).Select(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(1 / 60.0);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before);
    }).ToList().Median();

    public override void Dispose()
    {
        base.Dispose();
        _game.Dispose();
    }

    protected override void Step(double seconds) => World.Step(seconds);
}
