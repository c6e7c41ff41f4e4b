/*
 * Prepares a map with the upgrade screen open in its constructor, then moves the list a little in
 * each Step before the world advances.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The upgrade screen above the map, while its list glides from one end to the other and back.</summary>
internal sealed class ScrollingUpgrades : GamePainter
{
    private const double SecondsThere = 3;

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private double _time;

    public ScrollingUpgrades(GraphicsDevice device) : base(device)
    {
        const int EverythingIsOpen = 40;
        World.Resize(Crowd.Width, Crowd.Height);
        // Set before the map loads. The game then runs for three seconds before the upgrades open,
        // and again afterwards, so that Step finds their controller.
        DataManager.Instance.GetDataWorldmap(1).Level = EverythingIsOpen;
        GameSetting.GetCurrentSceneMap();
        World.Scenes.Load(GameSetting.CurrentSceneMap);
        _game.Run(seconds: 3);
        UIController.Instance.InitUIUpgrade();
        _game.Run(seconds: 3);
    }

    protected override World World => _game.World;

    public override void Dispose()
    {
        base.Dispose();
        _game.Dispose();
    }

    protected override void Step(double seconds)
    {
        _time += seconds;
        // The cosine gives 0 at the start, 0.5 after 1.5 seconds, 1 after 3 and 0 again after 6,
        // slowing down at both ends.
        UpgradeController.Instance!.scrollRect.HorizontalPosition = (float)(0.5 - 0.5 * Math.Cos(_time * Math.PI / SecondsThere));
        World.Step(seconds);
    }
}
