namespace Lumaren.Game;

/// <summary>A long list beside the left column of a team page. It has as many rows as can be seen.</summary>
public sealed class TeamList<TRow> : Box where TRow : Box
{
    public const float Pitch = 111;

    /// <summary>Width of a row.</summary>
    public const float RowWidth = 1096;

    private readonly float _air;
    private readonly ScrollList _list;
    private readonly RowList<TRow> _rows;
    private readonly Caption _word = new("", Lettering.Heading, (820, 84), at: (0, -146));
    private readonly Box _nothing;

    /// <param name="make">Makes a row.</param>
    /// <param name="show">Fills a row with the item of this place.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="air">Can be seen above it as well, for what reaches beyond the first row.</param>
    public TeamList(Func<TRow> make, Action<TRow, int> show, float height = TeamColumn.Height, (float X, float Y) at = default, float air = 0)
        : base("TeamList", (RowWidth + 36, height), at)
    {
        _air = air;
        _rows = new(Pitch, make, show) { Air = air };
        _list = new ScrollList((RowWidth + 36, height + air), _rows, (0, air / 2));
        Add(_list);
        _nothing = new Box("Nothing") { new Box("Picture", (330, 270), at: (0, 46)) { new Image("teams/no-team-found") { KeepShape = true } }, _word }.Later();
        Add(_nothing);
    }

    /// <summary>Lets the player's own item stand once more at the lower edge. Whoever adds it hides it while the other one is in sight.</summary>
    public void AddOwn(TRow row) => Add(new Box("OwnRow", (-28, Pitch), at: (-14, -4), anchor: Anchor.AcrossBottom) { row });

    /// <summary>Shows so many items, from the first one on.</summary>
    /// <param name="count">How many there are.</param>
    /// <param name="word">The term of what stands there if there is none.</param>
    /// <param name="own">The item that stands once more at the lower edge while it is out of sight; -1 for none.</param>
    public void Show(int count, string word = "", int own = -1)
    {
        // If it stands there at the end, too, the last row needs a place above it.
        var seen = (int)(Size.Y / Pitch);
        _rows.Room = own >= 0 && own < count - seen ? Pitch : 0;
        _word.Label.Term = word;
        _nothing.Active = count == 0 && word.Length > 0;
        _rows.Count = count;
        _list.View.VerticalPosition = 1;
    }

    /// <summary>The items have changed, but the player goes on looking at the same place.</summary>
    public void Refresh() => _rows.Refresh();

    /// <summary>Whether the middle of this row can be seen.</summary>
    public bool IsInSight(int place)
    {
        var middle = _air + (place + 0.5f) * Pitch - _list.View.Offset.Y;
        return middle >= 0 && middle <= _air + Size.Y;
    }
}
