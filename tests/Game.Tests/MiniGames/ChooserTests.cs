using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

public class ChooserTests
{
    /// <summary>Newer tables may come from the server before the game itself does.</summary>
    [Theory]
    [InlineData("MiniGame/Pins", "Play90")]
    [InlineData("MiniGame/Drawing", "Play91")]
    [InlineData("MiniGame/Care", "Care99")]
    [InlineData("MapNavigation/Minigame_Timeup", "Hold9")]
    public void Levels_that_this_version_does_not_have_stay_closed(string tab, string play)
    {
        using var map = new MapFixture(level: 171);
        var tables = GameConfigManager.Instance;
        tables.tableGamePullPin.datas.RemoveAll(static row => row is { ModePin: 1, LevelMode: 2 });
        tables.tableGamePullPin.datas.AddRange(
        [
            new() { Level = 90, ModePin = 1, LevelMode = 99 },
            new() { Level = 91, ModePin = 3, LevelMode = 99 },
            new() { Level = 92, ModePin = 7, LevelMode = 1 },
        ]);
        tables.tableLevelMinigame.datas.Add(new() { ID = 99, RewardNum = [1, 1] });
        tables.tableGameMinigameEndLess.datas.Add(new() { Hos = 9, LevelUnlock = [1] });
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        map.Game.Tap(tab);
        map.Game.Run(1);
        Assert.NotEmpty(SelectMiniGameController.Instance!.Cards);
        Assert.DoesNotContain(SelectMiniGameController.Instance.Cards, card => card.btnPlay?.Object.Name == play);
    }

    [Fact]
    public void The_cards_of_another_tab_are_there_at_once()
    {
        using var map = new MapFixture(level: 46);
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(2);
        map.Game.Tap("MiniGame/Drawing");
        map.Game.Run(0.6);
        Assert.Equal(1, SelectMiniGameController.Instance!.Cards[0].Face.LocalScale.X, 0.05f);
    }
}
