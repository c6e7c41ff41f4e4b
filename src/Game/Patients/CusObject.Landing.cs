namespace Lumaren.Game;

// Nobody likes to wait for a walk across the ward: who is sent somewhere is there at once.
public sealed partial class CusObject
{
    private const float Middle = 0.45f;

    /// <summary>Whoever lies in a bed or stands at a checkup is part of it: taps on him are meant for the station.</summary>
    internal void BelongTo(Devices station) => (Shape.Of, IsTappable) = (station.Shape, true);

    /// <summary>A cloud stays behind, and a little bounce shows where to look next.</summary>
    internal void Land(Spot place)
    {
        EffectController.Instance.InsEffect(EffectInit.Gone(), Object.Position + new Vector2(0, Middle), 1, Ward.Object);
        Object.Position = place.Position;
        Shape.Arrive();
        (Shape.Of, IsTappable) = (null, false);
        _animation.Order = place.Order;
        Object.LocalScale = new(0.7f);
        Object.ScaleTo(1, 0.35f).With(Ease.OutBack);
    }
}
