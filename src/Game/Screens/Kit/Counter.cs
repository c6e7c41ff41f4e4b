namespace Lumaren.Game;

/// <summary>What the player has: an icon, a number, and often a button to get more.</summary>
public sealed class Counter : Box
{
    /// <summary>Where its number begins.</summary>
    public const float BeforeNumber = IconInside + 40;

    private const float Height = 54;
    private const float IconInside = 8;
    private const float CountTime = 0.5f;

    private readonly Caption _number;
    private readonly float _room;
    private Tween? _counting;

    /// <param name="icon">Name of the picture at the left end.</param>
    /// <param name="width">Width of the pill; the icon reaches 24 beyond it.</param>
    /// <param name="hasMore">Has a button to get more.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    /// <param name="room">Width that the number may fill; without it, all that there is.</param>
    public Counter(string icon, float width, bool hasMore = false, (float X, float Y) at = default, Anchor? anchor = null, float? room = null)
        : base("Counter", (width, Height), at, anchor)
    {
        // Where it leads nowhere, it still keeps taps from what lies behind.
        Add(new TapArea());
        Add(new Frame("ui/counter", (120, Height)));
        Icon = new Icon(icon, at: (IconInside - Lumaren.Game.Icon.Usual / 2, 0), anchor: Anchor.Left) { new TapArea() };
        Add(Icon);
        _room = room ?? width - BeforeNumber - (hasMore ? Height : IconInside);
        _number = new Caption("0", Lettering.Counter, (_room, Height), (BeforeNumber, 0), Anchor.Left, Anchor.Left);
        Label = _number.Label;
        Add(_number);
        if (hasMore)
        {
            var more = new Box("More", (40, 40), at: (-2, 0), anchor: Anchor.Right) { new Frame("ui/plus-mini", (40, 40)) };
            More = new Button { Margin = (80 - 40) / 2 }.Grows(more);
            more.Add(More);
            Add(more);
            Icon.PartOf(More);
            this.PartOf(More);
        }
    }

    public Icon Icon { get; }

    public Label Label { get; }

    /// <summary>Opens where the player gets more.</summary>
    public Button? More { get; }

    /// <summary>The number that is shown, or towards which it runs.</summary>
    public long Number { get; private set; }

    /// <summary>Shows a number in groups of three figures.</summary>
    public void Show(long number)
    {
        _counting?.Stop();
        Number = number;
        Write(number);
    }

    /// <summary>Lets the number run to another one, whatever speed the game has.</summary>
    public void CountTo(long number)
    {
        var from = Number;
        Show(from);
        Number = number;
        _counting = Label.Count(0, 1, CountTime, share => Write(from + (long)Math.Round((number - from) * (double)share))).OnRealTime();
    }

    /// <summary>Whoever has millions gets a longer pill.</summary>
    private void Write(long number)
    {
        Label.Text = Words.Number(number);
        var former = _number.Size.X;
        _number.Size = new(_room, Height);
        _number.Size = new(Math.Max(_room, Label.ContentSize.X), Height);
        Size += new Vector2(_number.Size.X - former, 0);
    }
}
