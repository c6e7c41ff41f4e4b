namespace Lumaren.Game;

/// <summary>One of the player's volumes, from 0 to 1.</summary>
/// <param name="Get">How loud it is.</param>
/// <param name="Set">Makes it so loud, and lets it be heard.</param>
/// <param name="Chosen">How loud it is whenever it is on.</param>
/// <param name="Choose">Remembers that.</param>
public sealed record Volume(Func<float> Get, Action<float> Set, Func<float> Chosen, Action<float> Choose)
{
    /// <summary>Steps down to nothing leave a rest that nobody hears.</summary>
    public const float Faintest = 0.01f;

    private const float Least = 0.1f;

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

    /// <summary>Switched on again, it is as loud as the player chose last, and never silent.</summary>
    public float WhenOn => Chosen() is > Faintest and var chosen ? chosen : Least;
}
