/*
 * Lists the testers' buttons by page and holds the helpers behind them. A press acts at once on
 * the running game's own managers and player data, not on a copy. Short actions stand in the table
 * itself; those with a condition, a loop or several steps are methods below it.
 */
namespace Lumaren.Game;

// What testers can do, page by page. They read the same words in every language.
public sealed partial class TesterPanel
{
    /// <summary>
    /// Names the panel as the source wherever it changes coins or gems; the boosts below pass their
    /// own text.
    /// </summary>
    private const string Source = "CheatQA";

    /// <summary>
    /// Built once, but the lambdas look up managers, the offer and the current map only when
    /// pressed, so none of these has to exist when the table is made. Hearts are filled by the
    /// difference: with 3 of 5, the button adds 2.
    /// </summary>
    private static readonly CheatPage[] s_pages =
    [
        new("GameVar",
            ("Add Coins", static () => DataManager.Instance.AddWorldmapCoin(GameSetting.IDWorldMap, 500, Source, "Add Coin", TYPE_ECONOMY.EARN, raiseEvents: true)),
            ("Add Gems", static () => Player.currency.AddGem(50, TYPE_ECONOMY.EARN, Source, "Add Gems", raiseEvents: true)),
            ("Add Heart", static () => HeartController.AddHeart(HeartController.GetMaxHeart() - HeartController.GetCurrentHeart(), raiseEvents: true)),
            ("Reset Coins", static () => DataManager.Instance.SetWorldmapCoin(GameSetting.IDWorldMap, 0, Source, "Add Coins", raiseEvents: false)),
            ("Reset Gems", static () => Player.currency.SetGem(0, TYPE_ECONOMY.FORCESET, Source, "Add Gems", raiseEvents: false))),
        new("Map",
            ("PickOne", static () => Give(PickOneOfferManager.Offer, PickOneOfferManager.Offer.Choice?.Invoke().LastOrDefault())),
            ("Piggybank", static () => PiggyBankManager.Sell(TYPE_POPUP.CLICK_OPEN).GiveFree()),
            ("SpecialOfffer", static () => Give(SpecialOfferManager.Offer)),
            ("StaterPack", static () => Give(StarterPackManager.Offer)),
            ("NewBegin", static () => Give(NewBeginningManager.Offer))),
        new("Card",
            ("Unlock Level", static () => UIController.Instance.InitUnlockLevel()),
            ("Gamewin", static () => EndLevel(static level => level.CheatGamewin())),
            ("Gamelose", static () => EndLevel(static level => level.CheatGamelose())),
            ("ResetNewDay", static () => DataManager.Instance.BeginDay()),
            ("ResetIAP", ForgetProgress)),
        new("Navigation",
            ("EventWeekLy", AddMissionPoints),
            ("Organic", static () => SetType(TYPE_USER.ORGANIC)),
            ("UserIAP", static () => SetType(TYPE_USER.IAP)),
            ("UserIAA", static () => SetType(TYPE_USER.IAA)),
            ("ResetBoost", ResetBoosts)),
    ];

    /// <summary>
    /// Fetched at each use, so no button holds on to a model from before a reload.
    /// </summary>
    private static DataModel Player => DataManager.GetDataModel();

    private static void Give(TimedOffer offer) => Give(offer, offer.Item());

    private static void Give(TimedOffer offer, StoreItemData? item)
    {
        // Null means that there is nothing to give, as when PickOne has no choice or an empty one;
        // the press then does nothing.
        if (item is not null)
        {
            offer.Sell(item, TYPE_POPUP.CLICK_OPEN).GiveFree();
        }
    }

    /// <summary>Only a level that is played has an end.</summary>
    private static void EndLevel(Action<GameController> end)
    {
        // The pattern also holds when there is no tutorial object at all, so only a tutorial that
        // is under way blocks the end. The level is taken last and handed on, so end never gets
        // null.
        if (TutorialManage.Instance is not { isTutorial: true } && GameSetting.IsRunning && GameController.Instance is { } level)
        {
            end(level);
        }
    }

    /// <summary>The player begins anew, in the same account.</summary>
    private static void ForgetProgress()
    {
        // The order matters: reloading after the deletion replaces what memory still holds of the
        // old progress, and the map opens last so that it is built from the new data, at the first
        // hospital.
        DataSyncUtils.DeleteAllKeyWithIgnore();
        DataSyncUtils.ReloadGameDatas();
        SyncMemory.Mark(byPlayer: true);
        DataLoginUtils.SyncAllDatas = 1;
        UIController.Instance.OpenMapAnew(1);
    }

    private static void AddMissionPoints()
    {
        // Missions count from 1, and the last one is included.
        for (var mission = 1; mission <= MissionKind.Count; mission++)
        {
            // Mission 8 gets 2 points, each other one 20.
            EventWeekLyManager.AddScore(mission, mission == 8 ? 2 : 20);
        }
    }

    private static void SetType(TYPE_USER type)
    {
        // The type is kept twice, in the running game's setting and as a number in the player's
        // data; both must change together or they disagree.
        GameSetting._typeUser = type;
        Player.common.SetInt("TypeUserInstall", (int)type);
    }

    /// <summary>Free boosts that run go on; the others begin and end now.</summary>
    private static void ResetBoosts()
    {
        foreach (var boost in Enum.GetValues<BOOST_TYPE>())
        {
            Player.currency.SetBoost(boost, "QATest", "ResetBoost", 0, raiseEvents: true);
        }
        // Steps through the enum by number, so it relies on the endless boosts standing in one
        // unbroken row between these two. A reward put between them would be included as well.
        for (var boost = REWARD_TYPE.SUPERMACHINE_INFI; boost <= REWARD_TYPE.ROBOTSERVICE_INFI; boost++)
        {
            Player.currency.AddBoostInfi(boost, "QATest", "ResetBoost", TYPE_ECONOMY.EARN, 0, raiseEvents: true);
        }
    }
}
