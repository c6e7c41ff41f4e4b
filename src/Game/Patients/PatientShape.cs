namespace Lumaren.Game;

/// <summary>
/// Where a patient can be tapped: wherever he is seen, and while moving up also where he has just stood. Whoever clicks on two
/// patients in a row means the second one there, though the line closes up at once.
/// </summary>
public sealed class PatientShape(Figure figure) : TapTarget
{
    /// <summary>Between arm and body as well, and no higher than the next row: there are the shoes of whoever stands behind.</summary>
    private static readonly Outline s_body = Outline.Box(0.9f, 1.5f, new(0, 0.75f));

    /// <summary>The ring of patience was there as well.</summary>
    private static readonly Outline s_bodyAndRing = Outline.Box(1.4f, 1.7f, new(0.25f, 0.85f));

    private Vector2? _left;

    /// <summary>The patient sets off for the next place.</summary>
    public void Leave() => _left ??= Object.LocalPosition;

    /// <summary>The patient is where he was going.</summary>
    public void Arrive() => _left = null;

    protected override bool Covers(Vector2 point) => figure.Covers(point) || (Of is null && IsWhereHeWaits(point));

    private bool IsWhereHeWaits(Vector2 point) => Matrix3x2.Invert(Object.Matrix, out var back)
        && Vector2.Transform(point, back) is var place
        && (s_body.Contains(place) || _left is { } left && s_bodyAndRing.Contains(place + Object.LocalPosition - left));
}
