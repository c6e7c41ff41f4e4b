namespace Lumaren.Engine;

/// <summary>What an animation can change of a bone. At 0 the bone rests.</summary>
internal enum Channel
{
    Angle,
    X,
    Y,
    Wide,
    Tall,
    Skew,
}
