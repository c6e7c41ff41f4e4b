using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// A room's own ways from station to station, each by way of up to five points. They are made for rooms in which nobody plans
/// the nurse's ways; in others they are known, and not walked.
/// </summary>
public sealed class NursePointHos
{
    private const int MostPoints = 5;

    private readonly Dictionary<int, Dictionary<int, int[]>> _routes = [];

    /// <summary>The points of the present walk. What a short way leaves free is its end.</summary>
    public int[] Points { get; } = new int[MostPoints];

    /// <summary>Where the present walk ends.</summary>
    public int pointEnd { get; private set; }

    /// <summary>Adds all ways from a station, or from where the nurse stands at first (0).</summary>
    /// <param name="station">Where they begin.</param>
    /// <param name="routes">"1 2: 29; 4: 35 32; 6:" leads to 1 and 2 by way of point 29, to 4 by two points and straight to 6.</param>
    public void Add(int station, string routes) => _routes[station] = (
        from route in routes.Split(';')
        let parts = route.Split(':')
        from target in Numbers(parts[0])
        select (target, Points: Numbers(parts[1]))).ToDictionary(static route => route.target, static route => route.Points);

    /// <summary>Settles the way of a walk. A station without ways changes nothing, a target without one only the end.</summary>
    /// <param name="intStart">The station that the nurse has reached last.</param>
    /// <param name="intEnd">The station where she is sent.</param>
    /// <param name="end">The point before it.</param>
    public void IntStart(int intStart, int intEnd, int end)
    {
        if (!_routes.TryGetValue(intStart, out var routes))
        {
            return;
        }
        if (routes.TryGetValue(intEnd, out var points))
        {
            Array.Fill(Points, end);
            points.CopyTo(Points, 0);
        }
        pointEnd = end;
    }

    private static int[] Numbers(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];
}
