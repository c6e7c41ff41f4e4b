namespace Lumaren.Engine;

/// <summary>A letter in its place.</summary>
/// <param name="Face">The font that has it.</param>
/// <param name="Number">Its shape in that font.</param>
/// <param name="Code">Its code in the text.</param>
/// <param name="Index">Where it begins in the text.</param>
/// <param name="X">Where its room begins.</param>
/// <param name="Width">The room it takes.</param>
/// <param name="Inset">Where in its room it stands.</param>
/// <param name="Colour">Its own colour; without one it has that of the text.</param>
/// <param name="Line">Its line, from 0.</param>
internal record struct Letter(
    Typeface Face, int Number, int Code, int Index, float X, float Width, float Inset, Colour? Colour, int Line = 0);
