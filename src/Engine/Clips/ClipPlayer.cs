namespace Lumaren.Engine;

/// <summary>Plays clips by name on the parts below its object. What a clip has changed stays so at its end.</summary>
public sealed class ClipPlayer(params ReadOnlySpan<Clip> clips) : Component
{
    private readonly Clip[] _clips = clips.ToArray();
    private readonly Dictionary<Clip, ClipPart[]> _parts = [];
    private readonly Dictionary<SceneObject, Vector2> _places = [];
    private Clip? _clip;
    private float _time;
    private float _told;
    private int _plays;

    /// <summary>Hears the words that clips say.</summary>
    public event Action<string>? Noticed;

    /// <summary>Hears the name of a clip each time it reaches its end.</summary>
    public event Action<string>? Completed;

    /// <summary>A clip that plays whenever the object is switched on.</summary>
    public string? Auto { get; init; }

    /// <summary>Speed of all clips; 0 freezes them.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Goes on while game time is slowed or stopped.</summary>
    public bool OnRealTime { get; set; }

    /// <summary>The clip that is playing, or null.</summary>
    public string? Playing => _clip?.Name;

    /// <summary>Plays a clip from its start; the parts take on its first keys at once.</summary>
    public void Play(string name)
    {
        _clip = Find(name);
        _time = 0;
        _told = -1;
        _plays++;
        Show(_clip, 0);
    }

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop() => _clip = null;

    /// <summary>Seconds that a clip takes.</summary>
    public float Length(string name)
    {
        var clip = Find(name);
        return clip.Length / clip.Speed;
    }

    protected internal override void OnEnable()
    {
        if (Auto is not null)
        {
            Play(Auto);
        }
    }

    protected internal override void OnFrame()
    {
        if (_clip is not { } clip)
        {
            return;
        }
        _time += (OnRealTime ? Clock.RealDelta : Clock.Delta) * Speed * clip.Speed;
        while (_time >= clip.Length)
        {
            Show(clip, clip.Length);
            if (!Tell(clip, clip.Length))
            {
                return;
            }
            var goesOn = clip is { Loops: true, Length: > 0 };
            (_clip, _time, _told) = (goesOn ? clip : null, _time - clip.Length, -1);
            var play = _plays;
            Completed?.Invoke(clip.Name);
            if (!goesOn || _clip != clip || play != _plays)
            {
                return;
            }
        }
        Show(clip, _time);
        Tell(clip, _time);
    }

    /// <summary>Says all words up to a time. False when a listener changed what is played.</summary>
    private bool Tell(Clip clip, float until)
    {
        var play = _plays;
        foreach (var (time, word) in clip.Words)
        {
            if (time > _told && time <= until)
            {
                _told = time;
                Noticed?.Invoke(word);
                if (_clip != clip || play != _plays)
                {
                    return false;
                }
            }
        }
        return true;
    }

    private void Show(Clip clip, float time)
    {
        if (!_parts.TryGetValue(clip, out var parts))
        {
            _parts[clip] = parts = [.. clip.Tracks.Select(Bind)];
        }
        foreach (var part in parts)
        {
            part.Show(time);
        }
    }

    private ClipPart Bind(ClipTrack track)
    {
        var thing = Object;
        foreach (var name in track.Part.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            thing = thing.Find(name)
                ?? throw new InvalidOperationException($"{Object} has no part \"{track.Part}\" for its clips.");
        }
        if (!_places.TryGetValue(thing, out var place))
        {
            _places[thing] = place = thing.LocalPosition;
        }
        return new(track, thing, place);
    }

    private Clip Find(string name) => Array.Find(_clips, clip => clip.Name == name)
        ?? throw new ArgumentException($"{Object} has no clip \"{name}\".", nameof(name));
}
