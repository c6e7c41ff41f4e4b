/*
 * Opens the pull-pin level of mode 1 with the largest sum of real and fake things, then pulls its
 * pins one by one. The constructor loads the level's data before the scene; Step moves the world,
 * adds up the time and taps.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The pin level with the most things in it, which all tumble once its pins are pulled.</summary>
internal sealed class TumblingPins : MiniGameAttempt
{
    private const float UntilPull = 5;
    private const float Between = 1.5f;

    private double _seconds;
    private int _pulled;

    public TumblingPins(GraphicsDevice device) : base(device)
    {
        var row = GameConfigManager.Instance.tableGamePullPin.datas.Where(static row => row.ModePin == 1).MaxBy(static row => row.NumReal + row.NumFake)!;
        ConnectDB.LoadInfoMiniGamePullPin(row.Level);
        GameSetting.isCompleted = true;
        World.Scenes.Load(SceneName.SCENE_MINIGAME);
        Game.Run(0.5);
    }

    protected override float Fullest => UntilPull;

    protected override void Step(double seconds)
    {
        World.Step(seconds);
        _seconds += seconds;
        // Pin n is due after 5 + 1.5 n seconds, so the first after 5 and the second after 6.5,
        // with one tap a step at most.
        if (PullPinBase.Instance is { } level && _pulled < level.lstPin.Count && _seconds > UntilPull + _pulled * Between)
        {
            Game.TapAt(World.Camera.ToWindow(level.lstPin[_pulled++].Object.Position));
        }
    }
}
