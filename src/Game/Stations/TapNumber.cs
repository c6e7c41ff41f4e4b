namespace Lumaren.Game;

/// <summary>The number at a station that the nurse will visit: when it is its turn.</summary>
public sealed class TapNumber : WorldCanvas
{
    private readonly Badge _badge = new();

    /// <param name="at">Where it stands, from the station's place.</param>
    public TapNumber(Vector2 at) : base("Turn", (46, 46), (at.X, at.Y), layer: Layer.Gameplay) => Add(_badge);

    public void Show(int number) => _badge.Show(number);
}
