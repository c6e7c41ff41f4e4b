using System.Globalization;

namespace Lumaren.Game;

/// <summary>The number at a station that the nurse will visit: 1 is next.</summary>
public sealed class TapNumber : WorldCanvas
{
    private const float Width = 46;

    private readonly Label _label = Lettering.Number.Write("");
    private int _number;

    /// <param name="at">Where it stands, from the station's place.</param>
    public TapNumber(Vector2 at) : base("tap number", (Width, Width), (at.X, at.Y), layer: Layer.Gameplay)
    {
        Add(new Frame("ui/tap-number", (Width, Width)));
        Add(_label);
        LocalScale = new(0.3f);
    }

    /// <summary>Answers the tap.</summary>
    public void PopUp() => this.ScaleTo(1, 0.2f).With(Ease.OutBack);

    public void Show(int number)
    {
        if (_number != number)
        {
            _number = number;
            _label.Text = number.ToString(CultureInfo.InvariantCulture);
        }
    }
}
