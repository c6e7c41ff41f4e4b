namespace Lumaren.Game;

/// <summary>The offer of one of the village's festivals. It stands on the days that its table names, each year.</summary>
/// <param name="name">What code and reports call it.</param>
/// <param name="row">Its place in the table.</param>
/// <param name="packs">Packs that are sold side by side.</param>
/// <param name="products">First those for players who have never bought anything, then as many for the others.</param>
public sealed class Festival(string name, int row, int packs, Func<List<StoreItemData>> products)
{
    private readonly string _bought = name + "Purchased";

    /// <summary>The shop has a tile for it.</summary>
    public bool IsInShop => Row?.ShowStoreShop == 1;

    private static DataModel Player => DataManager.GetDataModel();

    private OfferHolidayItemData? Row => GameConfigManager.Instance.tableOfferHoliday.datas.ElementAtOrDefault(row);

    public TimedOffer MakeOffer() => new(name)
    {
        Title = "Product/" + name,
        Item = () => Packs().FirstOrDefault(),
        Choice = Packs,
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = () => SecondsUntil(Row?.Time_End) ?? -1,
        ClosesAtEnd = true,
        SaveData = _ => SaveData(),
    };

    private bool CanShowButton() =>
        SecondsUntil(Row?.Time_End) > 0 && SecondsUntil(Row?.Time_Start) is null or <= 0 && Player.iap.GetInt(_bought) == 0 && Packs().Count > 0;

    /// <summary>It opens by itself once, and then again after some won or lost levels.</summary>
    private bool CanAutoShowPopup()
    {
        var showed = "CheckShowPopup" + name;
        if (!CanShowButton())
        {
            return false;
        }
        if (Player.iap.GetInt(showed) == 0)
        {
            Player.iap.SetInt(showed, 1);
            return true;
        }
        return IsReached("TotalGameWin" + name, Row!.WinShow) || IsReached("TotalGameLose" + name, Row!.LoseShow);
    }

    private static bool IsReached(string counter, int levels)
    {
        if (Player.currency.GetFloat(counter, 0) < levels)
        {
            return false;
        }
        Player.currency.SetFloat(counter, 0);
        return true;
    }

    /// <summary>A pack has been sold. If the table says so, that was the only one, except for a player's very first purchase.</summary>
    private void SaveData()
    {
        if (Row?.BuyInTime == 0 && Player.currency.TotalBuyIAP > 1)
        {
            Player.iap.SetInt(_bought, 1);
        }
    }

    private List<StoreItemData> Packs()
    {
        var all = products();
        return all.Count < 2 * packs ? [] : [.. all.GetRange(GameSetting.TotalBuyIAP == 0 ? 0 : packs, packs).Select(AddQuiet)];
    }

    /// <summary>The table may promise the end of ads with every pack.</summary>
    private StoreItemData AddQuiet(StoreItemData item) => Row?.Noads != 1 ? item
        : item with { ListRewardID = [(int)REWARD_TYPE.NO_ADS, .. item.ListRewardID], ListReward = [1, .. item.ListReward] };

    /// <summary>Negative when it has passed; nothing when there are no festivals or the table holds no date.</summary>
    private static int? SecondsUntil(string? time) =>
        GameSetting.Open_Holiday == 1 && DateTimeUtils.TryParseExactFormatMM(time, out var moment) ? (int)Math.Ceiling((moment - TimeUtils.FestiveTime).TotalSeconds) : null;
}
