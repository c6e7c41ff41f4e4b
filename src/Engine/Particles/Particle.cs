/*
 * Holds what is known of one particle between steps: in world units once its effect stays behind,
 * otherwise in art pixels around the object.
 */
namespace Lumaren.Engine;

/// <summary>One spark of an effect.</summary>
internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public Vector2 Fall;
    public float Angle;
    public float Spin;
    public float Size;
    public float Age;
    public float Life;
    public int Picture;
    public Colour Colour;
}
