namespace Lumaren.Game.Tests.Map;

/// <summary>A game whose player stands before the map.</summary>
internal sealed class MapFixture : IDisposable
{
    /// <summary>Long enough for a curtain to open and for the map to show what is new.</summary>
    public const double Curtain = 4;

    /// <param name="level">The level that comes next.</param>
    /// <param name="progress">What the player has reached before.</param>
    /// <param name="hasWon">He comes back from the level before.</param>
    /// <param name="isRevealed">He has seen the second hospital, or all up to where he stayed.</param>
    /// <param name="hospital">Where he stayed.</param>
    /// <param name="stars">What he can spend on decorations. Without it he has none and knows what there is, so that the map is quiet.</param>
    /// <param name="lesson">The only lesson that there is.</param>
    /// <param name="hasOffers">The shop has offers, which open by themselves.</param>
    /// <param name="announced">A hospital of newer tables, which this version of the game does not have.</param>
    /// <param name="hasGifts">Today's gifts have yet to be taken, and call.</param>
    public MapFixture(int level = 1, PreferenceStore? progress = null, bool hasWon = false, bool isRevealed = false, int hospital = 1, int? stars = null, DataTutorialMap? lesson = null, bool hasOffers = false, bool hasGifts = false, HospitalItemData? announced = null)
    {
        Game = HeadlessGame.Start(progress: progress);
        if (announced is not null)
        {
            var hospitals = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap];
            hospitals.Insert(hospitals.Count - 1, announced);
        }
        Progress.Level = Math.Max(Progress.Level, level);
        GameSetting.isGameWin = hasWon;
        if (isRevealed)
        {
            GameSetting.IDHospital = hospital;
            Progress.HospitalUnlocked = Math.Max(2, hospital);
            for (var seen = 2; seen <= Progress.HospitalUnlocked; seen++)
            {
                DataManager.Instance.GetDataHospital(seen).HospitalGift = 1;
            }
        }
        if (!hasOffers)
        {
            var all = GameConfigManager.Instance.tableStore;
            GameConfigManager.Instance.tableStore = new() { Pack = all.Pack, Gem = all.Gem, Coin = all.Coin, Heart = all.Heart, FreeGem = all.FreeGem, PackCoin = all.PackCoin };
        }
        if (!hasGifts)
        {
            DailyBonusManager.SaveDailyBonusState();
            DailyRewardManager.MarkShown();
            DataManager.GetDataModel().common.SetInt("FS_Piggy", 1);
        }
        GameSetting.GetCurrentSceneMap();
        ConnectDB.LoadDataDecorate();
        Progress.TotalCard = stars ?? 0;
        if (stars is null)
        {
            ConnectDB.dictDecorate.Keys.ToList().ForEach(DecorateManager.MarkShown);
            RateController.Time = "OK";
        }
        TutorialManage.TutorialMap = lesson is null ? TutorialManage.TutorialMap : [lesson];
        Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        Game.Run(seconds: 0.3);
    }

    public HeadlessGame Game { get; }

    public static DataWorldmap Progress => DataManager.Instance.GetDataWorldmap(1);

    public static MapButtonController Buttons => MapButtonController.Instance!;

    public static bool IsOpen(string screen) => UIController.Instance.IsActivePopup("Prefabs/UI/" + screen);

    public void Dispose() => Game.Dispose();
}
