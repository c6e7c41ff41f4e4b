using System.Globalization;

namespace Lumaren.Game;

/// <summary>The number at a station that the nurse will visit: 1 is next.</summary>
public sealed class TapNumber : WorldCanvas
{
    private const float Width = 46;
    private const float Next = 0.4f;

    /// <summary>As often as the tray has room; more visits to one station are in vain.</summary>
    private const int MostSeen = 4;

    private readonly Label _label = Lettering.Number.Write("");
    private readonly Vector2 _first;
    private int _number;

    /// <param name="at">Where the first number of the station stands, from the station's place.</param>
    public TapNumber(Vector2 at) : base("tap number", (Width, Width), (at.X, at.Y), layer: Layer.Gameplay)
    {
        Add(new Frame("ui/tap-number", (Width, Width)));
        Add(_label);
        LocalScale = new(0.3f);
        _first = at;
    }

    /// <summary>Answers the tap.</summary>
    public void PopUp() => this.ScaleTo(1, 0.2f).With(Ease.OutBack);

    /// <param name="number">Which visit it is.</param>
    /// <param name="before">So many earlier visits lead to the same station; their numbers stand beside each other.</param>
    public void Show(int number, int before)
    {
        Active = before < MostSeen;
        At = _first + new Vector2(before * Next, 0);
        if (_number != number)
        {
            _number = number;
            _label.Text = number.ToString(CultureInfo.InvariantCulture);
        }
    }
}
