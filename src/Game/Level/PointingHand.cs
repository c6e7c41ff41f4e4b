namespace Lumaren.Game;

/// <summary>A hand that points at something in the ward and taps in the air.</summary>
public sealed class PointingHand : SceneObject
{
    private const float Tap = 0.12f;

    public PointingHand() : base("Hand") => Add(new Sprite(Pictures.Get("level/hand")) { Layer = Layer.Gameplay, Order = 100 });

    /// <summary>Appears with its finger at this place.</summary>
    public void PointAt(Vector2 place)
    {
        this.StopTweens();
        Position = place;
        this.MoveToWorld(place + new Vector2(Tap, -Tap), 0.35f).With(Ease.InOutSine).Swing();
    }
}
