namespace Lumaren.Game;

/// <summary>
/// Plays music and sounds by name, one source for each name: a sound that is played again starts over and is never heard
/// twice at once.
/// </summary>
public sealed partial class AudioManager : SingletonPersistent<AudioManager>
{
    /// <summary>The sources of all names played so far.</summary>
    private readonly Dictionary<string, SoundSource> lstAudioPlay = [];

    private HashSet<string> lstDefineAudioLoop = [];
    private HashSet<string> lstDefineAudioMusic = [];
    private HashSet<string> lstIgnoreTimescale = [];

    /// <summary>The music of a ward has been started and not ended since.</summary>
    public bool isPlayingMusicGameplay { get; private set; }

    protected override void OnEnable()
    {
        var table = TableReader.Read<Dictionary<string, List<string>>>("Audio");
        lstDefineAudioLoop = [.. table.GetValueOrDefault("audio_loop") ?? []];
        lstDefineAudioMusic = [.. table.GetValueOrDefault("audio_music") ?? []];
        lstIgnoreTimescale = [.. table.GetValueOrDefault("audio_ignore_pause") ?? []];
        AudioConstant.SetAudioState(AudioState.Playing);
    }

    /// <summary>Music follows a volume of its own.</summary>
    public bool AudioIsMusic(string audioName) => lstDefineAudioMusic.Contains(audioName);

    /// <summary>Plays a sound by its member, or by its name when the member is none.</summary>
    public void PlayMusicNormal(AudioType audioType, string audioName = "", bool loop = false)
    {
        var name = audioType == AudioType.None ? audioName : audioType.ToString();
        var volume = VolumeOf(name);
        if (volume <= 0 || (AudioConstant.audioState == AudioState.Pause && !lstIgnoreTimescale.Contains(name)))
        {
            return;
        }
        if (!lstAudioPlay.TryGetValue(name, out var source))
        {
            source = FindSound(name);
            if (source is null)
            {
                return;
            }
            // Whether it loops is settled the first time it is heard.
            source.Loops = loop || lstDefineAudioLoop.Contains(name);
            lstAudioPlay.Add(name, source);
        }
        source.Volume = volume;
        source.Play();
    }

    public void StopMusic(AudioType musicType) => lstAudioPlay.GetValueOrDefault(musicType.ToString())?.Stop();

    /// <summary>Ends everything but the click of the button that may have caused it.</summary>
    public void StopAllMusic()
    {
        isPlayingMusicGameplay = false;
        foreach (var (name, source) in lstAudioPlay)
        {
            if (name != nameof(AudioType.Sound_click_close))
            {
                source.Stop();
            }
        }
    }

    public void PauseAllMusic()
    {
        foreach (var source in lstAudioPlay.Values)
        {
            source.Pause();
        }
        AudioConstant.SetAudioState(AudioState.Pause);
    }

    /// <summary>
    /// Everything goes on at the present volumes; with <paramref name="isResumePause"/> the ward's music starts over, and nothing
    /// else is heard of the last ward.
    /// </summary>
    public void UnPauseAllMusic(bool isResumePause)
    {
        AudioConstant.SetAudioState(AudioState.Playing);
        foreach (var (name, source) in lstAudioPlay)
        {
            source.Volume = VolumeOf(name);
            source.Resume();
        }
        if (isResumePause)
        {
            PlayMusicGameplay();
        }
        else if (GameSetting.isPauseGame)
        {
            // An ad was shown while the level stands still.
            PauseWork(true);
        }
    }

    /// <summary>While a level stands still, nothing of its ward is heard, and no clock ticks; the music plays on.</summary>
    public void PauseWork(bool paused)
    {
        foreach (var (name, source) in lstAudioPlay)
        {
            if (AudioIsMusic(name) || lstIgnoreTimescale.Contains(name))
            {
                continue;
            }
            Hold(source, paused);
        }
    }

    /// <summary>The last seconds tick only while they pass.</summary>
    public static void HoldTimeClock(bool isHeld)
    {
        if (IsInstanced && Instance.lstAudioPlay.TryGetValue(nameof(AudioType.Sound_time_clock), out var clock))
        {
            Hold(clock, isHeld);
        }
    }

    private static void Hold(SoundSource source, bool isHeld)
    {
        if (isHeld)
        {
            source.Pause();
        }
        else
        {
            source.Resume();
        }
    }

    /// <summary>The sledge race has a tune of the same name as the ambulance that comes to a ward.</summary>
    private static bool IsRaceTune(string name) => name == nameof(AudioType.Siren_red_lamp) && GameUtils.GetCurrentScene() == SceneName.SCENE_RUNNER;

    private static void Play(AudioType type, bool loop = false)
    {
        if (IsInstanced)
        {
            Instance.PlayMusicNormal(type, loop: loop);
        }
    }

    private static void Stop(AudioType type)
    {
        if (IsInstanced)
        {
            Instance.StopMusic(type);
        }
    }

    private float VolumeOf(string name) => AudioIsMusic(name) || IsRaceTune(name) ? AudioConstant.GetMusicVolume() : AudioConstant.GetSoundVolume();
}
