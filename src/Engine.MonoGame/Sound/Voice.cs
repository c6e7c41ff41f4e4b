using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Lumaren.Engine.MonoGame;

/// <summary>Plays one sound source. Its samples are unpacked beside the game when it is first started.</summary>
internal sealed class Voice(SoundSource source)
{
    /// <summary>The speakers are a little behind the game; a sound that was so near its end may ring out.</summary>
    private const float Tail = 0.25f;

    private Task<SoundEffect?>? _loading;
    private SoundEffectInstance? _sound;
    private int _starts;
    private float _lastTime;

    public void Follow(bool isGamePaused)
    {
        if (source.IsOn && _sound is null)
        {
            _loading ??= Task.Run(() => Load(source.Name));
            _sound = _loading.IsCompletedSuccessfully ? _loading.Result?.CreateInstance() : null;
        }
        if (_sound is not null)
        {
            Follow(_sound, isGamePaused);
        }
    }

    private void Follow(SoundEffectInstance sound, bool isGamePaused)
    {
        if (!source.IsOn)
        {
            if (sound.State != SoundState.Stopped && (_lastTime < source.Length - Tail || source.Loops))
            {
                sound.Stop();
            }
            return;
        }
        _lastTime = source.Time;
        sound.Volume = Math.Clamp(source.Volume, 0, 1);
        if (_starts != source.Starts)
        {
            sound.Stop();
            sound.IsLooped = source.Loops;
            if (!TryPlay(sound))
            {
                return;
            }
            _starts = source.Starts;
        }
        if (source.IsPaused || isGamePaused)
        {
            sound.Pause();
        }
        else if (sound.State == SoundState.Paused)
        {
            sound.Resume();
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

    private static SoundEffect? Load(string name) => SoundLibrary.Load(name) is { Samples.Length: > 0 } file
        ? new SoundEffect(MemoryMarshal.AsBytes(file.Samples.AsSpan()).ToArray(), file.Rate, (AudioChannels)file.Channels)
        : null;
}
