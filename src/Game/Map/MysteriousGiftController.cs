namespace Lumaren.Game;

/// <summary>The mysterious gift of the map.</summary>
public static class MysteriousGiftController
{
    /// <summary>With a new day the gifts for runs of wins and losses can be had again.</summary>
    public static void ResetData()
    {
        var common = DataManager.GetDataModel().common;
        foreach (var counter in (ReadOnlySpan<string>)
        [
            "mysterious_win_count", "mysterious_lose_count", "mysterious_showbubble_lose_count", "mysterious_showbubble_win_count",
            "mysterious_showbubble_opengame_count",
        ])
        {
            common.SetInt(counter, 0);
        }
    }
}
