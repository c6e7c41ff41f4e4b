namespace Lumaren.Game;

/// <summary>A stamp, a little askew as always.</summary>
public sealed class Stamp : Box
{
    public Stamp((float X, float Y) at = default, Anchor? anchor = null) : base("Stamp", (84, 92), at, anchor)
    {
        LocalAngle = -5;
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Icon("ui/emblem"));
    }
}
