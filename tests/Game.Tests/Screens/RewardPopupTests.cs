/*
 * Follows rewards from their popup to the counters. The constructor listens to the data events and
 * Show adds the closing callback, so _heard holds both in the order in which they came. That order
 * is the point of the tests: counters change when the icons land, and "hidden" comes after them.
 * Show gives 5 of each reward and may be called while its popup is open.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class RewardPopupTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly List<string> _heard = [];

    public RewardPopupTests()
    {
        DataManagerEvent.onCoinChange += () => _heard.Add("coins");
        DataManagerEvent.onGemChange += () => _heard.Add("gems");
        DataManagerEvent.onBoostChange += () => _heard.Add("boosts");
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Counters_follow_when_the_icons_land_and_the_popup_closes_once()
    {
        Show(REWARD_TYPE.COIN, REWARD_TYPE.GEM, REWARD_TYPE.ROCKET);
        _game.Run(0.2);
        Assert.False(Popup().btnClaim.Active);
        _game.Run(1.5);
        // A tap on the backdrop does not claim: nothing has been heard a second after the real
        // button either, so the icons are still on their way.
        _game.TapAt(new(5, 5));
        Assert.Empty(_heard);
        _game.Tap("Common/Claim");
        _game.Run(1);
        Assert.Empty(_heard);
        _game.Run(5);
        // Sorted, because the order in which the three kinds land is left open. The next line then
        // pins "hidden" to the end.
        Assert.Equal(["boosts", "coins", "gems", "hidden"], _heard.Order());
        Assert.Equal("hidden", _heard[^1]);
        Assert.Null(BoxRewardNomal.Instance);
    }

    [Fact]
    public void Rewards_that_come_while_others_are_shown_take_their_place()
    {
        Show(REWARD_TYPE.COIN, REWARD_TYPE.GEM);
        _game.Run(0.5);
        Show(REWARD_TYPE.ROCKET);
        // The second call settles the first rewards at once, without waiting for their icons, but
        // their "hidden" is still owed.
        Assert.Equal(["coins", "gems"], _heard);
        _game.Run(1.5);
        Assert.Single(Popup().rootReward.Children);
        _game.Press(Key.Back);
        _game.Run(5);
        // Both have waited for the popup to close.
        Assert.Equal(["coins", "gems", "boosts", "hidden", "hidden"], _heard);
    }

    [Fact]
    public void Without_a_box_rewards_fly_to_their_places_out_of_the_light()
    {
        UIController.Instance.ShowRewards([GameRewardItem.CreateNew(REWARD_TYPE.COIN, 5), GameRewardItem.CreateNew(REWARD_TYPE.GEM, 5)]);
        _game.Run(0.05);
        // Only the sideways distance from the box counts, to either side. Distances searches anew
        // at each call, so the second check sees where the icons have moved.
        Assert.All(Distances(), static way => Assert.InRange(way, 0, 0.3f));
        _game.Run(1);
        Assert.All(Distances(), static way => Assert.InRange(way, 0.7f, 2));

        static IEnumerable<float> Distances() => IAPRewardController.Instance!.rootReward.FindAll<RewardEffectItemController>()
            .Select(static reward => Math.Abs(reward.Object.Children.OfType<Tile>().Single().Icon.Position.X - IAPRewardController.Instance.rewardBox.Position.X));
    }

    [Fact]
    public void Without_rewards_a_popup_closes_at_once()
    {
        Show();
        UIController.Instance.InitUIIAPReward(static popup => popup.SetReward([], isShowTxt: false), () => _heard.Add("hidden"));
        // Both popups close inside the opening call, as no time has run, and still report it.
        Assert.Equal(["hidden", "hidden"], _heard);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    private static BoxRewardNomal Popup() => BoxRewardNomal.Instance!;

    private void Show(params REWARD_TYPE[] rewards) => UIController.Instance.InitUIRewardNormal(
        popup => popup.SetReward([.. rewards.Select(static type => GameRewardItem.CreateNew(type, 5))], ""),
        () => _heard.Add("hidden"));
}
