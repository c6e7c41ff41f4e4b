namespace Lumaren.Engine;

/// <summary>Colours everything on its object and below.</summary>
internal interface ITint
{
    Colour Tint { get; }
}
