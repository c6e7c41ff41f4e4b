namespace Lumaren.Game;

/// <summary>How the player stands on one of the boards: coins, place, chest, and the way to the next better one.</summary>
public sealed class RushPanel : Box
{
    private const float CountTime = 0.6f;

    private readonly Caption _coins = new("", Lettering.Heading, (200, 56), at: (32, 106), align: Anchor.Left);
    private readonly Icon _medal = new((Picture?)null, 92, at: (-84, -11));
    private readonly Caption _place = new("", Lettering.Number, (64, 44), at: (-84, -2));
    private readonly Box _prize = new("Prize", (128, 128), at: (62, -12)) { new Halo(128) };
    private readonly Image _chest = new() { DrawnFor = ContestRow.Chest };
    private readonly Button _explain;
    private readonly Box _standing = new("Standing");
    private readonly Box _line = new("Line", (270, 4), at: (0, -103)) { new Image(Palette.Grey.WithOpacity(0.4f)) };
    private readonly Box _taken = new Icon("boards/tick", 60, at: (4, -2), anchor: Anchor.BottomRight).Later();
    private readonly NextChest _next = new(296, at: (2, -157));
    private readonly Caption _word = new("", Lettering.Number with { Size = 26 }, (276, 68), at: (0, -157));

    private Tween? _counting;
    private int _shown;

    /// <param name="icon">The sign of the board.</param>
    /// <param name="term">What it counts.</param>
    /// <param name="explain">Tells what is in the chest.</param>
    /// <param name="at">Where it stands.</param>
    public RushPanel(string icon, string term, Action<Box> explain, (float X, float Y) at) : base("Panel", (311, 440), at)
    {
        _explain = new Button { Tapped = () => explain(_prize) };
        Add(new Frame("boards/row", (100, 84)));
        Add(new Icon(icon, 48, at: (-116, 172)));
        Add(new Caption(term, Lettering.Number, (226, 48), at: (32, 172), align: Anchor.Left));
        Add(new Icon("ui/coin", 52, at: (-116, 106)));
        Add(_coins);
        _standing.Add(_medal);
        _standing.Add(_place);
        var chest = new Box("Chest", (124, 105)) { _chest, new Liveliness("swing 4 1.2 2.4") };
        _prize.Add(chest);
        _prize.Add(_taken);
        _prize.Add(_explain);
        _prize.Add(new ClickZoomButton { objImg = [chest] });
        _standing.Add(_prize);
        Add(_standing);
        Add(_line);
        Add(_next);
        Add(_word);
    }

    /// <param name="coins">What counts on this board.</param>
    /// <param name="place">Where that leads. Without coins nobody is anywhere.</param>
    /// <param name="isTaken">The player has his prize.</param>
    /// <param name="board">Who else is there.</param>
    public void Show(int coins, int place, bool isTaken, List<DataItemLeaderBoard> board)
    {
        place = coins > 0 ? place : 0;
        // The server often answers with the number to which it still counts.
        if (_counting is null || coins != _shown)
        {
            _counting?.Stop();
            _counting = _coins.Label.Count(_shown, coins, CountTime, value => _coins.Label.Text = Words.Number((int)value)).OnRealTime();
            _shown = coins;
        }
        ContestRow.ShowMedal(_medal, _place, place);
        // Before the first run there is a present: whoever plays wins something.
        _prize.At = _prize.At with { X = place > 0 ? 62 : 0 };
        _chest.Picture = ContestRow.PictureOf(place > 0 ? EventEmergencyRushManager.ChestOf(place) : EventEmergencyRushManager.Chests);
        (_taken.Active, _explain.Interactable) = (isTaken, place > 0);
        // When it is over, nothing leads on any more: place and prize have the room.
        var runs = EventEmergencyRushManager.CanShowButton();
        _standing.At = new(0, runs ? 0 : -56);
        _standing.LocalScale = new(runs ? 1 : 1.2f);
        _next.Show(board, place, coins, "ui/coin", EventEmergencyRushManager.ChestOf);
        _next.Active &= runs;
        _line.Active = runs;
        _word.Active = runs && !_next.Active;
        _word.Label.Term = place == 1 ? "EmergencyRush/First" : "EmergencyRush/Any";
    }
}
