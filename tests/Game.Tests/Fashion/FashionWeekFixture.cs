using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Fashion;

/// <summary>A player on the map, in a fashion week that runs.</summary>
internal sealed class FashionWeekFixture : IDisposable
{
    private const string Exact = "yyyy/MM/dd HH:mm:ss";

    private readonly MapFixture _map;

    /// <param name="rank">The gifts that he has reached.</param>
    /// <param name="isKnown">He knows what it is about.</param>
    /// <param name="days">How long it still lasts.</param>
    /// <param name="level">The level that comes next.</param>
    public FashionWeekFixture(int rank = 0, bool isKnown = true, double days = 4, int level = 30)
    {
        _map = new MapFixture(level, isRevealed: true);
        Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        Begin(month: 2, days);
        (Week.EmeraldRank, Week.IntroFashionweek, Week.HowToPlayFashionweek) = (rank, isKnown ? 1 : 0, isKnown ? 1 : 0);
        MapFixture.Buttons.ShowFeatures();
        // Its button finds its place above the others.
        Game.Run(seconds: 0.5);
    }

    public HeadlessGame Game => _map.Game;

    public static DataModel Player => DataManager.GetDataModel();

    public static DataFashionWeek Week => Player.fashionWeek;

    /// <summary>The server has named the week of this month.</summary>
    public static void Begin(int month, double days = 4)
    {
        var now = TimeUtils.GetStableServerTime();
        DataFashionWeek.Event.Set(203000 + month, now.AddDays(-3).ToString(Exact), now.AddDays(days).ToString(Exact));
        (Week.IDFashionWeek, GameConfigManager.Instance.tableFashionWeekReward) = (month, null);
        DataFashionWeek.ShowFashinWeek = true;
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
