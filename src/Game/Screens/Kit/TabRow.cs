namespace Lumaren.Game;

/// <summary>Tabs that stand on the upper edge of a card, the open one in front.</summary>
public sealed class TabRow : Box
{
    /// <summary>A first tab any nearer to the card's corner would cut a gap into its outline.</summary>
    public const float FromCorner = 44;

    /// <summary>Between two tabs.</summary>
    public const float Gap = 2;

    private readonly List<(Box Tab, Frame Frame, Label Label)> _tabs = [];
    private int _open;

    /// <param name="terms">The names of the tabs.</param>
    /// <param name="width">Width of each.</param>
    /// <param name="at">Way from the middle of the card's upper edge, or from another point of it.</param>
    /// <param name="pictures">What stands before the names, if anything.</param>
    /// <param name="anchor">That other point.</param>
    public TabRow(IReadOnlyList<string> terms, float width = 108, (float X, float Y) at = default, IReadOnlyList<string>? pictures = null, Anchor? anchor = null)
        : base("Tabs", (terms.Count * (width + Gap), 90), (at.X, at.Y + 90), anchor ?? Anchor.Top)
    {
        // A tap between two tabs is not one beside the card.
        Add(new TapArea());
        for (var i = 0; i < terms.Count; i++)
        {
            var place = i;
            var frame = new Frame("ui/tab", (108, 78));
            var label = Lettering.Tab.Write(terms[i]);
            // Beside a picture there is little room, but enough for two lines.
            (label.Wrap, label.EvenLines) = (pictures is not null, pictures is not null);
            var text = pictures is null
                ? new Box("Text", size: (-16, -24), anchor: Anchor.Fill) { label }
                : new Box("Text", size: (-24, -12), anchor: Anchor.Fill)
                {
                    new Row(8),
                    new Icon(pictures[i], 60),
                    new Box("Name", (width - 100, 54)) { label },
                };
            var tab = new Box(terms[i], (width, 78), at: ((i - (terms.Count - 1) / 2f) * (width + Gap), 0), anchor: Anchor.Bottom)
            {
                new Button { Tapped = () => Open = place }.Grows(text),
                frame,
                text,
            };
            _tabs.Add((tab, frame, label));
            Add(tab);
        }
        Dress(width);
    }

    /// <summary>Hears which tab the player has opened.</summary>
    public Action<int>? Changed { get; set; }

    /// <summary>The open tab, counted from 0.</summary>
    public int Open
    {
        get => _open;
        set
        {
            if (_open != value)
            {
                Show(value);
                Changed?.Invoke(value);
            }
        }
    }

    /// <summary>One of the tabs, for whoever points at it.</summary>
    public Box TabAt(int place) => _tabs[place].Tab;

    /// <summary>Something new waits behind a tab, or no longer.</summary>
    public void Mark(int tab, bool isNew)
    {
        var dot = _tabs[tab].Tab.Find("Dot");
        if (dot is null && isNew)
        {
            _tabs[tab].Tab.Add(new Dot());
        }
        else
        {
            dot?.Active = isNew;
        }
    }

    /// <summary>Lights a tab without telling anybody.</summary>
    public void Show(int tab)
    {
        if (_open != tab)
        {
            _open = tab;
            Dress(Size.X / _tabs.Count - Gap);
        }
    }

    private void Dress(float width)
    {
        for (var i = 0; i < _tabs.Count; i++)
        {
            var (tab, frame, label) = _tabs[i];
            var isOpen = i == _open;
            var look = isOpen ? Lettering.OpenTab : Lettering.Tab;
            (label.Colour, label.Outline) = (look.Colour, look.Outline);
            frame.Picture = Pictures.Get(isOpen ? "ui/tab-open" : "ui/tab");
            frame.DrawnFor = isOpen ? new(114, 90) : new(108, 78);
            tab.Size = isOpen ? new(width + 6, 90) : new(width, 78);
        }
        if (_tabs.Count > 0)
        {
            _tabs[_open].Tab.Place = _tabs.Count;
        }
    }
}
