/*
 * Fills static fields with the tables of single features, by way of TableReader, which falls back
 * to the built-in table when a delivered one is damaged. LoadDataGame runs one batch for the menu;
 * boosts, prices, countries, user types, decorations and testers have loaders that it does not
 * call. A loader puts a new object in the field instead of changing the old one, so a reference
 * taken before a reload keeps the old rows.
 */
namespace Lumaren.Game;

// Tables that features read when they open; each is kept until it is read again.
public static partial class ConnectDB
{
    /// <summary>
    /// The collections start empty, not null, so a lookup before the first load finds no rows.
    /// </summary>
    public static Dictionary<int, LevelUnlockMiniGame> dictUnlockMiniGame = [];
    public static Dictionary<int, StarDecor> dictStarDecor = [];
    public static Dictionary<int, BoostItemData> dictBooster = [];
    public static Dictionary<int, ItemDecorCfg> dictDecorate = [];
    public static Dictionary<int, SpecialGift> dictSpecialGift = [];
    public static Dictionary<string, float> dictPriceIAP = [];
    public static List<string> lstCountry = [];
    public static List<string> lstCountryT1 = [];
    public static TableTypeUser tblType = new();
    public static ItemThankUpdate ThanksUpdate = new();

    /// <summary>The hospital whose decorations are loaded.</summary>
    public static int currentHos;

    /// <summary>What the menu reads before the game begins.</summary>
    public static void LoadDataGame()
    {
        LoadThanksUpdate();
        LoadConfigStarDecor();
        LoadLevelUnlockMiniGame();
        LoadTutorial();
        // One filled dictionary is enough to skip the read; it happens only while all four are
        // empty, so a second visit to the menu keeps what is there.
        if (dictFashionHair.Count == 0 && dictFashionBody.Count == 0 && dictFashionShoer.Count == 0 && dictFashionAccessory.Count == 0)
        {
            LoadDataFashion();
        }
        if (_LoadClan.Count == 0)
        {
            LoadInfoClan();
        }
        LoadConfigAdsUpgrade();
        LoadConfigSpecialGift();
    }

    public static void LoadThanksUpdate() => ThanksUpdate = TableReader.Read<ItemThankUpdate>("ThanksForUpdate");

    public static void LoadTutorial() => TutorialManage.TutorialMap = TableReader.Read<List<DataTutorialMap>>("TutorialsMap");

    public static void LoadBoostData() => dictBooster = TableReader.Read<Dictionary<int, BoostItemData>>("BoostConfig");

    /// <summary>
    /// A delivered table must have every key of the built-in one and may have more. If the built-in
    /// keys are 1, 2 and 3, then 1 to 4 passes, but 1 and 3 does not, and the built-in table is
    /// taken whole, without merging.
    /// </summary>
    public static void LoadConfigStarDecor() =>
        dictStarDecor = TableReader.Read<Dictionary<int, StarDecor>>("StarDeco", static (rows, builtIn) => builtIn.Keys.All(rows.ContainsKey));

    public static void LoadLevelUnlockMiniGame() =>
        dictUnlockMiniGame = TableReader.Read<Dictionary<int, LevelUnlockMiniGame>>("LevelShowMiniGame");

    public static void LoadConfigSpecialGift() => dictSpecialGift = TableReader.Read<Dictionary<int, SpecialGift>>("SpecialGift");

    public static void LoadIAPPrice() => dictPriceIAP = TableReader.Read<Dictionary<string, float>>("IAPPrice");

    public static void LoadCountry() => lstCountry = TableReader.Read<List<string>>("Country");

    public static void LoadCountryT1() => lstCountryT1 = TableReader.Read<List<string>>("CountryT1");

    public static void LoadConfigTypeUser() => tblType = TableReader.Read<TableTypeUser>("ConfigTypeUser");

    /// <summary>The decorations of the present hospital, read once until another is opened.</summary>
    public static void LoadDataDecorate()
    {
        var hospital = GameSetting.IDHospital;
        // Only the last hospital is remembered: opening 1, 1, 2, 1 reads three times.
        if (hospital == currentHos)
        {
            return;
        }
        currentHos = hospital;
        dictDecorate = TableReader.Read<Dictionary<int, ItemDecorCfg>>("Decorate_Hos" + hospital);
        var store = DataManager.Instance.GetDataHospital(hospital);
        // Only 0 is raised to 1, so a store that already has another value keeps it. The early
        // return above means this is checked only when the hospital changes.
        if (store.OpenMap == 0)
        {
            DataSyncUtils.ByItself(() => store.OpenMap = 1);
        }
    }

    /// <summary>Tells whether this device belongs to a tester.</summary>
    public static void LoadInfoTestButton(string deviceId)
    {
        var testers = TableReader.Read<Dictionary<string, TableTestButton>>("TestButton");
        if (testers.TryGetValue(deviceId, out var tester))
        {
            // The state is the row's own number, so a listed device may have 0 as well; isUserTest
            // marks that it is listed.
            GameSetting.StateTestButton = tester.State;
            GameSetting.isUserTest = true;
        }
        else
        {
            GameSetting.StateTestButton = 0;
        }
    }
}
