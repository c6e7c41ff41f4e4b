namespace Lumaren.Engine;

/// <summary>The side from which a figure is drawn. It faces left in both; mirrored, it faces right.</summary>
public enum FigureView
{
    Front,
    Back,
}
