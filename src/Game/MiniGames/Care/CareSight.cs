using System.Globalization;

namespace Lumaren.Game;

/// <summary>A picture on the patient, so many times as large as it is drawn: "thorn", "plaster:0.6".</summary>
public sealed record CareSight(string Name, float Size)
{
    internal static CareSight Of(string word) => word.Split(':') is [var name, var size]
        ? new(name, float.Parse(size, CultureInfo.InvariantCulture))
        : new(word, 1);
}
