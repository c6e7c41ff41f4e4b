namespace Lumaren.Game;

/// <summary>
/// The features at one side of the map, in the order in which they appeared. When there are more than fit, arrows above and
/// below lead to the others.
/// </summary>
public sealed class MapButtonColumn : Box
{
    /// <summary>From one button to the next: what hangs on them stays apart.</summary>
    private const float Step = 146;
    private const float Gap = Step - MapButtonBase.Height;
    private const float Width = 132;

    private readonly List<MapButtonBase> _shown = [];
    private readonly ScrollView _scroll = new() { Row = Step };
    private readonly RoundButton _up;
    private readonly RoundButton _down;

    /// <summary>Something new waits further down.</summary>
    private readonly Dot _news = new Dot().Times(1.5f);

    private readonly Box _view;

    /// <param name="name">What code calls it.</param>
    /// <param name="anchor">The upper left or the upper right corner.</param>
    public MapButtonColumn(string name, Anchor anchor) : base(name, (Width, Height), at: (0, -150), anchor: anchor)
    {
        var content = new Box("Content", (0, 0), anchor: Anchor.AcrossTop)
        {
            new Column(Gap) { Padding = new(0, Gap / 2, 0, Gap / 2) }, new Fit(width: false),
        };
        _view = new Box("View") { _scroll, content };
        _up = Arrow("Up", Anchor.Top, 90, 1, 64);
        _down = Arrow("Down", Anchor.Bottom, -90, -1, 72);
        _down.Face.Add(_news);
        Add(_view);
        Add(_up);
        Add(_down);
        Add(new Fitting(this));
        _scroll.Moved = ShowArrows;
        Refresh();
    }

    private static int MostButtons => GameUtils.IsScreenIpad() ? 5 : 3;

    private static float Height => MostButtons * Step;

    private int Hidden => _shown.Count - MostButtons;

    /// <summary>Shows or hides a button.</summary>
    /// <param name="button">Which one.</param>
    /// <param name="active">It is there.</param>
    /// <param name="comesFirst">It stands above those that were there before, not below.</param>
    public void SetActive(MapButtonBase button, bool active, bool comesFirst = false)
    {
        if (button.Parent is null)
        {
            _scroll.Content.Add(button);
        }
        button.Active = active;
        if (!active)
        {
            _shown.Remove(button);
        }
        else if (!_shown.Contains(button))
        {
            _shown.Add(button);
            button.Place = comesFirst ? 0 : int.MaxValue;
        }
        Refresh();
    }

    /// <summary>Glides to this button, unless it is in sight.</summary>
    public void Reveal(MapButtonBase button)
    {
        if (!_view.Area.Contains(_view.ToLocal(button.Position)))
        {
            _scroll.Focus(button);
        }
    }

    /// <summary>Shows the first buttons.</summary>
    public void GoToTop() => _scroll.VerticalPosition = 1;

    /// <summary>The player may change the window's shape at any time.</summary>
    private void FitWindow()
    {
        if (Size.Y != Height)
        {
            Size = new(Width, Height);
            Refresh();
        }
    }

    private void Refresh()
    {
        Active = _shown.Count > 0;
        _scroll.Enabled = Hidden > 0;
        ShowArrows();
    }

    private void ShowArrows()
    {
        _up.Active = Hidden > 0 && _scroll.VerticalPosition < 0.999f;
        _down.Active = Hidden > 0 && _scroll.VerticalPosition > 0.001f;
    }

    /// <summary>Dots come and go by themselves.</summary>
    private void ShowNews()
    {
        if (!_down.Active)
        {
            return;
        }
        var isWaiting = false;
        foreach (var button in _shown)
        {
            isWaiting |= button.HasNews && IsBelow(button);
        }
        _news.Active = isWaiting;
    }

    /// <summary>At least half of it is out of sight.</summary>
    private bool IsBelow(MapButtonBase button) => _view.ToLocal(button.Position).Y < _view.Area.Bottom;

    private RoundButton Arrow(string name, Anchor anchor, float angle, int way, float beside)
    {
        var arrow = new RoundButton("ui/arrow-white", at: (0, way * beside), anchor: anchor) { Name = name, LocalScale = new(0.6f) };
        arrow.Icon.LocalAngle = angle;
        arrow.Tapped = () => _scroll.Turn(way);
        return arrow;
    }

    private sealed class Fitting(MapButtonColumn column) : Component
    {
        protected override void OnFrame()
        {
            column.FitWindow();
            column.ShowNews();
        }
    }
}
