/*
 * Plays whole levels without a window to show that the orders of patients fit the stations of
 * their ward. The first test starts a level through its start screen and hands it to LevelPlayer
 * until a popup opens; the second leaves one hospital in mid-level and looks at the orders drawn
 * up for another.
 */
namespace Lumaren.Game.Tests.Level;

public sealed class LaterLevelTests
{
    /// <summary>Levels that bring a new station, and the last one.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(13)]
    [InlineData(16)]
    [InlineData(19)]
    [InlineData(23)]
    [InlineData(27)]
    [InlineData(40)]
    public void Everything_that_patients_want_can_be_given_to_them(int level)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameStart.PlayLevel();
        // Nothing has been bought yet, so it takes long.
        GameSetting.TimeWait = 1000;
        GameSetting.Cus = GameSetting.AllCus = 12;
        game.Run(0.5);
        game.Tap("Common/Play");
        game.Run(1);
        new LevelPlayer(game).PlayUntil(static () => UIController.Instance.OpenPopups.Count > 0);
        // Each patient must be accounted for as served or lost, and the served must outnumber the
        // lost.
        Assert.Equal(GameSetting.Cus, GameSetting._CusFinishOrder + GameSetting._CusOutOrder);
        Assert.True(GameSetting._CusFinishOrder > GameSetting._CusOutOrder);
    }

    [Fact]
    public void Nobody_asks_for_things_of_another_ward_that_was_left_in_the_middle_of_a_level()
    {
        using var game = HeadlessGame.Start();
        DataManager.Instance.GetDataWorldmap(1).Level = 150;
        GameSetting.IDHospital = 3;
        GameStart.PlayLevel();
        game.Run(1);
        // Leaving in mid-level is the point here: orders of hospital 3 must not survive in the
        // shared lists when hospital 1 starts.
        GameController.Instance!.QuitGameplay();
        game.Run(3);
        GameSetting.IDHospital = 1;
        GameStart.PlayLevel();
        game.Run(1);
        Assert.NotEmpty(GameSetting.List_ID_OrderCheckUp);
        Assert.All(
            GameSetting.List_ID_OrderCheckUp.Concat(GameSetting.Group1).Concat(GameSetting.Group2),
            static order => Assert.NotNull(DevicesController.Instance._Devices_All[Orders.Find(order)!.Station]));
    }
}
