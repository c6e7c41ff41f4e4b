/*
 * Checks which sounds are playing after calls to AudioManager: volumes, alternating tunes, pauses,
 * and the end of a level. The tests call AudioManager and then look at the sources of the headless
 * world, through Heard for the names that are playing or IsHeard for one name. Run lets the
 * playing time of a sound move on where its position matters.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class SoundTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_name_has_its_sound()
    {
        // GetNames sorts by value, so the one skipped is the name with the lowest.
        var silent = Enum.GetNames<AudioType>().Skip(1).Where(name => Sounds.Find(name) is null);
        Assert.Empty(silent);
    }

    [Fact]
    public void A_sound_that_is_played_again_starts_over_and_is_heard_once()
    {
        AudioManager.PlaySoundCoin();
        // The sound has to move away from its beginning, or a Time of 0 would not prove that it
        // started over.
        _game.Run(seconds: 0.1);
        AudioManager.PlaySoundCoin();
        var coin = Sounds.Find("Sound_coin")!;
        Assert.Equal((2, 0f, true), (coin.Starts, coin.Time, coin.IsPlaying));
    }

    [Fact]
    public void Volumes_silence_music_and_sounds_apart()
    {
        AudioConstant.SetMusicVolume(0);
        AudioManager.Instance.PlayMusicMap();
        AudioManager.PlaySoundClickBtn();
        Assert.False(IsHeard("Music_map"));
        Assert.True(IsHeard("Sound_click_close"));

        // The new volumes are set before the calls to play, and the map tune is asked for again
        // because it was not playing at volume 0.
        AudioConstant.SetMusicVolume(0.5f);
        AudioConstant.SetSoundVolume(0);
        AudioManager.Instance.PlayMusicMap();
        AudioManager.PlaySoundCoin();
        Assert.True(IsHeard("Music_map"));
        Assert.Equal(0.5f, Sounds.Find("Music_map")!.Volume);
        Assert.False(IsHeard("Sound_coin"));
    }

    [Fact]
    public void Every_other_level_plays_its_tune_in_another_order()
    {
        GameSetting.Level = 1;
        AudioManager.Instance.PlayMusicGameplay();
        Assert.Equal(["Music_gameplay"], Heard());
        GameSetting.Level = 2;
        AudioManager.Instance.PlayMusicGameplay();
        // Heard lists the new tune alone, so starting it has ended that of level 1.
        Assert.Equal(["Music_gameplay-2"], Heard());
        // Stopping by the plain name also ends the variant "Music_gameplay-2".
        AudioManager.Instance.StopMusic(AudioType.Music_gameplay);
        Assert.Empty(Heard());
        // The tune of this hospital has only one.
        GameSetting.IDHospital = 2;
        AudioManager.Instance.PlayMusicGameplay();
        Assert.Equal(["Music_gameplay2"], Heard());
    }

    [Fact]
    public void Each_visit_to_the_map_begins_its_tune_and_every_other_level_with_another_part()
    {
        // Level 2 comes twice to show that a second visit starts the same tune at 0, although it
        // has played for three seconds by then.
        foreach (var (level, tune) in new[] { (1, "Music_map"), (2, "Music_map-2"), (2, "Music_map-2"), (3, "Music_map") })
        {
            DataManager.GetInstance().GetDataWorldmap(GameSetting.IDWorldMap).Level = level;
            AudioManager.Instance.PlayMusicMap();
            Assert.Equal([tune], Heard());
            Assert.Equal(0, Sounds.Find(tune)!.Time);
            _game.Run(seconds: 3);
        }
    }

    [Fact]
    public void A_clock_that_ticks_waits_with_its_level_and_the_music_plays_on()
    {
        AudioManager.Instance.PlayMusicGameplay();
        AudioManager.PlaySoundTimeClock();
        _game.Run(seconds: 2);
        AudioManager.Instance.PauseWork(true);
        AudioManager.PlaySoundClickBtn();
        // The names are sorted because the order of the sources is of no concern here.
        Assert.Equal(["Music_gameplay-2", "Sound_click_close"], Heard().Order());
        _game.Run(seconds: 20);
        AudioManager.Instance.PauseWork(false);
        Assert.True(IsHeard("Sound_time_clock"));
        // The clock goes on at about 2 seconds; had it run through the pause, the 20 seconds would
        // have been added.
        Assert.InRange(Sounds.Find("Sound_time_clock")!.Time, 1.9f, 2.1f);
    }

    [Fact]
    public void After_a_lost_level_only_what_belongs_to_the_pause_is_heard_until_the_next_one()
    {
        GameSetting.Level = 1;
        AudioManager.Instance.PlayMusicGameplay();
        AudioManager.Instance.PlaySoundGameLose();
        // This order sound is asked for after the loss and must stay silent, while the map music
        // below may still begin.
        AudioManager.Sound_FinishOrder();
        Assert.False(IsHeard("Music_gameplay"));
        Assert.True(IsHeard("Sound_gamelose"));
        Assert.False(IsHeard("FinishOrder"));
        AudioManager.Instance.PlayMusicMap();
        Assert.True(IsHeard("Music_map"));

        // Resuming brings back the tune of the level and lets its sounds be heard again.
        AudioManager.Instance.UnPauseAllMusic(isResumePause: true);
        AudioManager.Sound_FinishOrder();
        Assert.True(IsHeard("Music_gameplay"));
        Assert.True(IsHeard("FinishOrder"));
    }

    [Fact]
    public void Winning_ends_everything_but_the_click_that_is_still_heard()
    {
        AudioManager.Instance.PlayMusicGameplay();
        AudioManager.PlaySoundBed();
        AudioManager.PlaySoundClickClose();
        AudioManager.Instance.PlaySoundGamewin();
        // The tune and the sound of the bed are cut off, and only the click from before the win
        // plays on.
        Assert.Equal(["Sound_click_close", "Sound_gamewin"], Heard().Order());
    }

    /// <summary>
    /// The query runs anew on each call, so it shows what is playing at that moment.
    /// </summary>
    private IEnumerable<string> Heard() => _game.World.Sounds.Sources.Where(static source => source.IsPlaying).Select(static source => source.Name);

    private static bool IsHeard(string name) => Sounds.Find(name)!.IsPlaying;
}
