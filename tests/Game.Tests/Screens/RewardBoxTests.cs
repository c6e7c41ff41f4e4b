/*
 * Opens reward boxes through UIController and follows what they give, what they cost and when they
 * can be closed. Open puts 5 gems and 100 coins into each box, and its flags matter for the price:
 * isSmile takes smiles, and without a flag keys are taken. _closed counts the calls of the closing
 * callback.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class RewardBoxTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private int _closed;

    public void Dispose() => _game.Dispose();

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    [Theory]
    [InlineData(null, 4.75)]
    [InlineData(1.0, 3.05)]
    public void It_opens_by_itself_or_when_it_is_tapped(double? tapAt, double continues)
    {
        var gems = Purse.CurrentGem;
        Open(isLevel: true);
        Assert.Equal(gems + 5, Purse.CurrentGem);
        if (tapAt is { } time)
        {
            _game.Run(time);
            _game.Tap("Reward/Open");
        }
        var box = BoxReward2020.Instance!;
        // Looks 0.1 seconds before and after the expected moment. Tapped at 1.0, the box runs 3.05
        // - 0.1 - 1.0 = 1.95 more, so the button is off at 2.95 and on at 3.15.
        _game.Run(continues - 0.1 - (tapAt ?? 0));
        Assert.False(box.btnTapToContinue.IsOn);
        _game.Run(0.2);
        Assert.True(box.btnTapToContinue.IsOn);
        _game.Press(Key.Back);
        _game.TapAt(new(300, 300));
        _game.TapAt(new(300, 300));
        _game.Run(4);
        Assert.Equal((1, false), (_closed, box.Exists()));
        Assert.Null(BoxReward2020.Instance);
    }

    [Fact]
    public void Smiles_and_keys_pay_for_their_boxes()
    {
        var table = GameConfigManager.Instance.tableConfigBoxReward;
        table.SmileMap.Goal = [10, 20, 30, 40];
        table.KeyGameWin.Goal = [6, 8];
        Purse.TotalSmiles = 1000;
        // The table has four goals, yet the price climbs past the last one, 40, to 60. All six
        // cost 240, so 1000 smiles are enough.
        foreach (var cost in new[] { 20, 30, 40, 40, 50, 60 })
        {
            var (before, step) = (Purse.TotalSmiles, Purse.currentStepSmile);
            Assert.Equal(cost, BoxGoals.Smiles);
            Open(isSmile: true);
            Assert.Equal((before - cost, step + 1), (Purse.TotalSmiles, Purse.currentStepSmile));
            Assert.Equal(1, DataManager.Instance.GetTutorial($"ClaimSmile{step}"));
        }
        Map.TotalKeys = 30;
        // 30 - 6 = 24, then 8 for each further box: the last goal repeats.
        foreach (var left in new[] { 24, 16, 8 })
        {
            Open();
            Assert.Equal(left, Map.TotalKeys);
        }
    }

    [Fact]
    public void After_half_a_year_a_finished_village_still_fills_a_box_of_smiles_in_two_days()
    {
        const int TimesADay = 3;
        ConnectDB.LoadDataDecorate();
        Purse.currentStepSmile = 150;
        // The limit grows with the decorations, which is why they are loaded first: 10 entries
        // would allow 2 * 3 * 10 = 60 smiles.
        Assert.InRange(BoxGoals.Smiles, 1, 2 * TimesADay * ConnectDB.dictDecorate.Count);
    }

    private void Open(bool isSmile = false, bool isLevel = false) =>
        UIController.Instance.InitRewardBoxDecor([(int)REWARD_TYPE.GEM, (int)REWARD_TYPE.COIN], [5, 100], isSmile, isLevel, () => _closed++);
}
