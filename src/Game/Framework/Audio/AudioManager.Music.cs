namespace Lumaren.Game;

// Music by place, and what silences it.
public sealed partial class AudioManager
{
    private static AudioType Tune => GameSetting.IDHospital switch
    {
        1 => AudioType.Music_gameplay,
        2 => AudioType.Music_gameplay2,
        3 => AudioType.Music_gameplay3,
        4 => AudioType.Music_gameplay4,
        5 => AudioType.Music_gameplay5,
        6 => AudioType.Music_gameplay6,
        _ => AudioType.None,
    };

    public void PlayMusicMap() => Begin(AudioType.Music_map);

    /// <summary>The tune of the present hospital, from its beginning.</summary>
    public void PlayMusicGameplay()
    {
        Begin(Tune);
        isPlayingMusicGameplay = true;
    }

    /// <summary>A volume was changed during a level: what sounds follows at once, and the tune begins if it was off until now.</summary>
    public void FollowVolumes()
    {
        foreach (var (name, source) in lstAudioPlay)
        {
            source.Volume = VolumeOf(name);
        }
        if (lstAudioPlay.GetValueOrDefault(Tune.ToString()) is not { IsOn: true })
        {
            PlayMusicNormal(Tune);
        }
    }

    /// <summary>The same, unless it is playing already.</summary>
    public void PlayMusicGameplay2()
    {
        if (!isPlayingMusicGameplay)
        {
            PlayMusicGameplay();
        }
    }

    public void PlayMusicMiniGame()
    {
        PlayMusicMap();
        PlaySoundSos();
    }

    /// <summary>Lets the player hear the music's volume while it is being chosen.</summary>
    public void PlayMusicRealtime(float volume)
    {
        const string Name = nameof(AudioType.Music_map);
        if (!lstAudioPlay.TryGetValue(Name, out var source))
        {
            if (FindSound(Name) is not { } first)
            {
                return;
            }
            source = first;
            source.Loops = lstDefineAudioLoop.Contains(Name);
            lstAudioPlay.Add(Name, source);
            volume = AudioConstant.GetMusicVolume();
        }
        source.Volume = volume;
        if (!source.IsOn)
        {
            source.Play();
        }
    }

    public void PlaySoundGamewin()
    {
        StopAllMusic();
        PlayMusicNormal(AudioType.Sound_gamewin);
    }

    /// <summary>Everything pauses; only what may be heard in a pause begins until the next level.</summary>
    public void PlaySoundGameLose()
    {
        PauseAllMusic();
        PlayMusicNormal(AudioType.Sound_gamelose);
    }

    /// <summary>The sound follows the popup half a second later.</summary>
    public void Sound_Popup_SellectLevel() =>
        CallLater(nameof(Sound_Popup_SellectLevel), 0.5f, () => PlayMusicNormal(AudioType.Sound_Popup_SellectLevel));

    private void Begin(AudioType tune)
    {
        StopAllMusic();
        // It may play in the other order than the last time.
        lstAudioPlay.Remove(tune.ToString());
        PlayMusicNormal(tune);
    }

    /// <summary>At every other level a tune plays its phrases in their second order, if it has one.</summary>
    private static SoundSource? FindSound(string name)
    {
        var second = SoundFile.SecondOrder(name);
        // In a ward it is the level that is played, elsewhere the one that comes next.
        var level = name == Tune.ToString() ? GameSetting.Level : GameData.OnGetLevel();
        var isSecond = level % 2 == 0 && ContentStore.Shared.Files($"sounds/{second}.").Any();
        return Sounds.Find(isSecond ? second : name);
    }
}
