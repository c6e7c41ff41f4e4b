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
        Assert.Equal(GameSetting.Cus, GameSetting._CusFinishOrder + GameSetting._CusOutOrder);
        Assert.True(GameSetting._CusFinishOrder > GameSetting._CusOutOrder);
    }
}
