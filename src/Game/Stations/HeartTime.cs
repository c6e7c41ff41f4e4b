namespace Lumaren.Game;

/// <summary>The ring that fills while a station works.</summary>
public sealed class HeartTime : WorldCanvas
{
    private readonly Ring _ring = new("ui/clock", Palette.Green);

    public HeartTime() : base("Ring", (66, 66), layer: Layer.Gameplay, order: -1)
    {
        // A smaller clock leaves room for the arc, and the whole leaves room for the station.
        _ring.Icon.LocalScale = new Vector2(0.72f);
        LocalScale = new Vector2(0.8f);
        Add(_ring);
        Active = false;
    }

    /// <summary>How much is done, from 0 to 1.</summary>
    public float _fillAmount => _ring.Amount;

    public void Show(float share)
    {
        Active = true;
        _ring.Amount = share;
    }

    public void Hide()
    {
        Active = false;
        _ring.Amount = 0;
    }
}
