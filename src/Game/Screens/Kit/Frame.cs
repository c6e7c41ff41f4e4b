namespace Lumaren.Game;

/// <summary>A stretched picture behind a widget. Its outline and shadow reach beyond the box.</summary>
public sealed class Frame : Image
{
    /// <param name="picture">Name of the picture.</param>
    /// <param name="drawnFor">Size of the widget for which it was drawn, to the middle of the outline.</param>
    public Frame(string picture, (float Width, float Height) drawnFor) : base(picture) =>
        DrawnFor = new(drawnFor.Width, drawnFor.Height);
}
