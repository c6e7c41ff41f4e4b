namespace Lumaren.Game;

/// <summary>How a patient bears the waiting.</summary>
public enum Mood
{
    Calm,
    Uneasy,
    Upset,
}
