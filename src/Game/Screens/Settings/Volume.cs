namespace Lumaren.Game;

/// <summary>One of the player's volumes, from 0 to 1.</summary>
/// <param name="Get">How loud it is.</param>
/// <param name="Set">Makes it so loud, and lets it be heard.</param>
/// <param name="Chosen">How loud it is whenever it is on.</param>
/// <param name="Choose">Remembers that.</param>
public sealed record Volume(Func<float> Get, Action<float> Set, Func<float> Chosen, Action<float> Choose)
{
    public static readonly Volume Music = new(
        AudioConstant.GetMusicVolume,
        static volume =>
        {
            AudioConstant.SetMusicVolume(volume);
            AudioManager.Instance.PlayMusicRealtime(volume);
        },
        AudioConstant.GetMusicVolumeFix,
        AudioConstant.SetMusicVolumeFix);

    public static readonly Volume Sound = new(
        AudioConstant.GetSoundVolume, AudioConstant.SetSoundVolume, AudioConstant.GetSoundVolumeFix, AudioConstant.SetSoundVolumeFix);
}
