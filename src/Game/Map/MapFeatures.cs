/*
 * Builds, once per run, the table of rules that decides which buttons the map has and which
 * screens open by themselves. Each entry pairs a name with a function that picks the screen only
 * when Open calls it, so a choice such as intro or season pass follows the state of that moment.
 * Initialisers run from top to bottom: Offer and Event fill in several rules at once, and lines
 * after them replace single ones, as StarterPack does with CanShowButton. Moving Offer or Event
 * below such a line would undo the replacement. Get finds entries of the list by name, while the
 * fields after it are reached directly.
 */
namespace Lumaren.Game;

/// <summary>All features of the map, the most important first: in this order they show themselves.</summary>
public static class MapFeatures
{
    /// <summary>Those that are seen on the map, or open by themselves when nothing has introduced itself before.</summary>
    public static readonly IReadOnlyList<MapFeature> All =
    [
        new("Rate", static screens => screens.InitUIRate)
        {
            // Introduce stores 1 under this key in the player's common data, and IsIntroduced
            // holds only while exactly 1 is read back, with 0 for a key that was never set. A
            // changed key therefore makes known players count as new to the feature, and a key
            // shared by two features would mark both when one introduces itself. That is why even
            // oddly spelled keys further down have to stay as they are. This entry has neither
            // Icon nor CanShowButton, so IsThere is false for it and it can only appear by opening
            // itself.
            FirstShowKey = "FS_Rate",
            FirstShow = RateController.FirstShow,
            CanAutoShowPopup = RateController.CanAutoShowPopup,
        },
        new("EventWeekly", static screens => screens.InitUIEventWeekLy)
        {
            Icon = "offers/weekly-missions",
            Colour = ButtonColour.Honey,
            Event = EventWeekLyManager.Event,
            Sign = static () => MissionKind.Icon(EventWeekLyManager.ID_Mission),
            Badge = static () => Words.Digits(EventWeekLyManager.isAddPoint ? EventWeekLyManager.rankOld : EventWeekLyManager.CurrentRank),
            FirstShowKey = "FisrtEventWeely",
            FirstShow = EventWeekLyManager.AutoShowEvent,
            CanAutoShowPopup = EventWeekLyManager.AutoShowEvent,
        },
        new("PiggyBank", static screens => screens.InitUIPiggyBank)
        {
            Icon = "offers/piggy-bank",
            Colour = ButtonColour.Violet,
            IsOffer = true,
            CanShowButton = PiggyBankManager.CanShowButton,
            HasNews = PiggyBankManager.CanBuyPiggyBank,
            TimeLeft = static () => PiggyBankManager.Time.SecondsLeft,
            Badge = PiggyBankManager.Badge,
            FirstShowKey = "FS_Piggy",
            FirstShow = PiggyBankManager.IsUnlock,
            CanAutoShowPopup = PiggyBankManager.CanAutoShowPopup,
        },
        new("FirstPurchase", static screens => (closed, onLoaded) => screens.InitUIStore(null, onLoaded, closed))
        {
            Icon = "offers/first-purchase",
            Colour = ButtonColour.Lilac,
            IsOffer = true,
            CanShowButton = static () => StoreController.DoublesFirst,
            Badge = static () => "x2",
            ReportedAs = ("STORE_FULL", "Click_ShopCoin"),
        },
        new("NoAds", static screens => screens.InitUINoAds)
        {
            Icon = "offers/no-ads",
            Colour = ButtonColour.Butter,
            Offer = NoAdsManager.Offer,
            FirstShowKey = "FS_NoAds",
            FirstShow = NoAdsManager.CanShowButton,
            Introduced = NoAdsManager.Introduced,
        },
        new("DontGiveUp", static screens => screens.InitUIDontGiveUp)
        {
            Icon = "offers/dont-give-up",
            Colour = ButtonColour.Blue,
            Offer = DontGiveUpManager.Offer,
            Badge = () => DontGiveUpManager.Offer.Badge,
            FirstShow = null,
            FirstShowKey = "FS_DontGiveUp",
            IntroducesItselfWhenDue = true,
            OpensAt = "Game_Lose",
        },
        new("SpecialOffer", static screens => screens.InitUISpecialOffer)
        {
            Icon = "offers/special-offer",
            Colour = ButtonColour.Rose,
            Offer = SpecialOfferManager.Offer,
            FirstShowKey = "FS_SpecialOffer",
        },
        new("StarterPack", static screens => screens.InitUIStarterPack)
        {
            Icon = "offers/starter-pack",
            Colour = ButtonColour.Honey,
            Offer = StarterPackManager.Offer,
            // The button has a switch of its own.
            CanShowButton = static () => GameSetting.Open_IAP_StarterPack != 0 && StarterPackManager.CanShowButton(),
            Badge = () => StarterPackManager.Offer.Badge,
            FirstShowKey = "FS_StarterPack",
        },
        new("NewBeginning", static screens => screens.InitUINewBeginning)
        {
            Icon = "offers/new-beginning",
            Colour = ButtonColour.Sky,
            Offer = NewBeginningManager.Offer,
            Badge = () => NewBeginningManager.Offer.Badge,
            FirstShowKey = "FS_NewBeginning",
        },
        new("GreatDeals", static screens => screens.InitUIGreatDeals)
        {
            Icon = "offers/great-deals",
            Colour = ButtonColour.Green,
            Offer = GreatDealsManager.Offer,
            Badge = static () => StoreItemData.Saves(GreatDealsManager.GetSaleMax()),
            Visited = GreatDealsManager.Visit,
            FirstShowKey = "FS_GreatDeals",
            FirstShow = GreatDealsManager.FirstShow,
        },
        new("PickOneOffer", static screens => screens.InitUIPickOneOffer)
        {
            Icon = "offers/pick-one",
            Colour = ButtonColour.Coral,
            Offer = PickOneOfferManager.Offer,
            Badge = () => PickOneOfferManager.Offer.Badge,
            FirstShowKey = "FS_PickOne",
        },
        new("CyberMonday", static screens => screens.InitUICyberMonday)
        {
            Icon = "offers/gingerbread-fair",
            Colour = ButtonColour.Mint,
            Offer = CyberMondayManager.Offer,
            FirstShowKey = "FS_CyberMonday",
            FirstShow = CyberMondayManager.Offer.CanShowButton,
        },
        new("BlackFriday", static screens => screens.InitUIBlackFriday)
        {
            Icon = "offers/lantern-festival",
            Colour = ButtonColour.Deep,
            Offer = BlackFridayManager.Offer,
            FirstShowKey = "FS_BlackFriday",
            FirstShow = BlackFridayManager.Offer.CanShowButton,
        },
        new("MysteriousGift", static screens => screens.InitUIMysteriousGift)
        {
            FirstShowKey = "FS_MysteriousGift",
            FirstShow = static () => GameSetting.Open_Ads_AutoShow_MySyster != 0 && MysteriousGiftController.CanAutoShowPopup(),
            CanAutoShowPopup = static () => GameSetting.Open_Ads_AutoShow_MySyster != 0 && MysteriousGiftController.CanAutoShowPopup(),
        },
        new("LoginFB", static screens => screens.InitUILoginFB)
        {
            Icon = "offers/sign-in",
            CanShowButton = LoginFBController.CanShowButton,
            FirstShowKey = "FS_LoginFB",
            FirstShow = LoginFBController.CanAutoShowPopup,
            CanAutoShowPopup = LoginFBController.CanAutoShowPopup,
        },
        new("SeasonPass", static screens => SeasonPassManager.CanShowIntro() ? screens.InitUISSPIntro : screens.InitUISeasonPass)
        {
            Icon = "offers/season-pass",
            Colour = ButtonColour.Blue,
            Event = SeasonPassManager.Event,
            Look = static () => SeasonPassManager.NameOf("button"),
            HasNews = static () => SeasonPassManager.CanClaimReward() || SeasonQuests.CanClaim,
            CanAutoShowPopup = SeasonPassManager.CanAutoShowPopup,
            Lesson = 11,
        },
        new("DailyReward", static screens => DailyRewardManager.IsLadder ? screens.InitUIDailyAds : screens.InitUIDailyReward)
        {
            Icon = "offers/daily-gift",
            CanShowButton = DailyRewardManager.CanShowButton,
            HasNews = static () => DailyRewardManager.IsLadder ? DailyRewardManager.CanWatchDailyAds() : DailyRewardManager.CanWatchAds(),
            CanAutoShowPopup = DailyRewardManager.CanAutoShow,
        },
        new("Happiness", static screens => screens.InitUIHappiness)
        {
            Icon = "offers/daily-tasks",
            CanShowButton = HappinessManager.CanShowButton,
            HasNews = HappinessManager.CanShowNoti,
        },
        new("EventRacing", static screens => EventRacingManager.JoinEvent == 1 ? screens.InitUIEventRacing : screens.InitUIEventRacingIntro)
        {
            Icon = "events/map-race",
            LastsForDays = true,
            Colour = ButtonColour.Coral,
            CanShowButton = EventRacingManager.CanShowButton,
            HasNews = EventRacingManager.HasPrize,
            TimeLeft = static () => EventRacingManager.Event.SecondsLeft,
            Ended = static () => EventRacingManager.CanClaimGift() ? "EventRacing/Result" : null,
            Badge = EventRacingManager.Badge,
            CanAutoShowPopup = EventRacingManager.CanAutoShow,
            FirstShowKey = "FS_EventRacing",
            NeedsConnection = static () => EventRacingManager.JoinEvent == 1,
        },
        new("EventFashionWeek", static screens => screens.InitUIFashionWeek)
        {
            Icon = "ui/hanger",
            Event = DataFashionWeek.Event,
            CanShowButton = DataFashionWeek.IsOnMap,
            Ended = static () => DataFashionWeek.Event.HasEnded ? "Offer/Ended" : null,
            Look = static () => "fashion/fashion-button",
            LastsForDays = true,
            HasNews = DataFashionWeek.CanClaimReward,
            Progress = static () => DataFashionWeek.WayToGift,
            CanAutoShowPopup = DataFashionWeek.CanAutoShowPopupFashionWeek,
        },
        new("FashionWeekIAP", static screens => screens.InitUIFashionWeekIAP)
        {
            Icon = "ui/hanger",
            Look = static () => "fashion/pack-button",
            IsOffer = true,
            IsReported = false,
            CanShowButton = DataFashionWeek.CanShowButtonIAP,
            TimeLeft = static () => DataFashionWeek.Event.SecondsLeft,
        },
        new("EventEmergencyRush", static screens => EventEmergencyRushManager.IsUnlocked ? screens.InitUIEventEmergencyRush : screens.InitUIEventEmergencyRushWarning)
        {
            Icon = "offers/rush",
            LastsForDays = true,
            Colour = ButtonColour.Butter,
            Sign = static () => EventEmergencyRushManager.IsUnlocked ? "offers/rush" : "events/map-rush-locked",
            CanShowButton = EventEmergencyRushManager.IsOnMap,
            HasNews = static () => EventEmergencyRushManager.HasPrize || EventEmergencyRushManager.IsUnlocked && EventEmergencyRushManager.Record.JoinEvent == 0,
            TimeLeft = static () => EventEmergencyRushManager.Event.SecondsLeft,
            Ended = static () => EventEmergencyRushManager.HasPrize ? "EmergencyRush/Finished" : null,
            Badge = EventEmergencyRushManager.Badge,
            CanAutoShowPopup = EventEmergencyRushManager.CanAutoShow,
            FirstShowKey = "FS_EventEmergencyRush",
            NeedsConnection = static () => EventEmergencyRushManager.IsUnlocked,
        },
        new("NeverGiveUp", static screens => screens.InitUINeverGiveUp)
        {
            Icon = "offers/never-give-up",
            Colour = ButtonColour.Lilac,
            Offer = NeverGiveUpManager.Offer,
            // Nothing leads there yet.
            CanShowButton = null,
            FirstShow = null,
            CanAutoShowPopup = null,
        },
        new("SummerKickoffPack", static screens => screens.InitUISummerKickoffPack)
        {
            Icon = "offers/summer",
            Colour = ButtonColour.Leaf,
            Offer = SummerKickoffPackManager.Offer,
            HasNews = static () => SummerKickoffPackManager.CanClaimOutfit,
            // It never opens by itself.
            FirstShow = null,
            CanAutoShowPopup = null,
        },
    ];

    // What shows itself in front of them, each at its own place in the chain.
    public static readonly MapFeature ThankUpdate = new("ThankUpdate", static screens => screens.InitThankUpdate)
    {
        CanAutoShowPopup = UIThankUpdate.CanAutoShowPopup,
    };
    /// <summary>
    /// It stands outside All, so code that walks the list does not meet it and Get("WelcomeBack")
    /// throws; whoever wants it has to name this field. Moving it into the list would give it a
    /// second chance to open, at the place of its entry there. The check is handed over as a method
    /// and not called here: its answer is worked out each time the rule is asked, not when this
    /// class is first used. With no CanShowButton, IsThere stays false.
    /// </summary>
    public static readonly MapFeature WelcomeBack = new("WelcomeBack", static screens => screens.InitUIRewardWelcomeBack) { CanAutoShowPopup = WelcombackNew.CheckShowWelcomBack };
    /// <summary>
    /// The function returns the method InitUINewAvatar without running it. The screen opens only
    /// when Open calls what it got back, passing on the action for closing and a callback that sets
    /// typeShow on the popup. The record lives as long as the program but keeps no UIController:
    /// Open hands in the current UIController.Instance every time, so the field goes on working
    /// after that instance has been replaced. Storing a controller here would tie it to an old one.
    /// </summary>
    public static readonly MapFeature NewAvatar = new("NewAvatar", static screens => screens.InitUINewAvatar) { CanAutoShowPopup = NewAvatarController.CanAutoShowPopup };
    /// <summary>
    /// Not to be mixed up with DailyReward in the list above, which has a button, a news mark and
    /// two possible screens; this one has a single screen and only the rule for opening by itself.
    /// Since IsOffer keeps its default of false, Open sends no offer report for it, even when a
    /// location is given. FirstShow is left out and IntroducesItselfWhenDue is false, so nothing in
    /// this record gives it an introduction of its own.
    /// </summary>
    public static readonly MapFeature DailyBonus = new("DailyBonus", static screens => screens.InitUIDailyBonus) { CanAutoShowPopup = DailyBonusManager.CanAutoShowPopup };
    /// <summary>
    /// A lambda is needed because the rule compares a count and there is no ready method to pass.
    /// Waiting is read afresh at each question: with 0 entries the answer is false, with 2 it is
    /// true. Asking takes nothing out of Waiting, and neither does this record when it opens the
    /// screen, so the rule goes on answering true until other code has emptied the collection.
    /// Reading the count once, outside the lambda, would freeze the answer at its value when the
    /// class was first used.
    /// </summary>
    public static readonly MapFeature AchievementNoti = new("AchievementNoti", static screens => screens.InitUIAchievementNoti) { CanAutoShowPopup = static () => AchievementManager.Waiting.Count > 0 };

    /// <summary>
    /// Goes through All from the front and compares names exactly, including upper and lower case:
    /// Get("Rate") matches the very first entry, while Get("rate") finds none. First throws
    /// InvalidOperationException when nothing matches, so callers never receive null, but a renamed
    /// entry shows up only at run time, where the old name is still asked for. Should two entries
    /// ever share a name, the earlier one would hide the later. The result is the shared record
    /// itself, not a copy, and it is searched for again on each call.
    /// </summary>
    public static MapFeature Get(string name) => All.First(feature => feature.Name == name);
}
