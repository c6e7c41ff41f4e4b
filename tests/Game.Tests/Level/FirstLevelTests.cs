/*
 * Plays the first level from the start screen to the win popup through taps, with LevelPlayer
 * making the moves once Play has been tapped.
 */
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
        // Two keys are expected for exactly three finished patients and none for any other number.
        Assert.Equal(GameSetting._CusFinishOrder == 3 ? 2 : 0, GameSetting.collectedKey);
    }
}
