namespace Lumaren.Game;

/// <summary>What flies, from where to where.</summary>
/// <param name="Size">Size on the canvas; zero keeps the picture's own.</param>
/// <param name="Colours">The trail and its sparks.</param>
/// <param name="Landed">Called once, when the last icon has landed.</param>
public sealed record Flight(Picture Sprite, Vector2 Size, Colour[] Colours, Vector2 Start, Vector2 Target, Action? Landed);
