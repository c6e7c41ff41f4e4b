namespace Lumaren.Game;

/// <summary>All features of the map, the most important first: in this order they show themselves.</summary>
public static class MapFeatures
{
    private const string Screens = "Prefabs/UI/Map/UI";

    /// <summary>Those that are seen on the map, or open by themselves when nothing has introduced itself before.</summary>
    public static readonly IReadOnlyList<MapFeature> All =
    [
        new("Rate", Screens + "Rate")
        {
            FirstShowKey = "FS_Rate",
            FirstShow = RateController.FirstShow,
            CanAutoShowPopup = RateController.CanAutoShowPopup,
        },
        new("EventWeekly", Screens + "EventWeekLy")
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
        new("PiggyBank", Screens + "PiggyBank")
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
        new("FirstPurchase", Screens + "Store")
        {
            Icon = "offers/first-purchase",
            Colour = ButtonColour.Lilac,
            IsOffer = true,
            CanShowButton = static () => StoreController.DoublesFirst,
            Badge = static () => "x2",
            ReportedAs = ("STORE_FULL", "Click_ShopCoin"),
        },
        new("NoAds", Screens + "NoAds")
        {
            Icon = "offers/no-ads",
            Colour = ButtonColour.Butter,
            Offer = NoAdsManager.Offer,
            FirstShowKey = "FS_NoAds",
            FirstShow = NoAdsManager.CanShowButton,
            Introduced = NoAdsManager.Introduced,
        },
        new("DontGiveUp", Screens + "DontGiveUp")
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
        new("SpecialOffer", Screens + "SpecialOffer")
        {
            Icon = "offers/special-offer",
            Colour = ButtonColour.Rose,
            Offer = SpecialOfferManager.Offer,
            FirstShowKey = "FS_SpecialOffer",
        },
        new("StarterPack", Screens + "StarterPack")
        {
            Icon = "offers/starter-pack",
            Colour = ButtonColour.Honey,
            Offer = StarterPackManager.Offer,
            // The button has a switch of its own.
            CanShowButton = static () => GameSetting.Open_IAP_StarterPack != 0 && StarterPackManager.CanShowButton(),
            Badge = () => StarterPackManager.Offer.Badge,
            FirstShowKey = "FS_StarterPack",
        },
        new("NewBeginning", Screens + "NewBeginning")
        {
            Icon = "offers/new-beginning",
            Colour = ButtonColour.Sky,
            Offer = NewBeginningManager.Offer,
            Badge = () => NewBeginningManager.Offer.Badge,
            FirstShowKey = "FS_NewBeginning",
        },
        new("GreatDeals", Screens + "GreatDeals")
        {
            Icon = "offers/great-deals",
            Colour = ButtonColour.Green,
            Offer = GreatDealsManager.Offer,
            Badge = static () => StoreItemData.Saves(GreatDealsManager.GetSaleMax()),
            Visited = Deeds.OfferSeen,
            FirstShowKey = "FS_GreatDeals",
            FirstShow = GreatDealsManager.FirstShow,
        },
        new("PickOneOffer", Screens + "PickOneOffer")
        {
            Icon = "offers/pick-one",
            Colour = ButtonColour.Coral,
            Offer = PickOneOfferManager.Offer,
            Badge = () => PickOneOfferManager.Offer.Badge,
            FirstShowKey = "FS_PickOne",
        },
        new("CyberMonday", Screens + "CyberMonday")
        {
            Icon = "offers/gingerbread-fair",
            Colour = ButtonColour.Mint,
            Offer = CyberMondayManager.Offer,
            FirstShowKey = "FS_CyberMonday",
            FirstShow = CyberMondayManager.Offer.CanShowButton,
        },
        new("BlackFriday", Screens + "BlackFriday")
        {
            Icon = "offers/lantern-festival",
            Colour = ButtonColour.Deep,
            Offer = BlackFridayManager.Offer,
            FirstShowKey = "FS_BlackFriday",
            FirstShow = BlackFridayManager.Offer.CanShowButton,
        },
        new("MysteriousGift", Screens + "MysteriousGift")
        {
            FirstShowKey = "FS_MysteriousGift",
            FirstShow = static () => GameSetting.Open_Ads_AutoShow_MySyster != 0 && MysteriousGiftController.CanAutoShowPopup(),
            CanAutoShowPopup = static () => GameSetting.Open_Ads_AutoShow_MySyster != 0 && MysteriousGiftController.CanAutoShowPopup(),
        },
        new("LoginFB", Screens + "LoginFB")
        {
            Icon = "offers/sign-in",
            CanShowButton = LoginFBController.CanShowButton,
            FirstShowKey = "FS_LoginFB",
            FirstShow = LoginFBController.CanAutoShowPopup,
            CanAutoShowPopup = LoginFBController.CanAutoShowPopup,
        },
        new("SeasonPass", Screens + "SeasonPass")
        {
            Icon = "offers/season-pass",
            Colour = ButtonColour.Blue,
            Event = SeasonPassManager.Event,
            Look = static () => SeasonPassManager.NameOf("button"),
            HasNews = SeasonPassManager.CanClaimReward,
            CanAutoShowPopup = SeasonPassManager.CanAutoShowPopup,
            OtherScreen = static () => SeasonPassManager.CanShowIntro() ? Screens + "SSPIntro" : null,
            Lesson = 11,
        },
        new("DailyReward", Screens + "DailyReward")
        {
            Icon = "offers/daily-gift",
            CanShowButton = DailyRewardManager.CanShowButton,
            HasNews = static () => DailyRewardManager.IsLadder ? DailyRewardManager.CanWatchDailyAds() : DailyRewardManager.CanWatchAds(),
            CanAutoShowPopup = DailyRewardManager.CanAutoShow,
            OtherScreen = static () => DailyRewardManager.IsLadder ? Screens + "DailyAds" : null,
        },
        new("Happiness", Screens + "Happiness")
        {
            Icon = "offers/daily-tasks",
            CanShowButton = HappinessManager.CanShowButton,
            HasNews = HappinessManager.CanShowNoti,
        },
        new("EventRacing", Screens + "EventRacing")
        {
            Icon = "offers/race",
            Colour = ButtonColour.Coral,
            CanShowButton = EventRacingManager.IsOnMap,
            HasNews = EventRacingManager.HasPrize,
            TimeLeft = static () => EventRacingManager.Event.SecondsLeft,
            Ended = static () => EventRacingManager.CanClaimGift() ? "EventRacing/Result" : null,
            Badge = static () => EventRacingManager.RankFinal > 0 && !EventRacingManager.CheckNonePoint() ? "#" + Words.Digits(EventRacingManager.RankFinal) : "",
            CanAutoShowPopup = EventRacingManager.CanAutoShow,
            OtherScreen = static () => EventRacingManager.JoinEvent == 1 ? null : Screens + "EventRacingIntro",
        },
        new("EventFashionWeek", Screens + "FashionWeek")
        {
            Icon = "ui/hanger",
            Event = DataFashionWeek.Event,
            Look = static () => "fashion/fashion-button",
            HasNews = DataFashionWeek.CanClaimReward,
            Progress = static () => DataFashionWeek.WayToGift,
            CanAutoShowPopup = DataFashionWeek.CanAutoShowPopupFashionWeek,
        },
        new("FashionWeekIAP", Screens + "FashionWeekIAP")
        {
            Icon = "ui/hanger",
            Look = static () => "fashion/pack-button",
            IsOffer = true,
            CanShowButton = DataFashionWeek.CanShowButtonIAP,
            TimeLeft = static () => DataFashionWeek.Event.SecondsLeft,
        },
        new("EventEmergencyRush", Screens + "EventEmergencyRush")
        {
            Icon = "offers/rush",
            Colour = ButtonColour.Butter,
            CanShowButton = EventEmergencyRushManager.IsOnMap,
            HasNews = static () => EventEmergencyRushManager.HasPrize || EventEmergencyRushManager.Record.JoinEvent == 0,
            TimeLeft = static () => EventEmergencyRushManager.Event.SecondsLeft,
            Ended = static () => EventEmergencyRushManager.HasPrize ? "EventRacing/Result" : null,
            Badge = static () => EventEmergencyRushManager.Record.RankScoreTotal is > 0 and var place ? "#" + Words.Digits(place) : "",
            CanAutoShowPopup = EventEmergencyRushManager.CanAutoShow,
        },
        new("NeverGiveUp", Screens + "NeverGiveUp")
        {
            Icon = "offers/never-give-up",
            Colour = ButtonColour.Lilac,
            Offer = NeverGiveUpManager.Offer,
            // Nothing leads there yet.
            CanShowButton = null,
            FirstShow = null,
            CanAutoShowPopup = null,
        },
        new("SummerKickoffPack", Screens + "SummerKickoffPack")
        {
            Icon = "offers/summer",
            Colour = ButtonColour.Leaf,
            Offer = SummerKickoffPackManager.Offer,
            // It never opens by itself.
            FirstShow = null,
            CanAutoShowPopup = null,
        },
    ];

    // What shows itself in front of them, each at its own place in the chain.
    public static readonly MapFeature ThankUpdate = new("ThankUpdate", Screens + "ThankUpdate")
    {
        CanAutoShowPopup = UIThankUpdate.CanAutoShowPopup,
        OtherScreen = static () => GameSetting.ControlThanksfor == 1 ? Screens + "ThankUpdateNewHos" : null,
    };
    public static readonly MapFeature WelcomeBack = new("WelcomeBack", Screens + "WelcomeBackNew") { CanAutoShowPopup = WelcombackNew.CheckShowWelcomBack };
    public static readonly MapFeature NewAvatar = new("NewAvatar", Screens + "NewAvatar") { CanAutoShowPopup = NewAvatarController.CanAutoShowPopup };
    public static readonly MapFeature DailyBonus = new("DailyBonus", Screens + "DailyBonus") { CanAutoShowPopup = DailyBonusManager.CanAutoShowPopup };
    public static readonly MapFeature AchievementNoti = new("AchievementNoti", Screens + "AchievementNoti") { CanAutoShowPopup = static () => AchievementManager.Waiting.Count > 0 };

    public static MapFeature Get(string name) => All.First(feature => feature.Name == name);
}
