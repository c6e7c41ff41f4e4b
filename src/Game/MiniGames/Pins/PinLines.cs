/*
 * Reads numbers and directions from the lines and marks of a drawing, so that layout and pins
 * agree on one measure of angle.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>What the lines of a pin level say.</summary>
internal static class PinLines
{
    /// <summary>Degrees from the right, to the left.</summary>
    public static float Angle(this Scenery.Line line) => AngleOf(line.To - line.From);

    public static float Number(this Scenery.Line line, string name, float usual = 0) => Read(line.Data, name, usual);

    public static float Number(this Scenery.Mark mark, string name, float usual = 0) => Read(mark.Data, name, usual);

    /// <summary>
    /// Sets the angle outright, adding nothing to an earlier one, and returns the same object for
    /// chaining.
    /// </summary>
    public static TObject Turned<TObject>(this TObject thing, Vector2 way) where TObject : SceneObject
    {
        thing.LocalAngle = AngleOf(way);
        return thing;
    }

    /// <summary>
    /// Runs from -180 to 180: straight up is 90, straight left 180.
    /// </summary>
    private static float AngleOf(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    /// <summary>
    /// A missing or unreadable number gives the usual one.
    /// </summary>
    private static float Read(IReadOnlyDictionary<string, string> data, string name, float usual) =>
        data.TryGetValue(name, out var text) && float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : usual;
}
