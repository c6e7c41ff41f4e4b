namespace Lumaren.Engine;

/// <summary>A letter as it is seen.</summary>
/// <param name="Face">Its font.</param>
/// <param name="Number">Its shape in that font.</param>
/// <param name="Size">Text size in pixels of the window.</param>
/// <param name="Outline">How far it is grown, in pixels.</param>
/// <param name="Shift">The part of a pixel by which it stands further right.</param>
internal readonly record struct GlyphKey(Typeface Face, int Number, float Size, float Outline, float Shift);
