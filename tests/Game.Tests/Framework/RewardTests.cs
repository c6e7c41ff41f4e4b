/*
 * Checks where rewards end up when they are given, and how lists of them are put together. Give
 * sends one reward through GameUtils.SaveGameRewardType, and the tests then read the player's
 * data, the world maps or HeartController. List builds GameRewardItem rows for the merging test
 * from type, quantity and map.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class RewardTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_kind_of_reward_reaches_its_store()
    {
        var player = DataManager.GetDataModel();
        var map = DataManager.Instance.GetDataWorldmap(1);
        var cards = map.TotalCard;
        // Robots, chances and cards are compared with what was there before, so a new player may
        // start with some. Coins, gems and keys are compared with plain numbers and have to start
        // at 0.
        var (robots, chances) = (player.currency.GetBoost(BOOST_TYPE.RobotService), player.currency.GetBoost(BOOST_TYPE.NSC));
        Give(REWARD_TYPE.COIN, 30);
        Give(REWARD_TYPE.GEM, 4);
        Give(REWARD_TYPE.ROBOTSERVICE, 2);
        Give(REWARD_TYPE.NSC, 1);
        Give(REWARD_TYPE.SKIP_LEVEL, 2);
        Give(REWARD_TYPE.SKIP_LEVEL, 1);
        Give(REWARD_TYPE.DECO, 3);
        Give(REWARD_TYPE.KEY, 5);
        Give(REWARD_TYPE.DOLA, 6);
        // For an avatar the quantity is its number, and giving it twice leaves it in the list
        // twice.
        Give(REWARD_TYPE.AVATAR, 12);
        Give(REWARD_TYPE.AVATAR, 12);
        Give(REWARD_TYPE.NO_ADS, 1);
        Give(REWARD_TYPE.POINT_SSP, 40);
        Give(REWARD_TYPE.SMILE, 9);
        // Neither the smiles nor the type given as a bare 30 are looked up below; they only have
        // to go through without an exception.
        Give((REWARD_TYPE)30, 9);

        Assert.Equal(30, map.CurrentCoin);
        Assert.Equal(4, player.currency.CurrentGem);
        Assert.Equal(robots + 2, player.currency.GetBoost(BOOST_TYPE.RobotService));
        Assert.Equal(chances + 1, player.currency.GetBoost(BOOST_TYPE.NSC));
        // Rewards of 2 and then 1 leave 1 here, not their sum of 3.
        Assert.Equal(1, player.iap.GetInt("RewardSkip"));
        Assert.Equal(cards + 3, map.TotalCard);
        Assert.Equal(5, map.TotalKeys);
        Assert.Equal(6, player.currency.CurrentUSD);
        Assert.Equal([12, 12], GameUtils.GetListUnlockedAvatar());
        Assert.Equal(1, player.iap.GetInt("No_ads"));
        Assert.Equal(40, player.seasonPass.GetSSPData(0).Score);
    }

    [Fact]
    public void Coins_go_to_the_world_map_that_the_reward_names()
    {
        var reward = GameRewardItem.CreateNew(REWARD_TYPE.COIN, 8);
        reward.map_id = 3;
        // The null entry is passed over, and the -2 coins take nothing away: map 1 stays at 0 and
        // map 3 gets its 8.
        GameUtils.SaveListGameRewardItem([reward, null, GameRewardItem.CreateNew(REWARD_TYPE.COIN, -2)], "", TYPE_ECONOMY.EARN, "", false);
        Assert.Equal(8, DataManager.Instance.GetWorldmapCoin(3));
        Assert.Equal(0, DataManager.Instance.GetWorldmapCoin(1));
        Assert.Equal(3, reward.Clone().map_id);
    }

    [Fact]
    public void Time_without_losing_lives_that_was_won_unseen_adds_up_until_it_is_shown()
    {
        Give(REWARD_TYPE.INFINITY_HEART, 3600);
        Give(REWARD_TYPE.INFINITY_HEART, 600);
        // 3600 and 600 seconds wait together as 4200, and the time has not begun to run.
        Assert.Equal(4200, HeartController.TimeSecondsInfinityBackup);
        Assert.False(HeartController.CheckHasTimeInfinity());
    }

    [Fact]
    public void Lists_merge_what_can_be_counted_and_keep_apart_what_has_a_name()
    {
        var first = List((REWARD_TYPE.COIN, 10, 0), (REWARD_TYPE.GEM, 2, 0), (REWARD_TYPE.AVATAR, 3, 0), (REWARD_TYPE.COIN, 7, 2));
        var second = List((REWARD_TYPE.GEM, 3, 0), (REWARD_TYPE.COIN, 5, 1), (REWARD_TYPE.AVATAR, 4, 0), (REWARD_TYPE.HEART, 1, 0));
        var all = GameRewards.TotalGameReward(first, second);
        // Coins of maps 0 and 1 count as the same, so 10 and 5 become 15, while the 7 of map 2
        // stay apart. Avatars 3 and 4 are never added up. Entries keep the order in which they
        // first appear.
        Assert.Equal(
            [(1, 15, 0), (2, 5, 0), (31, 3, 0), (1, 7, 2), (31, 4, 0), (3, 1, 0)],
            all.Select(item => (item.type, item.quantity, item.map_id)));
    }

    [Fact]
    public void Boosts_are_drawn_from_three_kinds()
    {
        var drawn = GameUtils.RandomBoost(50);
        // Draws of the same kind are joined: fifty boosts come back as three entries whose
        // quantities add up to 50.
        Assert.Equal(50, drawn.Sum(item => item.quantity));
        Assert.Equal([5, 6, 7], drawn.Select(item => item.type).Order());
        Assert.Empty(GameUtils.RandomBoost(0));
    }

    private static void Give(REWARD_TYPE type, int quantity) =>
        GameUtils.SaveGameRewardType(type, quantity, "test", TYPE_ECONOMY.EARN, "", false);

    private static List<GameRewardItem> List(params (REWARD_TYPE Type, int Quantity, int Map)[] items) =>
        [.. items.Select(item => new GameRewardItem { type = (int)item.Type, quantity = item.Quantity, map_id = item.Map })];
}
