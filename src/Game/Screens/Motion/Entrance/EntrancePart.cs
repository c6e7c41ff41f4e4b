namespace Lumaren.Game;

/// <summary>A part of a popup that comes in by itself.</summary>
/// <param name="Thing">The button, the picture, the page.</param>
/// <param name="MoveType">How it comes.</param>
/// <param name="Duration">Its delay, and how long it fades, for those ways that have one.</param>
/// <param name="DurationShowFull">The same for <see cref="MoveType.Show"/> once the popup has been seen.</param>
public sealed record EntrancePart(SceneObject Thing, MoveType MoveType, float Duration = 0, float DurationShowFull = 0)
{
    /// <summary>Where it rests; known from the first entrance on.</summary>
    internal (Vector2 Place, Vector2 Scale, float Angle)? Rest { get; set; }
}
