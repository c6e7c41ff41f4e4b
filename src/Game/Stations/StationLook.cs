namespace Lumaren.Game;

/// <summary>How a station is seen: its pieces, the pictures of its level, and how it answers a tap.</summary>
public sealed class StationLook : Component
{
    /// <summary>The part that is the station itself.</summary>
    public const string Main = "";

    private readonly Dictionary<string, SceneObject> _parts = [];

    /// <summary>The lower left corner, from the station's place.</summary>
    public Vector2 Corner { get; set; }

    /// <summary>Nothing moves while the level pauses.</summary>
    public bool IsFrozen { get; set; }

    public void Add(string part, SceneObject piece) => _parts[part] = piece;

    /// <summary>A part that moves or changes by itself: "lid", "screen", "front".</summary>
    public SceneObject? Part(string name) => _parts.GetValueOrDefault(name);

    /// <summary>Shows a part with another picture.</summary>
    public void Show(string part, string picture)
    {
        if (Part(part)?.Get<Sprite>() is { } sprite)
        {
            sprite.Picture = Pictures.Get(picture);
        }
    }

    /// <summary>Shows the station as it is at this level; 0 is locked.</summary>
    public void ShowLevel(int level)
    {
    }

    /// <summary>Answers a tap.</summary>
    public void Squash()
    {
    }

    /// <summary>Is glad of an upgrade.</summary>
    public void Bounce()
    {
    }

    /// <summary>Grows out of the floor, new.</summary>
    public void Appear(int level) => ShowLevel(level);

    /// <summary>Throws sparks.</summary>
    public void Sparkle()
    {
    }
}
