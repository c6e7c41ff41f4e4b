namespace Lumaren.Engine;

/// <summary>A scene on its way: it is prepared in the background and can be held until a word is given.</summary>
public sealed class SceneLoad
{
    private const float Prepared = 0.9f;

    private readonly Task _preparing;

    internal SceneLoad(string name, Task preparing)
    {
        Name = name;
        _preparing = preparing;
    }

    public string Name { get; }

    /// <summary>False holds the scene at 90 %.</summary>
    public bool MayOpen { get; set; } = true;

    /// <summary>The new scene is in place.</summary>
    public bool IsOpen { get; internal set; }

    /// <summary>From 0 to 1; at 0.9 the scene only waits for its word.</summary>
    public float Progress => IsOpen ? 1 : IsPrepared ? Prepared : 0;

    internal bool IsPrepared => _preparing.IsCompleted;

    internal Exception? Failure => _preparing.Exception?.InnerException;
}
