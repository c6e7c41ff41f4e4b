/*
 * Tests the boosts of a running level: what a click costs, what it reports and how long it works.
 * Each test gets its own Ward, whose clock moves only through Run and RunUntil, so times are exact
 * to a fraction of a second. The tests click the boosters of the HUD and then read the stock, the
 * static counters of GameController and the state of the bed or the song.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Services;

namespace Lumaren.Game.Tests.Level;

public sealed class BoostTests : IDisposable
{
    /// <summary>
    /// The callback replaces some settings of level 30, so that the tests do not depend on its row
    /// in the tables.
    /// </summary>
    private readonly Ward _ward = new(level: 30, static () =>
        (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeFirstCus) = (LevelMode.Patients, 20, 1, 1));

    public BoostTests()
    {
        // Comes before any test body, because Hud and the boosters are reached through what this
        // sets up.
        UIController.Instance.InitUIGameplay();
        _ward.Run(0.1);
    }

    private static UIGameplay Hud => UIGameplay.Instance!;

    private static DevicesBed Bed => DevicesController.Instance._Devices_Bed[1]!;

    public void Dispose() => _ward.Dispose();

    [Fact]
    public void A_boost_with_nothing_to_do_is_neither_spent_nor_counted()
    {
        Hud._robotService.ClickBtnBoost();
        Hud._cleanMachine.ClickBtnBoost();
        Assert.Equal((2, 2), (Left(BOOST_TYPE.RobotService), Left(BOOST_TYPE.CleanMachine)));
        Assert.Equal((0, 0), (GameController.numUsingInstantCare, GameController.numUsingClearMachine));

        // Leaves the bed dirty, which gives the machine something to do. The same click that was
        // refused above now costs one.
        Bed.Reset_Bed();
        Hud._cleanMachine.ClickBtnBoost();
        Assert.True(Bed.isReady_Bed);
        Assert.Equal((1, 1), (Left(BOOST_TYPE.CleanMachine), GameController.numUsingClearMachine));
    }

    /// <summary>Robots are called even when nobody wants anything.</summary>
    [Fact]
    public void Whoever_reads_the_reports_finds_each_use_under_its_name()
    {
        var diary = new Diary();
        Analytics.Service = diary;
        Bed.Reset_Bed();
        Assert.Equal(
            [
                "BoostName FREEZE, valueBefor 2, valueAfter 1, valueChange 1, ChangeType Boost_FREEZE, Detail Using Gameplay, Type SPENT",
                "BoostName Instant_Care, valueBefor 3, valueAfter 2, valueChange 1, ChangeType Boost_Instant_Care, Detail Using_Gameplay, Type SPENT",
                "BoostName CleanMachine, valueBefor 2, valueAfter 1, valueChange 1, ChangeType Boost_CleanMachine, Detail Using_Gameplay, Type SPENT",
            ],
            new[] { Hud._freeze, Hud._robotService, Hud._cleanMachine }.Select(booster =>
            {
                booster.ClickBtnBoost();
                // All three boosts report under the one name BoostChange, so the entry is read
                // right after its click. The text is cut before the level, which is not compared.
                return diary["BoostChange"][..diary["BoostChange"].IndexOf(", Level", StringComparison.Ordinal)];
            }));
    }

    [Fact]
    public void The_song_is_spent_once_while_it_lasts()
    {
        Hud._freeze.ClickBtnBoost();
        // Clicked while the song still runs, so it must change neither the stock nor the counter.
        Hud._freeze.ClickBtnBoost();
        Assert.Equal((1, 1), (Left(BOOST_TYPE.Freeze), GameController.numUsingFreeze));
        // The song lasts about 12 seconds: it still works at 11.8 and is over at 12.3.
        _ward.Run(11.8);
        Assert.True(GameSetting.isUsingFreeze);
        _ward.Run(0.5);
        Assert.False(GameSetting.isUsingFreeze);
    }

    [Fact]
    public void The_song_is_heard_as_long_as_it_works_and_waits_while_the_level_does()
    {
        var song = Sounds.Find(nameof(AudioType.Lullaby))!;
        Hud._freeze.ClickBtnBoost();
        _ward.Run(3);
        GameController.Instance!.PauseGame();
        // Longer than the whole song, so it would be over if the pause counted. Afterwards 3 + 8.8
        // = 11.8 seconds have been heard.
        _ward.Run(20);
        Assert.True(song.IsPaused);
        GameController.Instance.ResumeGame();
        _ward.Run(8.8);
        Assert.Equal((true, 11.8f), (song.IsPlaying, MathF.Round(song.Time, 1)));
        _ward.Run(0.4);
        Assert.False(song.IsOn);

        Hud._freeze.ClickBtnBoost();
        _ward.Run(1);
        Assert.True(song.IsPlaying);
        // The end of the level must silence a song that has most of its time left.
        GameSetting.isEndGame = true;
        _ward.Run(0.1);
        Assert.False(song.IsOn);
    }

    [Fact]
    public void Whoever_waits_for_its_end_with_the_next_one_hears_the_song_again()
    {
        Hud._freeze.ClickBtnBoost();
        // Clicks again at every check. Clicks during the song do nothing, so the count reaches 2
        // with the first click after its end. The old song's stop must not silence the new one.
        _ward.RunUntil(static () =>
        {
            Hud._freeze.ClickBtnBoost();
            return GameController.numUsingFreeze == 2;
        });
        _ward.Run(1);
        Assert.True(Sounds.Find(nameof(AudioType.Lullaby))!.IsPlaying);
    }

    [Fact]
    public void While_the_cleaning_time_runs_no_bed_stays_dirty_and_nothing_is_spent()
    {
        // Ten seconds of free cleaning, which 1.1 + 11 = 12.1 seconds of running outlast.
        DataManager.GetDataModel().currency.AddBoostInfi(REWARD_TYPE.CLEANMACHINE_INFI, "", "", TYPE_ECONOMY.EARN, 10, raiseEvents: false);
        Bed.Reset_Bed();
        _ward.Run(1.1);
        Assert.True(Bed.isReady_Bed);
        // With the time still running, the bed is ready again without another Run.
        Bed.Reset_Bed();
        Assert.True(Bed.isReady_Bed);
        _ward.Run(11);
        Bed.Reset_Bed();
        _ward.Run(2);
        Assert.False(Bed.isReady_Bed);
        Assert.Equal(2, Left(BOOST_TYPE.CleanMachine));
    }

    private static int Left(BOOST_TYPE boost) => DataManager.GetDataModel().currency.GetBoost(boost);
}
