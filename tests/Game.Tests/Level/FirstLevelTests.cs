namespace Lumaren.Game.Tests.Level;

public sealed class FirstLevelTests
{
    [Fact]
    public void A_new_player_wins_the_first_level_by_taps_alone()
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        GameStart.PlayLevel();
        game.Run(0.5);
        game.Tap("Common/Play");
        game.Run(1);
        Assert.True(GameSetting.IsRunning);

        new LevelPlayer(game).PlayUntil(static () => UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin"));
        Assert.InRange(GameSetting._CusFinishOrder, GameSetting.Goal1, GameSetting.Cus);
        Assert.Equal(GameSetting._CusFinishOrder == 3 ? 2 : 0, GameSetting.collectedKey);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_taps_the_first_patient_before_the_hand_does_is_taught_nothing_more(int frames)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        GameStart.PlayLevel();
        game.Run(0.5);
        game.Tap("Common/Play");
        while (CusController.Instance?._ListCus is not [{ isStartCusTimeWait: true }, ..])
        {
            game.Run(1 / 60.0);
        }
        for (; frames > 0; frames--)
        {
            game.Run(1 / 60.0);
        }
        var first = CusController.Instance._ListCus[0];
        game.TapAt(game.World.Camera.ToWindow(first.Object.Position + new Vector2(0, 0.6f)));
        game.Run(0.5);
        Assert.True(first.isSleep);
        Assert.False(TutorialManage.HoldsLevel);
    }
}
