using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.SeasonPass;

/// <summary>A player on the map, with a season that runs.</summary>
internal sealed class SeasonFixture : IDisposable
{
    private const string Exact = "yyyy/MM/dd HH:mm:ss";

    private readonly MapFixture _map;

    /// <param name="month">Whose season it is.</param>
    /// <param name="step">Where the player stands, counted from 0.</param>
    /// <param name="days">How long it still lasts.</param>
    public SeasonFixture(int month = 2, int step = 0, double days = 20)
    {
        _map = new MapFixture(level: 30, isRevealed: true, hasOffers: true);
        Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        ConnectDB.LoadTutorial();
        Begin(month, days);
        Player.seasonPass.SaveSSPState(new() { ID = SeasonPassManager.ID, Level = step, ShowIntro = 1 });
        TutorialManage.SetTutorial(SeasonPassManager.Lesson, 1);
        MapFixture.Buttons.ShowFeatures();
    }

    public HeadlessGame Game => _map.Game;

    public static DataModel Player => DataManager.GetDataModel();

    public static ModelSSPData Progress => SeasonPassManager.Progress;

    /// <summary>The server has named the season of this month.</summary>
    public static void Begin(int month, double days = 20)
    {
        var now = TimeUtils.GetStableServerTime();
        Player.iap.SetInt("IDBundle", month);
        SeasonPassManager.Event.Set(203000 + month, now.AddDays(-5).ToString(Exact), now.AddDays(days).ToString(Exact));
        (GameConfigManager.Instance.tableSSPReward, GameConfigManager.Instance.tableSeasonpassIAP) = (null, null);
        SeasonPassManager.ShowSeasonPass = true;
    }

    /// <summary>Opens the market, and puts so much into the purse.</summary>
    public static void Fill(int money)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        Player.common.SetInt("PlayMoney", money);
    }

    /// <summary>Taps one after the other, and lets each have its effect.</summary>
    public void Tap(params ReadOnlySpan<string> buttons)
    {
        foreach (var button in buttons)
        {
            Game.Tap(button);
            Game.Run(seconds: 1.5);
        }
    }

    public void Dispose() => _map.Dispose();
}
