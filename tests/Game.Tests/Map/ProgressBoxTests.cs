/*
 * Checks the boxes that stars, keys and smiles fill on the top bar of the map, and the gifts in
 * them. The tests set a total in the player's data, call the bar, and tap until the box has been
 * dealt with. The checks for stars and keys take a callback that lets the next step go on; _steps
 * counts these calls, so a step that is lost or comes twice shows up.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class ProgressBoxTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private int _steps;

    /// <summary>
    /// Field initializers run before the constructor, so the game is already there when the bar is
    /// shown.
    /// </summary>
    public ProgressBoxTests() => TopbarManager.Instance.ShowTopbarMap();

    public void Dispose() => _game.Dispose();

    private static TopbarMapController Bar => TopbarMapController.Instance!;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    [Fact]
    public void Every_star_that_is_reached_brings_its_gift_once()
    {
        var row = ConnectDB.dictStarDecor[GameSetting.IDHospital];
        (row.Star1, row.Star2, row.Star3) = (4, 6, 10);
        (row.ListIDReward_1, row.Reward_1) = ([(int)REWARD_TYPE.GEM], [5]);
        (row.ListIDReward_2, row.Reward_2) = ([(int)REWARD_TYPE.ROCKET], [2]);
        var store = DataManager.Instance.GetDataHospital(GameSetting.IDHospital);
        var (gems, shoes) = (Purse.CurrentGem, Purse.GetBoost(BOOST_TYPE.Rocket));

        store.TotalStars = 1;
        // One star of the 4 for the first gift is a quarter.
        Assert.Equal([0.25f, 0, 0], Fills());
        store.TotalStars = 12;
        // The 12 stars reach two gifts at one go. Two calls are made before any tap, and both
        // gifts must be paid and both callbacks run.
        Bar.CheckShowRewardStars(() => _steps++);
        Bar.CheckShowRewardStars(() => _steps++);
        TapUntil(() => _steps == 2);
        Assert.Equal((gems + 5, shoes + 2), (Purse.CurrentGem, Purse.GetBoost(BOOST_TYPE.Rocket)));
        Assert.Equal([1, 1, 0.25f], Fills());

        // No gift is due any more, so the callback runs within the call and the gems stay as they
        // are.
        Bar.CheckShowRewardStars(() => _steps++);
        Assert.Equal((3, gems + 5), (_steps, Purse.CurrentGem));
    }

    [Theory]
    [InlineData(1, "Decorate/Point_topbar")]
    [InlineData(1000, "Completed")]
    public void Stars_tell_what_is_missing_or_that_nothing_is(int stars, string term)
    {
        DataManager.Instance.GetDataHospital(GameSetting.IDHospital).TotalStars = stars;
        Bar.UpdateStars();
        _game.Run(1);
        _game.Tap("Stars");
        // Compares the key of the text, not its wording, so the language does not matter.
        Assert.Contains(term, Bar.boxRewardStars.Find("Bubble")!.FindAll<Label>().Select(static label => label.Term));
    }

    [Fact]
    public void Keys_open_their_box_or_let_the_next_step_go_on()
    {
        Map.TotalKeys = BoxGoals.Keys - 1;
        // One key short: nothing opens, and the callback runs at once.
        Bar.CheckShowRewardKey(() => _steps++);
        Assert.Equal(1, _steps);

        Map.TotalKeys = BoxGoals.Keys + 2;
        UIController.Instance.InitRewardBoxDecor([], [], isRewardLevel: true);
        // Another reward box is already open. The overlay blocks the screen at first, but the step
        // goes on within a second and leaves the keys for later.
        Bar.CheckShowRewardKey(() => _steps++);
        Assert.True(UIController.Instance.imgOverlay.Active);
        _game.Run(1);
        Assert.Equal((2, false), (_steps, UIController.Instance.imgOverlay.Active));
        TapUntil(static () => RewardBox.Instance is null);

        var coins = Map.CurrentCoin;
        Bar.CheckShowRewardKey(() => _steps++);
        TapUntil(() => _steps == 3);
        // The box takes just its price: Keys + 2 leaves 2.
        Assert.Equal(2, Map.TotalKeys);
        Assert.Equal(coins + GameConfigManager.Instance.tableRewardConfig.KeyReward[0].Coin, Map.CurrentCoin);
    }

    [Fact]
    public void Smiles_open_one_box_after_the_other()
    {
        Purse.TotalSmiles = BoxGoals.Smiles;
        Bar.UpdateSmile();
        // A second update with the same total must not bring a second box.
        Bar.UpdateSmile();
        GameSetting.STATE_GAME = StateGame.GAMEPLAY;
        // The box is due but waits as long as the state is GAMEPLAY; only then does the map let it
        // open.
        _game.Run(5);
        Assert.Null(RewardBox.Instance);
        GameSetting.STATE_GAME = StateGame.MAP;
        _game.Run(1);
        // More smiles arrive while the first box is being dealt with. Both steps have to be taken
        // in the end, with no smiles left over.
        Purse.TotalSmiles += BoxGoals.Smiles;
        TapUntil(static () => RewardBox.Instance is null && Purse.currentStepSmile == 2);
        Assert.Equal(0, Purse.TotalSmiles);
    }

    private static float[] Fills() => [StarGoals.FillOf(0), StarGoals.FillOf(1), StarGoals.FillOf(2)];

    private void TapUntil(Func<bool> isDone)
    {
        // The condition is tested before each tap, so one that already holds costs none. After 60
        // rounds the test fails and does not hang.
        for (var seconds = 0; !isDone(); seconds++)
        {
            Assert.True(seconds < 60);
            _game.TapAt(new(40, 700));
            _game.Run(1);
        }
    }
}
