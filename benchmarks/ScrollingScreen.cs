using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>A screen above the map, while what it shows glides from one end to the other and back.</summary>
internal sealed class ScrollingScreen : GamePainter
{
    private const double SecondsThere = 3;

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Func<ScrollView> _view;
    private double _time;

    /// <param name="device">Draws it.</param>
    /// <param name="open">Opens the screen.</param>
    /// <param name="view">What scrolls on it.</param>
    public ScrollingScreen(GraphicsDevice device, Action open, Func<ScrollView> view) : base(device)
    {
        const int EverythingIsOpen = 40;
        _view = view;
        World.Resize(Crowd.Width, Crowd.Height);
        DataManager.Instance.GetDataWorldmap(1).Level = EverythingIsOpen;
        GameSetting.GetCurrentSceneMap();
        World.Scenes.Load(GameSetting.CurrentSceneMap);
        _game.Run(seconds: 3);
        open();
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
        var view = _view();
        view.HorizontalPosition = view.VerticalPosition = (float)(0.5 - 0.5 * Math.Cos(_time * Math.PI / SecondsThere));
        World.Step(seconds);
    }
}
