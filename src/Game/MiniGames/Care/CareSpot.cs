namespace Lumaren.Game;

/// <summary>A place on the patient that is treated.</summary>
/// <param name="Kind">What it is in the script of its game.</param>
/// <param name="Lists">The steps of the treatment to which it belongs, from 1.</param>
/// <param name="Looks">What is there at first, and after each work; null if nothing is.</param>
/// <param name="Tools">What is done to it, one tool after the other; null leaves a round out.</param>
/// <param name="IsLater">Only some levels show it.</param>
public sealed record CareSpot(Vector2 Place, PointClick Kind, int[] Lists, CareSight?[] Looks, string?[] Tools, bool IsLater)
{
    internal static CareSpot Of(Scenery.Mark mark) => new(
        mark.Position, (PointClick)(mark.Number("kind", 1) - 1), [.. mark.Data.GetValueOrDefault("lists", "").Select(static digit => digit - '0')],
        [.. Words(mark, "looks").Select(static word => word is null ? null : CareSight.Of(word))], Words(mark, "tools"), mark.Data.ContainsKey("later"));

    private static string?[] Words(Scenery.Mark mark, string what) =>
        [.. mark.Data[what].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static word => word == "-" ? null : word)];
}
