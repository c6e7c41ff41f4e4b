namespace Lumaren.Game;

/// <summary>The prizes of events as tables deliver them.</summary>
internal static class PrizeRows
{
    /// <summary>
    /// Keeps the rows before the first one that is empty or no prize. The event finds too few then, and stays closed rather than
    /// leave somebody without his.
    /// </summary>
    /// <param name="rows">One for each place or milestone.</param>
    /// <param name="prize">What a row gives.</param>
    public static List<T> Sound<T>(List<T> rows, Func<T, List<GameRewardItem>> prize) where T : class =>
        [.. rows.TakeWhile(row => row is not null && IsPrize(prize(row)))];

    /// <summary>It gives something that the game knows, and takes nothing away.</summary>
    public static bool IsPrize(List<GameRewardItem> gifts) =>
        gifts.Count > 0 && gifts.TrueForAll(static gift => gift.quantity > 0 && gift.type > 0 && Enum.IsDefined((REWARD_TYPE)gift.type));
}
