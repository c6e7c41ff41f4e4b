using System.Text.RegularExpressions;

namespace Lumaren.Desktop.Tests;

/// <summary>
/// Plays the first level of a hospital by mouse. The log tells what happens at the beds; whoever looks at the window sees the same.
/// </summary>
internal sealed partial class WardPlayer(int hospital, Vector2 size)
{
    private const float HeightOfRoom = 10;

    /// <summary>Clicks after which a bed that still waits is served once more.</summary>
    private const int Patience = 12;

    private readonly Scenery _room = Scenery.Load($"hospital{hospital}");
    private readonly Queue<string> _next = [];
    private readonly Dictionary<string, (string[] Things, int Tries, int Since)> _waiting = [];
    private int _clicks;

    /// <summary>Takes note of a line of the log.</summary>
    public void Hear(string line)
    {
        if (StatePattern().Match(line) is { Success: true } state)
        {
            _waiting.Remove(state.Groups[1].Value);
            if (state.Groups[2].Value is "Taken" or "Dirty")
            {
                Serve(state.Groups[1].Value, [], 0);
            }
        }
        else if (WishPattern().Match(line) is { Success: true } wish)
        {
            Serve(wish.Groups[1].Value, wish.Groups[2].Value.Split(" and "), 0);
        }
    }

    /// <summary>Where to click next: at what a bed waits for, or at the first patient in line.</summary>
    public Vector2 Next()
    {
        _clicks++;
        if (_next.Count == 0 && _waiting.FirstOrDefault(bed => _clicks - bed.Value.Since > Patience) is { Key: { } late } again)
        {
            Serve(late, again.Value.Things, again.Value.Tries + 1);
        }
        return _next.TryDequeue(out var station)
            ? Pixel(_room.Pieces.First(piece => piece.Data.GetValueOrDefault("station") == station).Position, 0.25f)
            : Pixel(_room.Marks.First(static mark => mark.Name == "place-2").Position, 0.6f);
    }

    private void Serve(string bed, string[] things, int tries)
    {
        const string Bin = "12";
        _waiting[bed] = (things, tries, _clicks);
        // At first the things may only have come too late; then the tray is full of others.
        if (tries > 1 && things.Length > 0)
        {
            _next.Enqueue(Bin);
        }
        foreach (var thing in tries == 1 ? [] : things)
        {
            _next.Enqueue(thing);
        }
        _next.Enqueue(bed);
    }

    private Vector2 Pixel(Vector2 place, float above) => size / 2 + new Vector2(place.X, -place.Y - above) * (size.Y / HeightOfRoom);

    [GeneratedRegex(@"Bed (\d+): (\w+)\.")]
    private static partial Regex StatePattern();

    [GeneratedRegex(@"Bed (\d+) asks for (.+)\.")]
    private static partial Regex WishPattern();
}
