namespace Lumaren.Game;

/// <summary>Plays music and sounds by name, one source for each name.</summary>
public sealed partial class AudioManager : SingletonPersistent<AudioManager>
{
    private static void Play(AudioType type, bool loop = false) { }

    private static void Stop(AudioType type) { }
}
