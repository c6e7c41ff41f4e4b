namespace Lumaren.Game;

/// <summary>The collection of things to wear that were bought with gems. For so many of them there is a gift; three gifts make a rank.</summary>
public static class FashionCollection
{
    public const int Ranks = 5;
    public const int GiftsInRank = 3;

    /// <summary>Later gifts are for collections to come.</summary>
    private const int LastGift = 11;

    /// <summary>A star that has begun to fill up can be seen.</summary>
    private const float LeastSeen = 0.3f;

    private static readonly string[] s_badges = ["wardrobe/rank-1", "wardrobe/rank-2", "wardrobe/rank-3", "wardrobe/rank-4", "wardrobe/rank-5"];

    private static DataFashion Store => DataManager.GetDataModel().fashion;

    /// <summary>The player has enough for the next gift.</summary>
    public static bool CanClaim => IsGiven(Store.receivingGifts) && Store.countItemCollect >= PieceOf(Store.receivingGifts);

    /// <summary>Whether a gift can ever be taken.</summary>
    public static bool IsGiven(int gift) => gift <= LastGift;

    /// <summary>How far the next star is filled, from 0 to 1.</summary>
    private static float Share
    {
        get
        {
            var gift = Store.receivingGifts;
            var (from, done) = gift == 1 ? (0, Store.countItemCollect) : (PieceOf(gift - 1), Store.countItemCollect - PieceOf(gift - 1) - 1);
            var share = done / (float)Math.Max(1, PieceOf(gift) - from);
            return share is > 0 and < LeastSeen ? LeastSeen : Math.Clamp(share, 0, 1);
        }
    }

    public static Picture BadgeOf(int rank) => Pictures.Get(s_badges[Math.Clamp(rank, 1, Ranks) - 1]);

    /// <summary>The first of a rank's gifts.</summary>
    public static int FirstGift(int rank) => (rank - 1) * GiftsInRank + 1;

    /// <summary>How many things a gift needs; without a row it is never reached.</summary>
    public static int PieceOf(int gift) => ConnectDB.DataRewardFashion.GetValueOrDefault(gift)?.Piece ?? int.MaxValue;

    public static List<GameRewardItem> RewardsOf(int gift) => ConnectDB.DataRewardFashion.GetValueOrDefault(gift)?.Rewards ?? [];

    /// <summary>How far the three stars of a rank are filled: those of claimed gifts are, and the next one follows the collection.</summary>
    public static float[] StarsOf(int firstGift) =>
        [.. Enumerable.Range(firstGift, GiftsInRank).Select(static gift => gift < Store.receivingGifts ? 1 : gift == Store.receivingGifts ? Share : 0)];
}
