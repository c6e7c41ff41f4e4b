/*
 * Compares configuration tables with each other, so that a changed number which puts buyers at a
 * disadvantage or makes levels easier for them fails here. The game is started first because the
 * managers and tables are read from it.
 */
namespace Lumaren.Game.Tests.Shop;

/// <summary>Buying takes nothing away, and makes no level easier or harder.</summary>
public sealed class FairnessTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    private static GameConfigManager Tables => GameConfigManager.Instance;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Buyers_have_the_goals_of_all_who_keep_winning(int hospital) =>
        Assert.All(TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital).Values, static row =>
            Assert.Equal((row.Type1_Goal1, row.Type1_Goal2, row.Type1_Goal3), (row.Type2_Goal1, row.Type2_Goal2, row.Type2_Goal3)));

    [Fact]
    public void Buyers_watch_as_many_ads_and_lose_as_often_as_everybody()
    {
        // Compared as JSON, so a difference in any written value counts, without naming the fields
        // here.
        Assert.Equal(Json.Write(Tables.tableConfigDB.Database1), Json.Write(Tables.tableConfigDB.Database2));
        Assert.Equal(DailyRewardManager.data.Num, Tables.tableGameConfig.LimitAdsMap);
    }

    /// <summary>
    /// The price must be at least 1 and no more than the shop's value of the Rank1 gems.
    /// </summary>
    [Fact]
    public void Nothing_in_the_piggy_bank_would_be_cheaper_in_the_shop() =>
        Assert.InRange(PiggyBankManager.data.Price, 1, ProductValue.OfContents([GameRewardItem.CreateNew(REWARD_TYPE.GEM, PiggyBankManager.data.Rank1)]));
}
