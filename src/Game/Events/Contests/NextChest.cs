namespace Lumaren.Game;

/// <summary>What is missing to a better chest, and which one that is. With the best one there is nothing to tell.</summary>
public sealed class NextChest : Box
{
    private readonly Icon _sign = new((Picture?)null, 44, at: (3, 0), anchor: Anchor.Left);
    private readonly Caption _missing;
    private readonly Image _chest = new() { DrawnFor = ContestRow.Chest };
    private readonly Icon _medal = new((Picture?)null, 46, at: (4, 6), anchor: Anchor.TopRight);
    private readonly Caption _place = new("", Lettering.Number with { Size = 19 }, (38, 26), at: (0, -3), anchor: Anchor.TopRight);

    public NextChest(float width, (float X, float Y) at, Anchor? anchor = null) : base("Next", (width, 64), at, anchor)
    {
        const float Rest = 51 + 111;
        _missing = new Caption("", Lettering.Number with { Size = 26 }, (width - Rest, 44), at: (51, 0), anchor: Anchor.Left, align: Anchor.Left);
        Add(_sign);
        Add(_missing);
        Add(new Icon("ui/arrow", 28, at: (-77, 0), anchor: Anchor.Right));
        Add(new Box("Better", (62, 53), at: (-12, 1), anchor: Anchor.Right) { _chest });
        Add(_medal);
        Add(_place);
    }

    /// <param name="board">Who is where.</param>
    /// <param name="place">Where the player is, 0 if nowhere yet.</param>
    /// <param name="points">What he has.</param>
    /// <param name="sign">The picture of what counts.</param>
    /// <param name="chestOf">Which of the five chests a place brings.</param>
    public void Show(List<DataItemLeaderBoard> board, int place, int points, string sign, Func<int, int> chestOf)
    {
        var next = place - 1;
        while (next > 0 && chestOf(next) == chestOf(place))
        {
            next--;
        }
        Active = next > 0 && next <= board.Count;
        if (Active)
        {
            _sign.Image.Picture = Pictures.Get(sign);
            _missing.Label.SetTextI18n("EventRacing/More", I18nExtension.Number(board[next - 1].MissingFor(points)));
            _chest.Picture = ContestRow.PictureOf(chestOf(next));
            ContestRow.ShowMedal(_medal, _place, next);
        }
    }
}
