/*
 * Checks what the pause window does to a running level: boosts, music and sound, and the ways out
 * by quitting or restarting. A test begins a RunningLevel, opens the pause with PauseGame, taps by
 * button name and lets time run so that windows can open, fade and close. Some tests open the
 * question about leaving directly instead. What it cost is read from the shared purse, lives and
 * GameSetting, and the scene tells whether the player came to the map.
 */
namespace Lumaren.Game.Tests.LevelScreens;

public sealed class PauseTests
{
    private static DataCurrency Purse => RunningLevel.Player.currency;

    [Theory]
    [InlineData("Pause/Play", 1, true)]
    [InlineData("ui/close-white", 2, false)]
    public void Going_on_pays_for_the_boosts_chosen_in_the_pause_and_closing_forgets_them(string button, int left, bool isOn)
    {
        // The player starts with 2 rockets. Going on pays one and leaves 1; closing leaves both
        // and the boost off, but the level runs again in either case.
        using var level = new RunningLevel();
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap("Boost Rocket");
        level.Run(1.1);
        // It does not work yet.
        var place = UIGameplay.Instance!.IconBoost[0];
        Assert.False(place.Active);
        level.Tap(button);
        level.Run(0.5);
        Assert.Equal((left, isOn, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket, GameSetting.IsRunning));
        Assert.Equal(isOn, place.Active);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(1)]
    public void A_boost_taken_into_the_level_works_on_whoever_taps_it_in_the_pause(int owned)
    {
        using var level = new RunningLevel(begins: false);
        // With 2 owned one is left, with 1 none. The tap in the pause must neither pay a second
        // time nor switch off what was brought along, even when there is nothing left to pay with.
        Purse.SetBoost(BOOST_TYPE.Rocket, "", "", owned, raiseEvents: true);
        level.Tap("Boost Rocket");
        level.Tap("Common/Play");
        level.Run(1.5);
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap("Boost Rocket");
        level.Run(0.5);
        level.Tap("Pause/Play");
        level.Run(0.5);
        Assert.Equal((owned - 1, true, true), (Purse.GetBoost(BOOST_TYPE.Rocket), GameSetting.isUsingRocket, GameSetting.IsRunning));
    }

    [Fact]
    public void Music_follows_its_switch_at_once_and_only_music_is_heard_meanwhile()
    {
        using var level = new RunningLevel();
        Assert.Contains(Heard(), IsTune);
        // Music is silenced before the tune is started again, so the switch in the pause has to
        // make a tune heard that began without a sound.
        AudioConstant.SetMusicVolume(0);
        AudioManager.Instance.PlayMusicGameplay();
        AudioManager.PlaySoundBed();
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap("ui/music-white");
        level.Run(1);
        // The bed's sound was started too but is silent during the pause, so the tune is the
        // single loop left.
        Assert.True(IsTune(Assert.Single(Heard())));
        level.Tap("ui/music-white");
        // No time runs after the second tap: the music has to stop at once, not fade out.
        Assert.Empty(Heard());
        level.Tap("Pause/Play");
        level.Run(0.5);
        Assert.Contains("Sound_bed", Heard());

        static bool IsTune(string name) => name.StartsWith("Music_gameplay", StringComparison.Ordinal);
        // Counts loops that play with a volume above zero. A tune turned down to 0 is therefore
        // not heard, and the short clicks of the buttons do not disturb the count.
        static IEnumerable<string> Heard() =>
            World.Current.Sounds.Sources.Where(static source => source is { IsPlaying: true, Loops: true, Volume: > 0 }).Select(static source => source.Name);
    }

    [Fact]
    public void Switched_off_and_on_again_both_are_as_loud_as_the_player_chose()
    {
        using var level = new RunningLevel();
        // Two different volumes, neither of them full, show that switching on restores each one's
        // own value.
        Volume.Music.Choose(0.3f);
        Volume.Sound.Choose(0.4f);
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        string[] switches = ["ui/music-white", "ui/sound-on-white"];
        // The first round switches both off, which reads as 0, and the second brings back 0.3 and
        // 0.4.
        Array.ForEach(switches, level.Tap);
        Assert.Equal((0, 0), (AudioConstant.GetMusicVolume(), AudioConstant.GetSoundVolume()));
        Array.ForEach(switches, level.Tap);
        Assert.Equal((0.3f, 0.4f), (AudioConstant.GetMusicVolume(), AudioConstant.GetSoundVolume()));
    }

    [Fact]
    public void Leaving_costs_a_life_only_after_a_yes()
    {
        using var level = new RunningLevel();
        // Today's gifts are taken, and do not call.
        DailyBonusManager.SaveDailyBonusState();
        DailyRewardManager.MarkShown();
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        // Held on to because its opacity tells whether the pause is seen: 0 while the question
        // stands before it, 1 once the player stays.
        var pause = UIController.Instance.GetActiveUIPopup(UIController.PausePopup)!.Object.Get<Group>()!;
        // Who clicks twice wants each only once.
        ClickTwice("Pause/Quit");
        Assert.Equal(0, pause.Opacity);
        ClickTwice("Level/KeepPlaying");
        Assert.Equal((5, 1), (RunningLevel.Lives, pause.Opacity));
        level.Tap("Pause/Quit");
        level.Run(0.5);
        // Going back at the question means staying, just like the button for it.
        level.Press(Key.Back);
        level.Run(0.5);
        Assert.Equal(1, pause.Opacity);
        level.Tap("Pause/Quit");
        level.Run(1);
        level.Tap("QuitGame/Quit");
        // After the yes, going back no longer stops the leaving, and the life is taken once: 5
        // becomes 4.
        level.Press(Key.Back);
        level.Run(6);
        Assert.Equal(4, RunningLevel.Lives);
        Assert.True(GameUtils.InSceneMap());
        Assert.Empty(UIController.Instance.OpenPopups);

        void ClickTwice(string button)
        {
            // The place is looked up once, before the first tap, because the button may be gone by
            // the second. That second tap lands on whatever has opened there 0.4 seconds later.
            var place = level.Game.PlaceOf(button);
            level.Game.TapAt(place);
            level.Run(0.4);
            level.Game.TapAt(place);
            level.Run(0.5);
        }
    }

    [Fact]
    public void No_heart_breaks_for_whoever_cannot_lose_one_and_an_ad_pays_all_the_same()
    {
        using var level = new RunningLevel();
        // While lives are endless there is nothing to lose, so the restart need not wait for a
        // breaking heart. The check follows the tap without any time between: play has ended and
        // the 100 coins have moved to the map.
        HeartController.AddTimeSecondsInfinity(600, raiseEvents: false);
        GameController.coinAds = 100;
        UIController.Instance.InitUIRestartGameplay();
        level.Run(1);
        level.Tap("Level/RestartNow");
        Assert.Equal((false, 100, 0), (GameSetting.isPlayGame, RunningLevel.Map.CurrentCoin, GameController.coinAds));
    }

    [Theory]
    [InlineData(PlayKind.Survival, "Pause/Quit", "QuitGame/Quit")]
    [InlineData(PlayKind.Rush, "Pause/Restart", "GameLose/ToMap")]
    public void Events_and_mini_games_are_left_for_the_map_without_losing_a_life(int kind, string button, string yes)
    {
        using var level = new RunningLevel();
        // Set after the start, since RunningLevel begins an ordinary level.
        GameSetting.ModeGameplay = kind;
        GameSetting.Event_Goal = [10];
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap(button);
        level.Run(1);
        level.Tap(yes);
        level.Run(6);
        Assert.Equal((5, true), (RunningLevel.Lives, GameUtils.InSceneMap()));
    }

    [Theory]
    [InlineData(PlayKind.Level, false, false, "Quit_warning", "Level/RestartQuestion")]
    [InlineData(PlayKind.Level, true, false, "Level/QuitFree", "Level/QuitFree")]
    [InlineData(PlayKind.Rush, false, false, "Quit_warning", "Level/QuitFree")]
    [InlineData(PlayKind.Survival, false, false, "Level/QuitFree", "Level/QuitFree")]
    [InlineData(PlayKind.Level, false, true, "Level/QuitBoosts", "Level/QuitBoosts")]
    [InlineData(PlayKind.Level, true, true, "Level/QuitBoostsFree", "Level/QuitBoostsFree")]
    [InlineData(PlayKind.Rush, false, true, "Level/QuitBoosts", "Level/QuitBoostsFree")]
    public void The_question_speaks_of_lives_and_boosts_only_where_they_are_lost(int kind, bool hasEndlessLives, bool bringsBoost, string leaving, string restart)
    {
        using var level = new RunningLevel(begins: false);
        // One that is free for a while comes back by itself.
        Purse.AddBoostInfi(REWARD_TYPE.SUPERMACHINE_INFI, "", "", TYPE_ECONOMY.EARN, 3600, raiseEvents: false);
        if (bringsBoost)
        {
            level.Tap("Boost Rocket");
        }
        level.Tap("Common/Play");
        level.Run(1.5);
        GameSetting.ModeGameplay = kind;
        // Zero seconds leave the lives countable, so the same call serves both kinds of row.
        HeartController.AddTimeSecondsInfinity(hasEndlessLives ? 600 : 0, raiseEvents: false);
        UIController.Instance.InitUIQuitGameplay();
        UIController.Instance.InitUIRestartGameplay();
        level.Run(0.5);
        // Both questions are open at once and are listed in the order of opening, leaving first.
        // In a rush the two differ: quitting warns of a loss, restarting does not.
        Assert.Equal([leaving, restart], UIController.Instance.OpenPopups.Select(static popup => popup.Get<LeavingController>()!.txtContent.Term));
    }

    [Theory]
    [InlineData(3, 2, false)]
    [InlineData(1, 0, false)]
    [InlineData(0, 0, true)]
    public void A_restart_costs_a_life_and_without_one_leads_to_the_map(int lives, int left, bool isMap)
    {
        using var level = new RunningLevel();
        // The last life still pays for a restart: 1 becomes 0 and the upgrades open. Starting from
        // 0 there is nothing to pay with, and the way leads to the map.
        HeartController.SetNumHeart(lives);
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap("Pause/Restart");
        level.Run(1);
        level.Tap("Level/RestartNow");
        level.Run(6);
        Assert.Equal((left, isMap), (RunningLevel.Lives, GameUtils.InSceneMap()));
        Assert.Equal(!isMap, RunningLevel.IsOpen("Gameplay/UIUpgrade"));
    }

    [Theory]
    [InlineData("Pause/Restart", "Level/RestartNow", 3, 2)]
    [InlineData("Pause/Restart", "Level/RestartNow", 1, 0)]
    [InlineData("Pause/Quit", "QuitGame/Quit", 3, 2)]
    [InlineData("Pause/Quit", "QuitGame/Quit", 1, 0)]
    public void Whoever_leaves_the_window_while_the_heart_breaks_loses_only_that_one(string button, string yes, int lives, int left)
    {
        using var level = new RunningLevel();
        HeartController.SetNumHeart(lives);
        UIGameplay.Instance!.PauseGame();
        level.Run(0.5);
        level.Tap(button);
        level.Run(1);
        level.Tap(yes);
        level.Run(1.5);
        // The world is paused 1.5 seconds after the yes, before the change of scene is through.
        // Coming back must not take a second life. With 1 life the restart still has to go
        // through, although 0 are left by then.
        World.Current.Pause(true);
        level.Run(1);
        World.Current.Pause(false);
        level.Run(4);
        Assert.Equal((left, button == "Pause/Quit"), (RunningLevel.Lives, GameUtils.InSceneMap()));
    }
}
