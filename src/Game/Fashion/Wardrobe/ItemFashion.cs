namespace Lumaren.Game;

/// <summary>
/// Something to wear in a list of the wardrobe. A tap lets the nurse try it on; its button buys it, puts it on, or leads to the
/// event that gives it.
/// </summary>
public sealed partial class ItemFashion : Box
{
    private readonly FashionController _wardrobe;
    private readonly FashionKind _kind;
    private readonly TableFashion _part;
    private FashionMonth _month;

    internal ItemFashion(FashionController wardrobe, FashionKind kind, TableFashion part, FashionMonth month) : base("Item" + part.ID, Usual)
    {
        (_wardrobe, _kind, _part, _month) = (wardrobe, kind, part, month);
        if (part.State == 0 && !IsOwned)
        {
            // What is free is there for everybody, also for whoever only looks.
            DataSyncUtils.ByItself(() => Store.AddFashion(part.ID, kind.Type));
        }
        Build();
        Active = GameUtils.GetFashionIcon(part.ID, kind.Type) is not null && (IsOwned || !month.IsHidden(part));
        Refresh();
        objLineSelect.Active = IsWorn;
    }

    /// <summary>An event gives it now, and the player does not have it yet.</summary>
    public bool IsSpecial => !IsOwned && _month.EventOf(_part) is not null;

    private static DataFashion Store => DataManager.GetDataModel().fashion;

    private bool IsOwned => Store.GetFashionData(_part.ID, _kind.Type).Unlock == 1;

    private bool IsWorn => IsOwned && _kind.Worn(Store) == _part.ID;

    private FashionOffer Offer => IsOwned ? FashionOffer.Free : _month.OfferOf(_part);

    private string Title => "Fashion/" + _part.KeyI2;

    /// <summary>Buys it for gems, or tells how many are missing.</summary>
    public void ClickBuy()
    {
        if (IsOwned)
        {
            return;
        }
        if (!GameUtils.CheckEnoughGem(_part.Price, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_Upgrade");
            return;
        }
        Report("Click Buy", ("Price", Words.Digits(_part.Price)), ("Money", Words.Digits(DataManager.GetDataModel().currency.CurrentGem)));
        Store.AddFashion(_part.ID, _kind.Type);
        Store.CoutItem(_part.ID, _kind.Type);
        DataManager.GetDataModel().currency.MinusGem(_part.Price, "BuyFashion", "BuyFashion", raiseEvents: true);
        Refresh();
        _wardrobe.ShowItemBuyDone(GameUtils.GetFashionIcon(_part.ID, _kind.Type), Title);
    }

    /// <summary>Puts it on.</summary>
    public void ClickSelect()
    {
        if (!IsOwned)
        {
            return;
        }
        var before = _kind.Worn(Store);
        _kind.Wear(Store, _part.ID);
        if (before != _part.ID)
        {
            _wardrobe.CellsOf(_kind.Place).ElementAtOrDefault(before)?.Refresh();
            Refresh();
            GameUtils.SendProfile();
        }
        _wardrobe.Pose(_kind.Place == FashionKind.Shoes ? "pose2" : "pose1");
        ClickSelItem();
        Report("Click Puton");
    }

    /// <summary>Lets the nurse try it on, whether it is the player's or not. What cannot be bought says where it comes from.</summary>
    public void ClickSelItem()
    {
        _wardrobe.Try(_kind, _part.ID);
        foreach (var cell in _wardrobe.CellsOf(_kind.Place))
        {
            cell.objLineSelect.Active = cell == this;
        }
        if (Offer is not (FashionOffer.Free or FashionOffer.Buy) && _part.KeyI2Lock.Length > 0)
        {
            UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, _wardrobe.Object, Position, new(0, 150), strContent: I18nExtension.GetTextI18n("Fashion/" + _part.KeyI2Lock), sizeBubble: new(360, 110));
        }
    }

    /// <summary>Leaves for the event that gives it.</summary>
    private void LoadShowPopupSSP()
    {
        const int SeasonPass = 2;
        _wardrobe.OnHide(true);
        MapFeatures.Get(_part.State == SeasonPass ? "SeasonPass" : _kind.Place == FashionKind.Body ? "FashionWeekIAP" : "EventFashionWeek").Open();
    }

    private void Report(string type, params ReadOnlySpan<(string Name, string Value)> more) =>
        Analytics.TrackFashion([("Type", type), ("ID", Words.Digits(_part.ID)), .. more]);
}
