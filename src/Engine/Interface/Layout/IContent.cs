namespace Lumaren.Engine;

/// <summary>Something in a box that knows how much room it needs.</summary>
internal interface IContent
{
    Vector2 ContentSize { get; }
}
