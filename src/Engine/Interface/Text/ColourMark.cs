using System.Globalization;

namespace Lumaren.Engine;

/// <summary>A mark within a text that changes the colour of what follows, or ends that.</summary>
internal readonly record struct ColourMark(int Length, Colour? Colour)
{
    private const string Start = "<color=#";
    private const string End = "</color>";
    private const int Digits = 6;

    /// <summary>The mark with which this text begins; one without length if there is none.</summary>
    public static ColourMark Read(ReadOnlySpan<char> text)
    {
        if (text.StartsWith(End))
        {
            return new(End.Length, null);
        }
        if (text.StartsWith(Start) && text.Length > Start.Length + Digits && text[Start.Length + Digits] == '>'
            && uint.TryParse(text.Slice(Start.Length, Digits), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
        {
            return new(Start.Length + Digits + 1, new Colour((byte)(value >> 16), (byte)(value >> 8), (byte)value));
        }
        return default;
    }
}
