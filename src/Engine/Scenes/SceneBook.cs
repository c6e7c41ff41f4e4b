namespace Lumaren.Engine;

/// <summary>All scenes by name, and the change from one to the next.</summary>
public sealed class SceneBook
{
    private readonly Dictionary<string, (Func<SceneObject> Build, Action? Prepare)> _scenes = [];
    private readonly List<SceneLoad> _loading = [];

    /// <summary>A scene has been placed: its objects are enabled, none has started.</summary>
    public event Action<string>? Opened;

    /// <summary>The name of the scene that is shown, empty before the first one.</summary>
    public string Shown { get; private set; } = "";

    /// <summary>Writes a scene into the book. <paramref name="prepare"/> runs in the background and must not touch objects.</summary>
    public void Add(string name, Func<SceneObject> build, Action? prepare = null) => _scenes[name] = (build, prepare);

    public bool Has(string name) => _scenes.ContainsKey(name);

    /// <summary>Begins to load a scene; it opens between two frames as soon as it is prepared and may.</summary>
    public SceneLoad Load(string name)
    {
        if (!_scenes.TryGetValue(name, out var scene))
        {
            throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        }
        var prepare = scene.Prepare ?? (static () => { });
        var load = new SceneLoad(name, World.Current.Options.Background ? Task.Run(prepare) : RunNow(prepare));
        _loading.Add(load);
        return load;
    }

    internal void OpenReady()
    {
        for (var i = 0; i < _loading.Count; i++)
        {
            var load = _loading[i];
            if (load is { MayOpen: true, IsPrepared: true })
            {
                _loading.RemoveAt(i--);
                Open(load);
            }
        }
    }

    private static Task RunNow(Action prepare)
    {
        try
        {
            prepare();
            return Task.CompletedTask;
        }
        catch (Exception failure)
        {
            return Task.FromException(failure);
        }
    }

    private void Open(SceneLoad load)
    {
        if (load.Failure is { } failure)
        {
            Log.Error($"Preparing the scene {load.Name} failed; it opens with what there is", failure);
        }
        World.Current.RemoveSceneObjects();
        Shown = load.Name;
        Try("Building", load.Name, name => World.Place(_scenes[name].Build()));
        load.IsOpen = true;
        foreach (var hear in (Opened?.GetInvocationList() ?? []).Cast<Action<string>>())
        {
            Try("Hearing of", load.Name, hear);
        }
    }

    /// <summary>As with components, one that fails must not take the game down.</summary>
    private static void Try(string what, string scene, Action<string> step)
    {
        try
        {
            step(scene);
        }
        catch (Exception failure) when (!World.Current.Options.Strict)
        {
            Log.Error($"{what} the scene {scene} failed", failure);
        }
    }
}
