namespace Lumaren.Game;

/// <summary>The player's volumes, and whether the game is heard at all.</summary>
public static class AudioConstant
{
    public static AudioState audioState { get; private set; }

    private static DataCommon Store => DataManager.GetDataModel().common;

    private static TableGameConfig Defaults => GameConfigManager.Instance.tableGameConfig;

    public static void SetAudioState(AudioState state) => audioState = state;

    public static float GetMusicVolume() => Store.GetFloat("music_volume", Defaults.MusicVolume);

    public static void SetMusicVolume(float volume) => Set("music_volume", volume);

    public static float GetSoundVolume() => Store.GetFloat("sound_volume", Defaults.SoundVolume);

    public static void SetSoundVolume(float volume) => Set("sound_volume", volume);

    /// <summary>The volume that comes back when music is switched on again.</summary>
    public static float GetMusicVolumeFix() => Store.GetFloat("music_volume_fix", Defaults.MusicVolume);

    public static void SetMusicVolumeFix(float volume) => Set("music_volume_fix", volume);

    /// <summary>The volume that comes back when sounds are switched on again.</summary>
    public static float GetSoundVolumeFix() => Store.GetFloat("sound_volume_fix", Defaults.SoundVolume);

    public static void SetSoundVolumeFix(float volume) => Set("sound_volume_fix", volume);

    /// <summary>They are part of the progress, but whoever only mutes the game has not played.</summary>
    private static void Set(string key, float volume) => DataSyncUtils.ByItself(() => Store.SetFloat(key, volume));
}
