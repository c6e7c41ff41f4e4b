namespace Lumaren.Engine;

/// <summary>Which part of a picture shows while it is filled.</summary>
public enum ImageFill
{
    Whole,
    FromLeft,
    FromRight,
    FromBottom,

    /// <summary>Clockwise from the top.</summary>
    Ring,
}
