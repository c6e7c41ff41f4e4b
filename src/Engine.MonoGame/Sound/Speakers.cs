using Microsoft.Xna.Framework.Audio;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// Lets the player hear what the game's sound sources say. The device is opened beside the game, which is silent until there is one.
/// </summary>
internal sealed class Speakers
{
    /// <summary>What is left of a tune while a fanfare is heard.</summary>
    private const float BehindFanfare = 0.35f;
    private const float SecondsToStepBack = 0.3f;
    private const float SecondsToReturn = 2.5f;
    private const float SecondsBetweenLooks = 2;

    /// <summary>Not between two clicks: wireless headphones swallow the first moment after a rest.</summary>
    private const float SilenceBeforeRest = 30;

    private readonly List<Voice> _voices = [];
    private readonly Task<bool> _opening = Task.Run(Open);
    private float _tunes = 1;
    private float _untilLook = SecondsBetweenLooks;
    private float _silence;
    private bool _isResting;

    /// <summary>Follows the sources: once a frame.</summary>
    /// <param name="world">Whose sounds are heard.</param>
    /// <param name="seconds">Since the last frame.</param>
    public void Follow(World world, float seconds)
    {
        if (!_opening.IsCompletedSuccessfully || !_opening.Result || Rests(world, seconds))
        {
            return;
        }
        var sources = world.Sounds.Sources;
        while (_voices.Count < sources.Count)
        {
            _voices.Add(new Voice(sources[_voices.Count]));
        }
        _untilLook -= seconds;
        if (_untilLook <= 0)
        {
            _untilLook = SecondsBetweenLooks;
            if (SoundDevice.Replace())
            {
                Log.Info("The sound comes from another device.");
                _voices.ForEach(static voice => voice.BeginAnew());
            }
        }
        _tunes = _voices.Exists(static voice => voice.IsFanfare)
            ? Math.Max(BehindFanfare, _tunes - seconds * (1 - BehindFanfare) / SecondsToStepBack)
            : Math.Min(1, _tunes + seconds * (1 - BehindFanfare) / SecondsToReturn);
        foreach (var voice in _voices)
        {
            voice.Follow(seconds, _tunes, world.IsPaused);
        }
    }

    /// <summary>Lets the device rest as long as nothing is heard.</summary>
    private bool Rests(World world, float seconds)
    {
        var isHeard = !world.IsPaused && world.Sounds.Sources.Any(static source => source is { IsPlaying: true, Volume: > 0 });
        _silence = isHeard ? 0 : _silence + seconds;
        var rests = _silence > SilenceBeforeRest;
        if (rests != _isResting)
        {
            _isResting = rests;
            SoundDevice.Rest(rests);
            Log.Info(rests ? "The sound device rests." : "The sound device is back.");
            // It may have gone meanwhile.
            _untilLook = 0;
        }
        return rests;
    }

    private static async Task<bool> Open()
    {
        try
        {
            LinuxSound.Hush();
            if (!SoundDevice.IsThere())
            {
                Log.Info("There is no sound device yet; the game is silent.");
                do
                {
                    await Task.Delay(TimeSpan.FromSeconds(SecondsBetweenLooks));
                }
                while (!SoundDevice.IsThere());
            }
            SoundEffect.Initialize();
            SoundDevice.Listen();
            return true;
        }
        catch (Exception failure) when (failure is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            Log.Info("The sound does not work; the game is silent.");
            return false;
        }
    }
}
