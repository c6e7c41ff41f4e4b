namespace Lumaren.Game;

/// <summary>Three packs of the fashion week: the second is sold once the player has the first, and the third is free for whoever has both.</summary>
public sealed partial class IAPFashionWeek : OneScreen<IAPFashionWeek>
{
    private const string Placement = "IAPFashionWeek";

    public override LiveEvent Event => DataFashionWeek.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    private static DataFashionWeek Store => DataManager.GetDataModel().fashionWeek;

    private static bool IsFreePackNext => Store.SetFashionweekIAP == DataFashionWeek.FreePack - 1;

    protected override void UpdateUI()
    {
        Rebuild();
        this.InvokeRepeatingSafe(CloseAtEnd, Wait.RealSeconds(1), Wait.RealSeconds(1));
    }

    /// <summary>Hands over the free pack, once.</summary>
    private void Take(List<GameRewardItem> goods)
    {
        if (!IsFreePackNext)
        {
            return;
        }
        Store.SetFashionweekIAP = DataFashionWeek.FreePack;
        GameUtils.SaveListGameRewardItem(goods, Placement, TYPE_ECONOMY.BOUGHT, "Buy_" + Placement, raiseEvents: false);
        DataManager.GetDataModel().currency.TotalBuyIAP++;
        UIController.Instance.ShowRewards(goods, Leave());
    }

    private void Buy(StoreItemData pack, int number)
    {
        Action? next = null;
        new StorePurchase(pack, Placement, Placement, "Buy_" + Placement)
        {
            TypeShow = typeShow,
            Bought = () =>
            {
                Store.SetFashionweekIAP = Math.Max(Store.SetFashionweekIAP, number);
                next = Leave();
            },
            Closed = () => next?.Invoke(),
        }.Start();
    }

    /// <summary>Closes.</summary>
    /// <returns>What happens when the player has seen what he got: the free pack shows itself, or whoever waited for this screen goes on.</returns>
    private Action Leave()
    {
        var closed = HandOverCallBack();
        if (Object.Exists())
        {
            OnHide(false);
        }
        return () =>
        {
            if (IsFreePackNext)
            {
                UIController.Instance.InitUIFashionWeekIAP(closed, popup => popup.typeShow = typeShow);
            }
            else
            {
                closed?.Invoke();
            }
        };
    }
}
