namespace Lumaren.Game;

/// <summary>A place on a board: medal, face, name, points, and the chest that it brings.</summary>
public sealed class ContestRow : Box
{
    /// <summary>Kept free above the first row: the best chest has a crown.</summary>
    public const float Air = 20;

    /// <summary>The size of a chest without crown and gems.</summary>
    public static readonly Vector2 Chest = new(92, 78);

    private const int Medals = 3;

    private readonly Frame _paper = new("boards/row", (100, 84));
    private readonly Icon _medal = new((Picture?)null, 76, at: (14, 0), anchor: Anchor.Left);
    private readonly Caption _place = new("", Lettering.Number with { Size = 26 }, (56, 40), at: (24, 8), anchor: Anchor.Left);
    private readonly FriendPortrait _face = new(76, at: (104, 0), anchor: Anchor.Left);
    private readonly Caption _name = new("", Lettering.Number, (410, 52), at: (204, 0), anchor: Anchor.Left, align: Anchor.Left);
    private readonly Icon _sign = new((Picture?)null, 56, at: (-362, 0), anchor: Anchor.Right);
    private readonly Caption _points = new("", Lettering.Number, (170, 52), at: (-182, 0), anchor: Anchor.Right, align: Anchor.Left);
    private readonly Box _chest = new("Chest", (82, 70), at: (-42, 0), anchor: Anchor.Right);
    private readonly Image _picture = new() { DrawnFor = Chest };
    private int _shown;

    /// <param name="explain">Tells what is in the chest of a place.</param>
    public ContestRow(float width, Action<Box, int> explain) : base("Row", (width, 85), anchor: Anchor.Top)
    {
        _chest.Add(_picture);
        _chest.Add(new Button { Tapped = () => explain(_chest, _shown) });
        _chest.Add(new ClickZoomButton());
        Add(_paper);
        Add(_medal);
        Add(_place);
        Add(_face);
        Add(_name);
        Add(_sign);
        Add(_points);
        Add(_chest);
    }

    /// <param name="row">Who it is.</param>
    /// <param name="place">1 for the first.</param>
    /// <param name="sign">The picture of what counts.</param>
    /// <param name="chest">Which of the five chests the place brings, the best one first; 0 for none.</param>
    public void Show(DataItemLeaderBoard row, int place, string sign, int chest)
    {
        _shown = place;
        _paper.Picture = Pictures.Get(row.IsOwn ? "boards/row-own" : "boards/row");
        ShowMedal(_medal, _place, place);
        _face.Show(row.user_id, row.avatar_id, row.avatar_frame, isLeader: false, row.avatar_url);
        _name.Label.Text = row.Name;
        _sign.Image.Picture = Pictures.Get(sign);
        _points.Label.Text = Words.Number(row.score);
        _chest.Active = chest > 0;
        _picture.Picture = PictureOf(chest);
    }

    /// <summary>The first three have medals of their own; others read their place on theirs.</summary>
    public static void ShowMedal(Icon medal, Caption number, int place)
    {
        medal.Active = number.Active = place > 0;
        medal.Image.Picture = Pictures.Get(place switch { 1 => "boards/medal-1", 2 => "boards/medal-2", 3 => "boards/medal-3", _ => "boards/medal" });
        number.Label.Text = place > Medals ? Words.Digits(place) : "";
    }

    /// <summary>One of the five chests, the best one first.</summary>
    public static Picture? PictureOf(int chest) => chest switch
    {
        1 => Pictures.Get("boards/chest-1"),
        2 => Pictures.Get("boards/chest-2"),
        3 => Pictures.Get("boards/chest-3"),
        4 => Pictures.Get("boards/chest-4"),
        5 => Pictures.Get("boards/chest-5"),
        _ => null,
    };
}
