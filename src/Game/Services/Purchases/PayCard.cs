namespace Lumaren.Game;

/// <summary>Asks before play money is spent: what it is for, what it costs, and what is in the purse.</summary>
public sealed partial class PayCard : PopWindowsBase
{
    private Action<bool>? _answered;

    /// <param name="goods">What is sold.</param>
    /// <param name="cost">Its price.</param>
    /// <param name="answered">Hears once whether the player buys.</param>
    public void Ask(IReadOnlyList<GameRewardItem> goods, int cost, Action<bool> answered)
    {
        _answered = answered;
        foreach (var item in goods)
        {
            tiles.Add(new Tile((REWARD_TYPE)item.type, item.quantity));
        }
        // Some hold more than four kinds.
        const float Edge = 80;
        _paper.Size = new(Math.Max(_paper.Size.X, goods.Count * (Tile.Usual.Width + Tile.Gap) + Edge), _paper.Size.Y);
        txtPrice.Text = Words.Number(cost);
        txtPurse.SetTextI18n("Pay/Purse", I18nExtension.Text(Words.Number(VillageBank.Purse)));
        txtDaily.SetTextI18n("Pay/Daily", I18nExtension.Text(Words.Number(VillageBank.Daily)));
        btnBuy.Colour = VillageBank.Purse >= cost ? ButtonColour.Green : ButtonColour.Off;
    }

    /// <summary>However it closes, whoever asked gets an answer.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        Answer(false);
    }

    private void Buy()
    {
        Answer(true);
        OnHide(true);
    }

    private void Answer(bool isBought)
    {
        var answered = _answered;
        _answered = null;
        answered?.Invoke(isBought);
    }
}
