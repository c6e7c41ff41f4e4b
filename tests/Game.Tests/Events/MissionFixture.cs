using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Events;

/// <summary>A player on the map, and a mission of the week.</summary>
internal sealed class MissionFixture : IDisposable
{
    private readonly MapFixture _map;

    /// <param name="level">The level that comes next.</param>
    /// <param name="isKnown">The mission has shown itself.</param>
    /// <param name="hospital">Where he stays.</param>
    public MissionFixture(int level = 30, bool isKnown = true, int hospital = 1)
    {
        _map = new MapFixture(level, isRevealed: true, hospital: hospital);
        Game.Run(seconds: 1);
        UIController.Instance.ClearAllPopWindows();
        Begin(week: 1);
        if (isKnown)
        {
            EventWeekLyManager.AutoShowEvent();
        }
        MapFixture.Buttons.ShowFeatures();
    }

    public HeadlessGame Game => _map.Game;

    public static DataModel Player => DataManager.GetDataModel();

    public static int Coins => DataManager.Instance.GetWorldmapCoin(1);

    /// <summary>The server has named a week; nobody knows yet which gifts it will have.</summary>
    public static void Begin(int week, int mission = 7, double days = 4)
    {
        var now = TimeUtils.GetStableServerTime();
        EventWeekLyManager.Begin(new()
        {
            id = week,
            id_event = mission,
            status = 1,
            time_from = DateTimeUtils.ToStringFormatExact(now.AddDays(-3)),
            time_to = DateTimeUtils.ToStringFormatExact(now.AddDays(days)),
        });
    }

    /// <summary>A level is won in which so much was done for the mission.</summary>
    public static void Win(int cleanBeds)
    {
        GameSetting.Ward = new();
        for (var bed = 0; bed < cleanBeds; bed++)
        {
            Deeds.BedCleaned();
        }
        Deeds.LevelWon(coins: 0);
    }

    public void Dispose() => _map.Dispose();
}
