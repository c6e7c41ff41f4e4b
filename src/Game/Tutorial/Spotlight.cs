namespace Lumaren.Game;

/// <summary>Darkens the whole screen but for the places that a lesson is about. Each has a rim of light.</summary>
public sealed class Spotlight : Drawable
{
    private const int Corners = 48;
    private const float RimWidth = 7;

    /// <summary>How far the rim fades into the dark: without it, its edge shows steps.</summary>
    private const float Fade = 2;

    /// <summary>Beyond the corners of any window.</summary>
    private const float Far = 6000;

    private static readonly Colour s_dark = Palette.Ink.WithOpacity(0.62f);

    private readonly List<(Vector2 Middle, Vector2 Half, bool IsRound)> _lights = [];

    /// <summary>The colour around each light.</summary>
    public Colour Rim { get; init; } = Palette.Butter;

    /// <summary>How far the rim fades into the light.</summary>
    public float Softness { get; init; } = 2;

    public void Clear() => _lights.Clear();

    /// <summary>Lets light fall on another place, two at the most.</summary>
    /// <param name="middle">Its middle on the canvas.</param>
    /// <param name="half">Half its width and height.</param>
    /// <param name="isRound">An ellipse, otherwise a rectangle with round corners.</param>
    public void Add(Vector2 middle, Vector2 half, bool isRound) => _lights.Add((middle, half, isRound));

    protected override void Draw(DrawBatch batch)
    {
        var place = Object.Matrix;
        if (_lights.Count == 0)
        {
            batch.Fill(((Box)Object).Area, place, s_dark);
            return;
        }
        for (var i = 0; i < _lights.Count; i++)
        {
            var border = _lights.Count > 1 ? HalfWay(_lights[i].Middle, _lights[1 - i].Middle) : default;
            Surround(batch, place, _lights[i], border);
        }
    }

    /// <summary>The line between two lights, as its distance from the first along the way to the second.</summary>
    private static (Vector2 Way, float Distance) HalfWay(Vector2 from, Vector2 to) =>
        (Vector2.Normalize(to - from), Vector2.Distance(from, to) / 2);

    private void Surround(
        DrawBatch batch, in Matrix3x2 place, (Vector2 Middle, Vector2 Half, bool IsRound) light, (Vector2 Way, float Distance) border)
    {
        Span<(Vector2, Vector2, Colour)> quad = stackalloc (Vector2, Vector2, Colour)[4];
        var before = Direction(0, light.Half);
        var edge = OnEdge(light, before);
        for (var i = 1; i <= Corners; i++)
        {
            var direction = Direction(i, light.Half);
            var next = OnEdge(light, direction);
            var (rim, nextRim) = (edge + RimWidth, next + RimWidth);
            Band(batch, place, quad, light.Middle, (before, edge, rim), (direction, next, nextRim), Rim, Rim);
            Band(batch, place, quad, light.Middle, (before, edge - Softness, edge), (direction, next - Softness, next), Colour.Clear, Rim);
            var (limit, nextLimit) = (Limit(before, border), Limit(direction, border));
            var (dark, nextDark) = (Math.Min(rim + Fade, limit), Math.Min(nextRim + Fade, nextLimit));
            Band(batch, place, quad, light.Middle, (before, Math.Min(rim, limit), dark), (direction, Math.Min(nextRim, nextLimit), nextDark), Rim, s_dark);
            Band(batch, place, quad, light.Middle, (before, dark, limit), (direction, nextDark, nextLimit), s_dark, s_dark);
            (before, edge) = (direction, next);
        }
    }

    /// <summary>Towards one of the corners, which lie as close on the short sides of a long light as on the others.</summary>
    private static Vector2 Direction(int corner, Vector2 half)
    {
        var (sin, cos) = MathF.SinCos(corner % Corners * MathF.Tau / Corners + MathF.PI / 4);
        return Vector2.Normalize(new Vector2(cos, sin) * half);
    }

    /// <summary>How far the light reaches in a direction.</summary>
    private static float OnEdge((Vector2 Middle, Vector2 Half, bool IsRound) light, Vector2 direction)
    {
        // A curve between an ellipse and a rectangle.
        var power = light.IsRound ? 2 : 8;
        var (x, y) = (Math.Abs(direction.X / light.Half.X), Math.Abs(direction.Y / light.Half.Y));
        return MathF.Pow(MathF.Pow(x, power) + MathF.Pow(y, power), -1f / power);
    }

    private static float Limit(Vector2 direction, (Vector2 Way, float Distance) border)
    {
        var towards = Vector2.Dot(direction, border.Way);
        return towards > border.Distance / Far ? border.Distance / towards : Far;
    }

    private static void Band(
        DrawBatch batch, in Matrix3x2 place, Span<(Vector2, Vector2, Colour)> quad, Vector2 middle,
        (Vector2 Direction, float Inner, float Outer) from, (Vector2 Direction, float Inner, float Outer) to, Colour inner, Colour outer)
    {
        quad[0] = (middle + from.Direction * from.Inner, Vector2.Zero, inner);
        quad[1] = (middle + from.Direction * from.Outer, Vector2.Zero, outer);
        quad[2] = (middle + to.Direction * to.Inner, Vector2.Zero, inner);
        quad[3] = (middle + to.Direction * to.Outer, Vector2.Zero, outer);
        batch.Quad(0, quad, place);
    }
}
