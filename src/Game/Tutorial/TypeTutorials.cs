namespace Lumaren.Game;

/// <summary>The shape of the light that falls on what a lesson is about.</summary>
public enum TypeTutorials
{
    None,
    Circle,
    Square,
    TwoCircle,
    TwoSquare,
    CirleChalk,
    RoundedRect,
}
