/*
 * Alters tables, switches, files or progress behind the map and then looks at what the mini-game
 * window shows. Each test builds its own MapFixture, makes its changes, lets the map run and taps
 * "MiniGames", after which SelectMiniGameController.Instance stands for the open window. Changes
 * come before that tap, so the window is built from them. What a player could choose is read from
 * its Cards, tabs and list position, and the seconds given to Run decide which moment of an
 * animation is checked.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

public class ChooserTests
{
    /// <summary>Newer tables may come from the server before the game itself does. What is there already can be played.</summary>
    [Theory]
    [InlineData("MiniGame/Pins", "Play90", "Play1")]
    [InlineData("MiniGame/Drawing", "Play91", "Play2")]
    [InlineData("MiniGame/Care", "Care99", "Care1")]
    [InlineData("MapNavigation/Minigame_Timeup", "Hold9", "Hold2")]
    [InlineData("MapNavigation/Minigame_Timeup", "Hold1", "Hold2")]
    public void Levels_that_this_version_does_not_have_stay_closed_and_keep_nobody_from_others(string tab, string play, string other)
    {
        using var map = new MapFixture(level: 171, isRevealed: true);
        GameSetting._stateDatabase = STATEDATABASE.DEV;
        Preferences.SetText("VersionApp", GameVersion.Text);
        // Renaming the key "1" to "11" leaves the stored table without an entry for run 1, so
        // Hold1 has to stay closed while Hold2 still opens. The file is written before the map
        // runs.
        var run = ConnectDB.LoadBuiltIn("MinigameEndless").Replace("\"1\":", "\"11\":", StringComparison.Ordinal);
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(GameFolders.Data, "Database")).FullName, "MinigameEndless.json"), run);
        var tables = GameConfigManager.Instance;
        // Leaves a gap behind the first pin level: Play1 must still be open although level 2 of
        // its kind is missing.
        tables.tableGamePullPin.datas.RemoveAll(static row => row is { ModePin: 1, LevelMode: 2 });
        // The unknown rows go in front of the known ones, so a chooser that gave up at the first
        // row it cannot play would lose Play1 and Play2 as well. Buttons are named after Level,
        // hence Play90 and Play91; the third row has a ModePin that belongs to neither kind.
        tables.tableGamePullPin.datas.InsertRange(
            0,
            [
                new() { Level = 90, ModePin = 1, LevelMode = 99 },
                new() { Level = 91, ModePin = 3, LevelMode = 99 },
                new() { Level = 92, ModePin = 7, LevelMode = 1 },
            ]);
        tables.tableLevelMinigame.datas.Insert(0, new() { ID = 99, RewardNum = [1, 1] });
        // Hos gives the button its number, so this row would appear as Hold9.
        tables.tableGameMinigameEndLess.datas.Add(new() { Hos = 9, LevelUnlock = [1] });
        map.Game.Run(1);
        // Closes whatever the map opened by itself in the first second, which could otherwise lie
        // over the button tapped next.
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        map.Game.Tap(tab);
        map.Game.Run(1);
        // A card without a play button yields null here, so a closed level may still have a card;
        // only its button must be missing.
        var open = SelectMiniGameController.Instance!.Cards.Select(static card => card.btnPlay?.Object.Name).ToList();
        Assert.Contains(other, open);
        Assert.DoesNotContain(play, open);
    }

    /// <summary>Newer tables announce levels themselves.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void What_comes_after_the_last_level_is_announced_once(int newer)
    {
        using var map = new MapFixture(level: 46);
        var rows = GameConfigManager.Instance.tableGamePullPin.datas;
        var levels = rows.Count(static row => row.ModePin == 1);
        // The added rows continue the numbering of their kind: after n levels they are n + 1 and n
        // + 2, with Level 901 and 902.
        rows.AddRange(Enumerable.Range(1, newer).Select(i => new ItemGamePullPin { Level = 900 + i, ModePin = 1, LevelMode = levels + i }));
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        // With no newer rows one extra card announces what is to come, giving levels + 1. Two
        // newer rows take its place, giving levels + 2 and not levels + 3.
        Assert.Equal(levels + Math.Max(1, newer), SelectMiniGameController.Instance!.Cards.Count);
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
        // Short on purpose: after 0.6 seconds the first card must have its full width already,
        // within 0.05, so a slow entrance like that of a newly opened window would fail.
        map.Game.Run(0.6);
        Assert.Equal(1, SelectMiniGameController.Instance!.Cards[0].Face.LocalScale.X, 0.05f);
    }

    /// <summary>The first tab scrolls to its next level, and may still be on the way there.</summary>
    [Theory]
    [InlineData(0.6)]
    [InlineData(4)]
    public void Another_tab_opens_at_its_beginning(double seconds)
    {
        using var map = new MapFixture(level: 110, isRevealed: true);
        // Marking the first eight pin levels as done puts the next one further down, so the first
        // tab has a reason to scroll.
        foreach (var row in GameConfigManager.Instance.tableGamePullPin.datas.Where(static row => row is { ModePin: 1, LevelMode: < 9 }))
        {
            MiniGameProgress.Mark(row.Level);
        }
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(seconds);
        // A position of 1 is the beginning of the list. Anything up to 0.99 proves that scrolling
        // has started, whether it is still under way at 0.6 seconds or has had 4.
        Assert.InRange(SelectMiniGameController.Instance!.list.View.VerticalPosition, 0, 0.99f);
        map.Game.Tap("MiniGame/Care");
        map.Game.Run(2);
        // Compared without tolerance, because a scroll left over from the first tab would pull the
        // new list away from its beginning.
        Assert.Equal(1, SelectMiniGameController.Instance.list.View.VerticalPosition);
    }

    [Fact]
    public void A_tap_between_two_tabs_does_not_close_the_window()
    {
        using var map = new MapFixture(level: 46);
        map.Game.Run(1);
        UIController.Instance.ClearAllPopWindows();
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        // Halfway between the two tab buttons lies a spot that belongs to neither, yet is still
        // part of the window.
        map.Game.TapAt((map.Game.PlaceOf("MiniGame/Drawing") + map.Game.PlaceOf("MiniGame/Care")) / 2);
        map.Game.Run(1);
        Assert.True(SelectMiniGameController.Instance.Exists());
    }

    [Fact]
    public void A_patient_who_is_not_there_yet_tells_when_he_comes_and_leads_to_the_ward()
    {
        using var map = new MapFixture(level: 12);
        map.Game.Run(1);
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        map.Game.Tap("MiniGame/Care");
        map.Game.Run(1);
        map.Game.Tap("Locked3");
        map.Game.Run(1);
        Assert.True(MapFixture.IsOpen("Map/UIFinkeyMinigame"));
        map.Game.Tap("FindKey");
        map.Game.Run(1);
        // The chooser has to be gone when the ward's upgrade window opens, not merely lie beneath
        // it.
        Assert.Equal((false, true), (SelectMiniGameController.Instance.Exists(), MapFixture.IsOpen("Gameplay/UIUpgrade")));
    }

    /// <summary>The server can close a kind of game, or announce it before there is anything to play.</summary>
    [Theory]
    [InlineData(0, 0, false, false)]
    [InlineData(0, 1, false, false)]
    [InlineData(1, 1, true, true)]
    [InlineData(2, 1, true, false)]
    public void A_switch_hides_a_tab_or_only_its_levels(int state, int runner, bool hasTab, bool hasLevels)
    {
        using var map = new MapFixture(level: 12);
        // All kinds but drawing and the runner are switched off, so the drawing tab alone decides
        // the outcome: 0 removes it, 1 shows it with levels, 2 shows it empty.
        var config = GameConfigManager.Instance.tableGameConfig;
        (config.ShowPullpin, config.ShowASMR, config.ShowDraw, config.ShowRunner, config.ShowEndless) = (0, 0, state, runner, 0);
        map.Game.Run(1);
        map.Game.Tap("MiniGames");
        map.Game.Run(1);
        Assert.Equal(hasTab, SelectMiniGameController.Instance!.Object.Find("MiniGame/Drawing") is not null);
        Assert.Equal(hasLevels, SelectMiniGameController.Instance.Cards.Count > 0);
        // In the second and fourth cases the runner is switched on and HasNew must still be false,
        // so that switch by itself announces nothing new.
        Assert.Equal(hasLevels, MiniGameProgress.HasNew());
    }
}
