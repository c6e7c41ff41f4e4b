/*
 * Knows which type the JSON of each content table is read into, and reads tables more strictly
 * than the serializer does by default. Read turns the table name into a kind by putting # for a
 * number at its end, looks the kind up in s_types and deserializes the file with s_strict.
 * TableTests uses it to go through the whole folder and to fetch single tables for closer checks.
 * A new table needs an entry here first, unless it differs from a known one only in its closing
 * number.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Lumaren.Game.Tests.Framework;

/// <summary>What each table of content/tables holds; # stands for a number at the end of its name.</summary>
internal static partial class TableTypes
{
    /// <summary>
    /// The serializer skips public fields unless IncludeFields is set, and their columns would then
    /// count as unmapped. Disallow makes a column without a matching member throw a JsonException
    /// instead of being dropped. Names are matched with their case, so a column that differs only
    /// in case is refused too. A column that is absent does not throw: the member keeps its
    /// default, so gaps have to be found by the checks in TableTests.
    /// </summary>
    private static readonly JsonSerializerOptions s_strict = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>
    /// Keys are compared with their case and must have the form that Read produces. A name with and
    /// without a number needs two entries, as Country and CountryT# or Patient_ID and Patient_#
    /// show. Entering a key twice raises no error, because the indexer lets the later entry replace
    /// the earlier one. The type must also fit the cast in TableTests.Read, so a change here can
    /// break a test that reads the table by name.
    /// </summary>
    private static readonly Dictionary<string, Type> s_types = new()
    {
        ["Achievement"] = Rows<AchievementItemData>(),
        ["AdsInterRemote"] = Lists<AdsInterRemote>(),
        ["AdsRandom"] = typeof(List<RewardAdsMap>),
        ["AdsUpgradeRemote"] = Lists<AdsRewardUpgrade>(),
        ["Audio"] = typeof(Dictionary<string, List<string>>),
        ["Avatar"] = typeof(TableAvatar),
        ["BoostConfig"] = Rows<BoostItemData>(),
        ["CareTools"] = typeof(Dictionary<string, CareTool>),
        ["ConfigAdsReward"] = typeof(TableConfigAdsReward),
        ["ConfigBoxReward"] = typeof(TableConfigBoxReward),
        ["ConfigGDPR"] = typeof(Dictionary<string, int>),
        ["ConfigTypeDB"] = typeof(TableConfigTypeDB),
        ["ConfigTypeUser"] = typeof(TableTypeUser),
        ["Countries"] = typeof(Dictionary<string, string>),
        ["Country"] = typeof(List<string>),
        ["CountryT#"] = typeof(List<string>),
        ["Currencies"] = typeof(Dictionary<string, string>),
        ["CusOrder_#"] = Rows<TableCusOrder>(),
        ["CusOrderEndLess_#"] = Rows<TableCusOrder>(),
        ["DailyBonus"] = Rows<DailyBonusItemData>(),
        ["DailyRewardAds"] = Rows<ItemRewardAds>(),
        ["Decorate_Hos#"] = Rows<ItemDecorCfg>(),
        ["DontGiveUp"] = typeof(TableDontGiveUp),
        ["EndlessMode_AdsInter"] = Rows<AdsInterEndLessMode>(),
        ["EmojiConfig"] = Lists<ItemCategory>(),
        ["Event_EmergencyRush"] = Rows<TableinfoEvenyEndlessLevel>(),
        ["Event_Happines_config"] = Rows<HappinessConfigData>(),
        ["Event_Happines_Task"] = typeof(TableHappinessTask),
        ["Event_Racing_Goal"] = Rows<EventRacingGoalData>(),
        ["Event_Racing_Reward"] = typeof(TableEventRacingReward),
        ["Event_Weekly_#"] = Rows<ItemWeekLyData>(),
        ["EventEmergencyRush"] = typeof(TableEventEmergencyRushReward),
        ["EventEndLessTreasure"] = Lists<ItemEndlessData>(),
        ["Fashion"] = Rows<TableClan>(),
        ["FashionAccessory"] = Rows<TableFashion>(),
        ["FashionBody"] = Rows<TableFashion>(),
        ["FashionConfigReward"] = Rows<FashionConfigRewardData>(),
        ["FashionDownload"] = typeof(FashionData),
        ["FashionHair"] = Rows<TableFashion>(),
        ["FashionName"] = Rows<TableFashionsName>(),
        ["FashionReward"] = Rows<TableRewardFashion>(),
        ["FashionShoer"] = Rows<TableFashion>(),
        ["FashionsIAP"] = Rows<TableFashionsIAP>(),
        ["FashionWeek"] = Rows<FashionWeek>(),
        ["FashionWeekReward#"] = Rows<FashionWeekData>(),
        ["FreeRewardRate"] = typeof(TableRewardRate),
        ["Game_config"] = typeof(TableGameConfig),
        ["GamePlay_#"] = Rows<TableGameplay>(),
        ["GamePlayEndLess_#"] = Rows<TableGameplay>(),
        ["HelpBook"] = typeof(List<HelpEntry>),
        ["Holiday_Offer"] = Rows<OfferHolidayItemData>(),
        ["Hospital"] = Lists<HospitalItemData>(),
        ["hospital_config"] = typeof(Dictionary<string, JsonElement>),
        ["IAP_Offer_ABtest"] = Rows<TableGreatDealsItem>(),
        ["IAP_PickOneOffer"] = Rows<ItemPickOneOffer>(),
        ["IAP_SSP#"] = typeof(TableSeasonPassIAP),
        ["IAP_Treasure"] = Rows<ItemIAPEndless>(),
        ["IAP_Type_#"] = typeof(TableStore),
        ["IAPFashionWeek_Type#"] = Rows<ItemDataFashionWeek>(),
        ["IAPFashionWeekEmerald"] = Rows<ItemDataFashionWeekEmerald>(),
        ["IAPPrice"] = typeof(Dictionary<string, float>),
        ["Language"] = Rows<LanguageItemData>(),
        ["LevelShowMiniGame"] = Rows<LevelUnlockMiniGame>(),
        ["LevelUnlock_Feature"] = typeof(TableLevelUnlockFeature),
        ["LevelUnlock_Hosp#"] = Lists<TableLevelUnlock>(),
        ["Mail"] = Rows<Server.Mails.Occasion>(),
        ["Memory"] = Rows<MemoryItemData>(),
        ["MiniGame"] = Rows<ItemMiniGameData>(),
        ["Minigame_PullPin"] = Rows<ItemGamePullPin>(),
        ["MinigameEndless"] = Rows<TableinfoMiniGameEndless>(),
        ["MinigameEndlessItem"] = Rows<ItemGameEndLess>(),
        ["MiniGameDraw"] = Rows<ItemGameDraw>(),
        ["MiniGameRun"] = Rows<ItemMiniGameRun>(),
        ["Patient_#"] = Rows<PatientItemData>(),
        ["Patient_ID"] = Rows<IDPatientData>(),
        ["Patient_Unlock"] = Rows<UnlockPatientData>(),
        ["PiggyBank"] = Rows<PiggyBankData>(),
        ["Reward_Difficult_Level"] = Rows<ItemRewardLevel>(),
        ["Reward_DontGiveUp"] = Rows<ItemRewardDontGiveUp>(),
        ["RewardConfig"] = typeof(TableRewardConfig),
        ["RewardDailyAdsRandom"] = typeof(List<RewardRandom>),
        ["SeasonPass"] = Rows<SeasonPassData>(),
        ["SeasonPass_dailyQuest"] = typeof(TableSeasonPassQuest),
        ["SeasonPass_rewardT#"] = Rows<SSPRewardData>(),
        ["Social_config"] = typeof(TableSocial),
        ["SpecialGift"] = Rows<SpecialGift>(),
        ["StarDeco"] = Rows<StarDecor>(),
        ["table_upgrade_#"] = typeof(UpgradeData),
        ["TestButton"] = typeof(Dictionary<string, TableTestButton>),
        ["ThanksForUpdate"] = typeof(ItemThankUpdate),
        ["TimeCus_#"] = Rows<TableinfoCus>(),
        ["TimeCusEndLess_#"] = Rows<TableinfoCus>(),
        ["Tutorials#"] = typeof(List<DataTutorialGamePlay>),
        ["TutorialsMap"] = typeof(List<DataTutorialMap>),
        ["TypeUser"] = Rows<StoreItemType>(),
        ["UnlockDoctor"] = Lists<TableinfoDoctor>(),
        ["Village_Levels"] = Rows<Server.Events.MeasuredLevel>(),
        ["Village_Rushes"] = Rows<Server.Events.MeasuredRush>(),
        ["Village_Teams"] = Rows<Server.Village.VillageTeam>(),
        ["Villagers"] = Rows<Server.Village.Villager>(),
        ["WelcomeBack"] = typeof(TableRewardWCB),
        ["WelcomeBack_GoalTask"] = typeof(TableItemGoalTaskWCB),
        ["WelcomeBack_Task"] = Rows<ItemWCBTask>(),
        ["Word_filter"] = typeof(Dictionary<string, List<string>>),
    };

    /// <summary>Reads a table as the game does, but takes no column that its rows do not have.</summary>
    public static object Read(string table)
    {
        // CusOrder_12 becomes CusOrder_# and LevelUnlock_Hosp3 becomes LevelUnlock_Hosp#, while
        // Audio stays as it is. One entry thus serves the tables of all hospitals.
        var kind = Number().Replace(table, "#");
        // Thrown as a JsonException because the test that walks through the folder catches that
        // type: an unknown table becomes one fault among others and the walk goes on.
        var type = s_types.GetValueOrDefault(kind) ?? throw new JsonException($"a table that the tests don't know: enter what \"{kind}\" holds in TableTypes.cs");
        // The file is opened by its full name, not by its kind. A file that holds just the JSON
        // word null gives null in spite of the return type, and CheckRewards accepts that.
        return JsonSerializer.Deserialize(ContentStore.Shared.Read($"tables/{table}.json"), type, s_strict)!;
    }

    /// <summary>
    /// A table of single rows, written as a JSON object whose keys are whole numbers in quotes:
    /// {"7": {...}} is found under 7. The numbers need not be consecutive, so callers look a row up
    /// by key and not by position.
    /// </summary>
    private static Type Rows<T>() => typeof(Dictionary<int, T>);

    /// <summary>
    /// As Rows, but with a list under each number. The number may stand for a hospital, as in
    /// UnlockDoctor, or the caller may take a fixed one, as with key 1 of LevelUnlock_Hosp#.
    /// </summary>
    private static Type Lists<T>() => typeof(Dictionary<int, List<T>>);

    /// <summary>
    /// The anchor limits the match to digits at the very end, so a number inside a name stays part
    /// of the kind. The body is generated at build time, which is why the class is partial.
    /// </summary>
    [GeneratedRegex(@"\d+$")]
    private static partial Regex Number();
}
