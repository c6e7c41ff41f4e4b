namespace Lumaren.Game;

/// <summary>How the player stands on one of the boards: coins, place, chest, and the way to the next better one.</summary>
public sealed class RushPanel : Box
{
    private readonly Caption _coins = new("", Lettering.Heading, (190, 56), at: (34, 108), align: Anchor.Left);
    private readonly Icon _medal = new((Picture?)null, 92, at: (-86, -12));
    private readonly Caption _place = new("", Lettering.Number, (64, 44), at: (-86, -3));
    private readonly Image _chest = new() { KeepShape = true };
    private readonly Caption _missing = new("", Lettering.Number with { Size = 26 }, (180, 44), at: (-46, -152));
    private readonly Image _better = new() { KeepShape = true };

    public RushPanel(string icon, string term, (float X, float Y) at) : base("Panel", (310, 440), at)
    {
        Add(new Frame("boards/row", (100, 84)));
        Add(new Icon(icon, 48, at: (-112, 174)));
        Add(new Caption(term, Lettering.Number, (220, 48), at: (34, 174), align: Anchor.Left));
        Add(new Icon("ui/coin", 52, at: (-112, 108)));
        Add(_coins);
        Add(_medal);
        Add(_place);
        Add(new Halo(128, at: (62, -12)));
        Add(new Box("Chest", (118, 104), at: (62, -12)) { _chest });
        Add(_missing);
        Add(new Box("Better", (70, 58), at: (106, -150)) { _better });
    }

    public void Show(int coins, int place, List<DataItemLeaderBoard> board)
    {
        var chest = EventEmergencyRushManager.ChestOf(place);
        _coins.Label.Text = Words.Number(coins);
        ContestRow.ShowMedal(_medal, _place, place);
        // Before the first run: what the best would bring.
        _chest.Picture = ContestRow.PictureOf(chest == 0 ? 1 : chest);
        var next = board.ElementAtOrDefault(EventEmergencyRushManager.LastPlaceOf(chest - 1) - 1);
        (_missing.Active, _better.Hidden) = (chest > 1 && next is not null, chest <= 1 || next is null);
        if (_missing.Active)
        {
            _missing.Label.SetTextI18n("EventRacing/More", I18nExtension.Number(Math.Max(1, next!.score - coins + (next.user_id > 0 ? 1 : 0))));
            _better.Picture = ContestRow.PictureOf(chest - 1);
        }
    }
}
