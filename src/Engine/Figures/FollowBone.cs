namespace Lumaren.Engine;

/// <summary>Keeps an object on a bone of the figure above it: the things on a tray, a glow around a hand.</summary>
public sealed class FollowBone(string bone) : Component
{
    private Figure? _figure;

    protected internal override void OnEnable()
    {
        for (var above = Object.Parent; above is not null && _figure is null; above = above.Parent)
        {
            _figure = above.Get<Figure>();
        }
        OnLateFrame();
    }

    protected internal override void OnLateFrame()
    {
        if (_figure is { } figure)
        {
            var place = figure.PlaceOf(bone);
            Object.Position = Vector2.Transform(place.Translation * Picture.UnitsPerPixel, figure.Object.Matrix);
            Object.LocalAngle = float.RadiansToDegrees(MathF.Atan2(-place.M21, place.M22));
        }
    }
}
