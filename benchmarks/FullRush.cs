/*
 * Begins a made-up event with a filled leaderboard and opens its popup. Event and rows are set
 * before the popup is asked for, and the board's button is clicked only when that has loaded; View
 * needs the popup's controller to exist.
 */
namespace Lumaren.Benchmarks;

/// <summary>The board of a rush with all its places.</summary>
internal static class FullRush
{
    private const int Places = 110;

    public static ScrollView View => EventEmergencyRushController.Instance!._objLeaderBoard.FindAll<ScrollView>().First();

    /// <summary>Opens it, with the player in the middle.</summary>
    public static void Open()
    {
        var now = TimeUtils.GetStableServerTime();
        EventEmergencyRushManager.Begin(new()
        {
            id = 1,
            id_event = 1,
            time_from = DateTimeUtils.ToStringFormatExact(now.AddDays(-1)),
            time_to = DateTimeUtils.ToStringFormatExact(now.AddDays(1)),
        });
        // Scores fall by 20 a place, from 2,180 down to 0. Place 55 is the player's, with 1,100;
        // the others get negative ids.
        EventEmergencyRushManager.ListItemLeaderBoardBest = [.. Enumerable.Range(1, Places).Select(static place => new DataItemLeaderBoard
        {
            user_id = place == Places / 2 ? DataLoginUtils.SyncUserId : -place,
            fullname = "Villager " + place,
            avatar_id = 1 + place % 30,
            score = 20 * (Places - place),
        })];
        UIController.Instance.InitUIEventEmergencyRush(onLoaded: static popup => ((EventEmergencyRushController)popup).btnShowLeaderBoard.Button.Click());
    }
}
