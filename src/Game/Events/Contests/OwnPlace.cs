namespace Lumaren.Game;

/// <summary>The player's own place below a board: what it brings, and what the next better chest takes.</summary>
public sealed class OwnPlace : Box
{
    private readonly Icon _medal = new((Picture?)null, 88, at: (24, 0), anchor: Anchor.Left);
    private readonly Caption _place = new("", Lettering.Number with { Size = 28 }, (60, 44), at: (38, 9), anchor: Anchor.Left);
    private readonly Caption _won = new("", Lettering.Number with { Size = 26, Colour = Palette.DeepTeal }, (72, 36), at: (0, -26));
    private readonly Box _climb;
    private readonly FriendPortrait _face;
    private readonly Box _hint;
    private readonly NextChest _next;
    private readonly Icon _sign = new((Picture?)null, 60, at: (-320, 0), anchor: Anchor.Right);
    private readonly Caption _points = new("", Lettering.Heading, (140, 56), at: (-172, 0), anchor: Anchor.Right, align: Anchor.Left);
    private readonly Box _chest = new("Chest", (96, 84), at: (-42, 0), anchor: Anchor.Right);
    private readonly Image _picture = new() { DrawnFor = ContestRow.Chest };
    private readonly Icon _taken = new("boards/tick", 52, at: (12, -8), anchor: Anchor.BottomRight);
    private int _shown;

    /// <param name="faceAt">Where the face begins; the places that were won stand before it, if there is room.</param>
    /// <param name="hint">Width of what the next chest takes.</param>
    /// <param name="explain">Tells what is in the chest of a place.</param>
    /// <param name="at">Where it stands.</param>
    public OwnPlace(float width, float faceAt, float hint, Action<Box, int> explain, (float X, float Y) at = default) : base("Own", (width, 120), at)
    {
        _face = new FriendPortrait(92, at: (faceAt, 0), anchor: Anchor.Left);
        _next = new NextChest(hint - 12, at: default);
        _hint = new Box("Hint", (hint, 74), at: (-392, 0), anchor: Anchor.Right) { new Frame("boards/row", (100, 84)), _next };
        _climb = new Box("Won", (72, 100), at: (114, 0), anchor: Anchor.Left) { new Icon("ui/arrow", 48, at: (0, 16)) { LocalAngle = 90 }, _won };
        _chest.Add(_picture);
        _chest.Add(_taken);
        _chest.Add(new Button { Tapped = () => explain(_chest, _shown) });
        _chest.Add(new ClickZoomButton());
        Add(_medal);
        Add(_place);
        Add(_climb);
        Add(_face);
        Add(new Caption("EventRacing/You", Lettering.Heading, (width - faceAt - hint - 508, 56), at: (faceAt + 106, 0), anchor: Anchor.Left, align: Anchor.Left));
        Add(_hint);
        Add(_sign);
        Add(_points);
        Add(_chest);
    }

    /// <param name="board">Who is where.</param>
    /// <param name="sign">The picture of what counts.</param>
    /// <param name="chestOf">Which of the five chests a place brings.</param>
    /// <param name="runs">There is still something to win.</param>
    /// <param name="isTaken">The player has his prize.</param>
    /// <param name="won">So many places higher than the last time.</param>
    public void Show(List<DataItemLeaderBoard> board, string sign, Func<int, int> chestOf, bool runs, bool isTaken, int won = 0)
    {
        _shown = board.FindIndex(static row => row.IsOwn) + 1;
        var own = board[_shown - 1];
        // Whoever has no points yet is nowhere.
        var chest = own.score > 0 ? chestOf(_shown) : 0;
        ContestRow.ShowMedal(_medal, _place, own.score > 0 ? _shown : 0);
        _face.Show(own.user_id, own.avatar_id, own.avatar_frame, isLeader: false, own.avatar_url);
        _climb.Active = won > 0;
        _won.Label.Text = "+" + Words.Digits(won);
        _sign.Image.Picture = Pictures.Get(sign);
        _points.Label.Text = Words.Number(own.score);
        (_chest.Active, _picture.Picture) = (chest > 0, ContestRow.PictureOf(chest));
        _taken.Active = isTaken;
        _next.Show(board, _shown, own.score, sign, chestOf);
        _hint.Active = runs && _next.Active;
    }

    /// <summary>Draws the eye to the places that were won.</summary>
    public void Cheer()
    {
        if (_climb.Active)
        {
            _climb.StopTweens();
            _climb.At = _climb.At with { Y = -30 };
            _climb.MoveTo(_climb.LocalPosition + new Vector2(0, 30), 0.5f).With(Ease.OutBack);
        }
    }
}
