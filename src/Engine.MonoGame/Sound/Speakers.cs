using Microsoft.Xna.Framework.Audio;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// Lets the player hear what the game's sound sources say. The device is opened beside the game; without one it stays silent.
/// </summary>
internal sealed class Speakers
{
    private readonly List<Voice> _voices = [];
    private readonly Task<bool> _opening = Task.Run(Open);

    /// <summary>Follows the sources: once a frame.</summary>
    public void Follow(World world)
    {
        if (!_opening.IsCompletedSuccessfully || !_opening.Result)
        {
            return;
        }
        var sources = world.Sounds.Sources;
        while (_voices.Count < sources.Count)
        {
            _voices.Add(new Voice(sources[_voices.Count]));
        }
        foreach (var voice in _voices)
        {
            voice.Follow(world.IsPaused);
        }
    }

    private static bool Open()
    {
        try
        {
            LinuxSound.Hush();
            SoundEffect.Initialize();
            return true;
        }
        catch (Exception failure) when (failure is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            Log.Info("There is no sound device; the game is silent.");
            return false;
        }
    }
}
