namespace Lumaren.Engine;

/// <summary>What a clip changes of a part.</summary>
internal enum ClipChange
{
    Place,
    Size,
    Angle,
    Opacity,
    Colour,
    Switch,
}
