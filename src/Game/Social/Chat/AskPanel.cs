namespace Lumaren.Game;

/// <summary>Beside the chat: what the player can ask the team for, and how long he has to wait before he can.</summary>
public sealed class AskPanel : Box
{
    public const float Width = 334;
    public const float Height = 342;

    private readonly PushButton _button;
    private readonly Picture _icon;

    /// <summary>A click soon after it was meant for what stood there before.</summary>
    private double _changedAt;

    /// <param name="picture">What it is about.</param>
    /// <param name="term">When that helps.</param>
    /// <param name="icon">What comes.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="ask">Called by its button.</param>
    public AskPanel(string picture, string term, string icon, (float X, float Y) at, Action ask) : base("Ask", (Width, Height), at)
    {
        _icon = Pictures.Get(icon);
        _button = new PushButton("Social/Ask", icon: icon, size: (294, 88), at: (0, 14), anchor: Anchor.Bottom) { Name = icon, Tapped = () => Ask(ask) };
        Add(new Frame("boards/row", (100, 84)));
        Add(new Halo(160, at: (0, 66)));
        Add(PictureOf(picture, 128, (0, 66)));
        Add(new Caption(term, Lettering.Body with { Weight = Weight.Heavy }, (300, 44), at: (0, -42)));
        Add(_button);
    }

    /// <summary>What somebody asks for, in its own proportions.</summary>
    public static Icon PictureOf(string picture, float size, (float X, float Y) at, Anchor? anchor = null)
    {
        const float DrawnFor = 100;
        return new(picture, size, at, anchor) { Image = { DrawnFor = new(DrawnFor) } };
    }

    /// <summary>Something else stands there now.</summary>
    public void MarkUnread() => _changedAt = Clock.SeenTime;

    /// <summary>The player can ask.</summary>
    public void Invite() => Show(ButtonColour.Green, _icon, isOn: true, static label => label.SetTextI18n("Social/Ask"));

    /// <summary>The player has to wait.</summary>
    /// <param name="seconds">How long.</param>
    /// <param name="term">Says so, with the time.</param>
    public void Wait(int seconds, string term) => Show(ButtonColour.Off, _icon, isOn: false, label => Tell(label, term, seconds));

    /// <summary>The player has to wait, or watches an ad.</summary>
    /// <param name="seconds">How long.</param>
    /// <param name="term">Says so, with the time.</param>
    public void OfferAd(int seconds, string term) => Show(ButtonColour.Blue, Pictures.Get("ui/ad-white"), isOn: true, label => Tell(label, term, seconds));

    /// <summary>The player has to wait so many seconds; a tap tells what makes that shorter.</summary>
    public void OfferHurry(int seconds) => Show(ButtonColour.Off, Pictures.Get("ui/clock"), isOn: true, label => label.Text = GameUtils.GetTimeStringUIMap(seconds));

    /// <summary>Whoever clicks twice asks once. The lines that come beside it are no reason to wait: nothing moves here.</summary>
    private void Ask(Action ask)
    {
        if (Clock.SeenTime >= _changedAt + ButtonTaps.UntilRead)
        {
            ask();
            MarkUnread();
        }
    }

    private static void Tell(Label label, string term, int seconds) =>
        label.SetTextI18n(term, new Dictionary<string, string?> { ["TIME"] = GameUtils.GetTimeStringUIMap(seconds) });

    private void Show(ButtonColour colour, Picture icon, bool isOn, Action<Label> write)
    {
        if (_button.Colour != colour)
        {
            MarkUnread();
        }
        _button.Colour = colour;
        _button.Icon!.Image.Picture = icon;
        _button.Button.Interactable = isOn;
        write(_button.Label);
    }
}
