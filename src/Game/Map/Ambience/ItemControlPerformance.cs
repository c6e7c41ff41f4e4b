namespace Lumaren.Game;

/// <summary>Whoever is out of the camera's sight is not drawn, so that a large village costs no more than a small one.</summary>
public sealed class ItemControlPerformance(Drawable sprRender) : Component
{
    /// <summary>Nobody on the map is larger than this around his feet, in units.</summary>
    private const float Reach = 2;

    protected override void OnLateFrame()
    {
        var camera = World.Current.Camera;
        var way = Object.Position - camera.Position;
        sprRender.Hidden = Math.Abs(way.X) > camera.HalfHeight * camera.Aspect + Reach || Math.Abs(way.Y) > camera.HalfHeight + Reach;
    }
}
