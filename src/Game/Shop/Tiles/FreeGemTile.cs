namespace Lumaren.Game;

/// <summary>A robin brings gems for nothing, some times a day.</summary>
public sealed class FreeGemTile : GoodsTile
{
    private static readonly OfferTime s_wait = new("TimeCountDownFreeGem");

    private readonly StoreItemData _item;
    private readonly Note _note = new("", 168, at: (0, 40), anchor: Anchor.Bottom);

    public FreeGemTile(StoreItemData item)
        : base(item.Name, item.Look, StoreTile.IconOf(item), Words.Number(item.ListReward.FirstOrDefault()), new("Common/Free", size: ButtonSize) { Name = item.Name }, "shop/tile-gift")
    {
        _item = item;
        Tapped = Take;
        Add(_note);
        Add(new Clockwork(ShowWait));
    }

    /// <summary>The robin comes to this shop.</summary>
    public static bool IsThere => GameConfigManager.Instance is { tableGameConfig.ShowFreeGem: 1, tableStore.FreeGem.Count: > 0 };

    /// <summary>There is something to take.</summary>
    public static bool IsReady => IsThere && SecondsLeft == 0;

    /// <summary>Seconds until the robin comes back; none left when it is there.</summary>
    public static int SecondsLeft =>
        // After a clock that went wrong, nobody waits longer than usual.
        GameConfigManager.Instance.tableStore.FreeGem is [var item, ..] && s_wait.SecondsLeft is var left && left <= item.Time ? Math.Max(0, left) : 0;

    private void Take()
    {
        if (SecondsLeft > 0)
        {
            return;
        }
        SyncMemory.Give(() =>
        {
            s_wait.Start(_item.Time);
            GameUtils.SaveGameRewardItem(_item.Rewards[0], "ClaimFreeGem", TYPE_ECONOMY.BOUGHT, "ClaimFreeGem", raiseEvents: false);
        });
        EffectController.Instance.CollectRewards(REWARD_TYPE.GEM, Position, null);
        ShowWait();
    }

    private void ShowWait()
    {
        var left = SecondsLeft;
        _note.Active = left > 0;
        HasButton = left == 0;
        _note.Label.Text = GameUtils.GetTimeStringUIMap(left);
    }
}
