namespace Lumaren.Engine;

/// <summary>The sounds and the music of the running game, each by its name with one source.</summary>
public sealed class Sounds
{
    private readonly Dictionary<string, SoundSource?> _byName = [];
    private readonly List<SoundSource> _all = [];
    private readonly Func<string, float?> _length;

    internal Sounds(Func<string, float?> length) => _length = length;

    /// <summary>Every source that was ever asked for.</summary>
    public IReadOnlyList<SoundSource> Sources => _all;

    private static Sounds Running => World.Current.Sounds;

    /// <summary>The source of this sound; null when there is no such sound.</summary>
    public static SoundSource? Find(string name) => Running.FindSource(name);

    /// <summary>Starts a sound; one that is playing starts over. An unknown name is silent.</summary>
    public static void Play(string name, float volume = 1, bool loop = false)
    {
        if (Find(name) is { } source)
        {
            (source.Volume, source.Loops) = (volume, loop);
            source.Play();
        }
    }

    public static void Stop(string name) => Find(name)?.Stop();

    internal void Step(float seconds)
    {
        foreach (var source in _all)
        {
            source.Advance(seconds);
        }
    }

    private SoundSource? FindSource(string name)
    {
        if (!_byName.TryGetValue(name, out var source))
        {
            if (_length(name) is { } seconds)
            {
                source = new SoundSource(name, seconds);
                _all.Add(source);
            }
            _byName.Add(name, source);
        }
        return source;
    }
}
