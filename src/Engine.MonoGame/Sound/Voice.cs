using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Lumaren.Engine.MonoGame;

/// <summary>Plays one sound source. Its samples are unpacked beside the game when it is first started.</summary>
internal sealed class Voice(SoundSource source)
{
    /// <summary>The speakers are a little behind the game; a sound that was so near its end may ring out.</summary>
    private const float Tail = 0.25f;
    /// <summary>Seconds in which a sound fades that is cut off, or it would end with a crack.</summary>
    private const float FadeOut = 0.25f;

    private Task<SoundEffect?>? _loading;
    private SoundEffectInstance? _sound;
    /// <summary>What was cut off and is still heard.</summary>
    private SoundEffectInstance? _fading;
    private float _fadingVolume;
    private int _starts;
    private float _lastTime;
    private bool _isMusic;

    /// <summary>Music that ends is a fanfare: tunes step back for it.</summary>
    public bool IsFanfare => _isMusic && !source.Loops && source.IsPlaying;

    /// <param name="seconds">Since the last call.</param>
    /// <param name="tunes">How much of its volume a tune has now.</param>
    /// <param name="isGamePaused">The window is not looked at.</param>
    public void Follow(float seconds, float tunes, bool isGamePaused)
    {
        Fade(seconds);
        if (source.IsOn && _sound is null)
        {
            _loading ??= Task.Run(Load);
            _sound = _loading.IsCompletedSuccessfully ? _loading.Result?.CreateInstance() : null;
        }
        if (_sound is null)
        {
            return;
        }
        if (!source.IsOn)
        {
            if (_lastTime < source.Length - Tail || source.Loops)
            {
                CutOff();
            }
            return;
        }
        Follow(_sound, _isMusic && source.Loops ? tunes : 1, isGamePaused);
    }

    /// <summary>A device that has gone has stopped everything. What soon ends is left out.</summary>
    public void BeginAnew() => _starts = source.Loops && _sound?.State == SoundState.Stopped ? 0 : _starts;

    private void Follow(SoundEffectInstance sound, float share, bool isGamePaused)
    {
        if (_starts != source.Starts)
        {
            CutOff();
            sound = _sound ??= _loading!.Result!.CreateInstance();
            sound.Volume = Math.Clamp(source.Volume * share, 0, 1);
            sound.IsLooped = source.Loops;
            if (!TryPlay(sound))
            {
                return;
            }
            _starts = source.Starts;
        }
        _lastTime = source.Time;
        sound.Volume = Math.Clamp(source.Volume * share, 0, 1);
        if (source.IsPaused || isGamePaused)
        {
            sound.Pause();
        }
        else if (sound.State == SoundState.Paused)
        {
            sound.Resume();
        }
    }

    /// <summary>What is heard now fades; the next start has the other instance.</summary>
    private void CutOff()
    {
        if (_sound is { State: SoundState.Playing } heard)
        {
            _fading?.Stop();
            (_sound, _fading, _fadingVolume) = (_fading, heard, heard.Volume);
        }
        else
        {
            _sound?.Stop();
        }
    }

    private void Fade(float seconds)
    {
        if (_fading is not { State: SoundState.Playing })
        {
            return;
        }
        _fading.Volume = Math.Max(0, _fading.Volume - _fadingVolume * seconds / FadeOut);
        if (_fading.Volume <= 0)
        {
            _fading.Stop();
        }
    }

    /// <summary>Devices play only so many sounds at once; one more waits until there is room.</summary>
    private static bool TryPlay(SoundEffectInstance sound)
    {
        try
        {
            sound.Play();
            return true;
        }
        catch (InstancePlayLimitException)
        {
            return false;
        }
    }

    private SoundEffect? Load()
    {
        if (SoundLibrary.Load(source.Name) is not { Samples.Length: > 0 } file)
        {
            return null;
        }
        _isMusic = file.Channels == 2;
        var samples = _isMusic ? file.Samples : OnBothSides(file.Samples);
        return new SoundEffect(MemoryMarshal.AsBytes(samples.AsSpan()).ToArray(), file.Rate, AudioChannels.Stereo);
    }

    /// <summary>Devices take a single channel for something in the room around the player, and play it softer than it is.</summary>
    private static short[] OnBothSides(short[] samples)
    {
        var both = new short[samples.Length * 2];
        for (var i = 0; i < both.Length; i++)
        {
            both[i] = samples[i / 2];
        }
        return both;
    }
}
