using System.Globalization;

namespace Lumaren.Server.Deeds;

/// <summary>Something that a player wants to do, however the game has said it.</summary>
/// <param name="Account">Who does it. It follows from the device's secret alone.</param>
/// <param name="Name">What it is, "team_join".</param>
/// <param name="Fields">What belongs to it.</param>
internal sealed record Deed(long Account, string Name, IReadOnlyDictionary<string, string> Fields)
{
    public string this[string field] => Fields.GetValueOrDefault(field, "");

    public int Number(string field) =>
        int.TryParse(this[field], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
