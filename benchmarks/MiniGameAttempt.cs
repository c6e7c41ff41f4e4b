using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>An attempt at a mini-game that somebody plays, drawn by the game's engine.</summary>
internal abstract class MiniGameAttempt : GamePainter
{
    protected MiniGameAttempt(GraphicsDevice device) : base(device) => World.Resize(Crowd.Width, Crowd.Height);

    public bool IsOver => UIController.Instance.OpenPopups.Count > 0;

    /// <summary>Seconds until most of it is seen at once.</summary>
    protected abstract float Fullest { get; }

    protected HeadlessGame Game { get; } = HeadlessGame.Start();

    protected override World World => Game.World;

    public void GoToTheFullestMoment()
    {
        const double Frame = 1 / 60.0;
        for (var seconds = 0.0; seconds < Fullest; seconds += Frame)
        {
            Step(Frame);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Game.Dispose();
    }
}
