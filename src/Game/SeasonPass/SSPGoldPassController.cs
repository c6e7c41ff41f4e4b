namespace Lumaren.Game;

/// <summary>Sells the gold pass, alone or with some steps ahead.</summary>
public sealed partial class SSPGoldPassController : OneScreen<SSPGoldPassController>
{
    private const string Placement = "GoldPass";

    public override LiveEvent Event => SeasonPassManager.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    /// <summary>The pass is the player's, until the season ends.</summary>
    public static void SaveData()
    {
        SeasonPassManager.HasGoldPass = true;
        DataManager.GetDataModel().seasonPass.SetType(SeasonPassManager.ID, "gold");
        EventManager.RaiseOnCheckShowNotiEvent();
    }

    protected override void UpdateUI() => this.InvokeRepeatingSafe(CloseAtEnd, Wait.RealSeconds(1), Wait.RealSeconds(1));

    /// <summary>Its gifts wait on the stairs. Only the steps come at once.</summary>
    private void Buy(StoreItemData pass, int number) => new StorePurchase(pass, Placement, Placement, "Buy_" + Placement)
    {
        TypeShow = typeShow,
        Gives = static reward => reward.type == (int)REWARD_TYPE.RANK_SSP,
        Shows = static _ => { },
        Bought = () =>
        {
            SaveData();
            Analytics.TrackSSP(("Type", "BuyGoldPassPack" + Words.Digits(number)));
            if (Object.Exists())
            {
                OnHide(true);
            }
        },
    }.Start();
}
