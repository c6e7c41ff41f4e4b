namespace Lumaren.Game;

/// <summary>What a sweep of light crosses.</summary>
public enum TypeUI
{
    Image = 0,
    Button = 1,

    /// <summary>The template brings its own values.</summary>
    Custom = 2,
    IconTopbar = 3,
}
