using System.Collections;

namespace Lumaren.Engine;

/// <summary>
/// A thing in the game: a place in the tree, a position, and components that make it do something. A tree is written
/// as one nested initialiser and does nothing until it is placed in the running game.
/// </summary>
public partial class SceneObject(string name) : IEnumerable<SceneObject>
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public string Name { get; set; } = name;

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    /// <summary>In the running game; a tree that is only written down is not.</summary>
    public bool IsLive { get; private set; }

    /// <summary>Destroyed objects stay in place until the frame ends, but count as missing at once.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>Stays when another scene opens. Only objects without a parent can be kept.</summary>
    public bool IsKept { get; private set; }

    /// <summary>The canvas on this object: it draws everything from here down.</summary>
    internal Canvas? OwnCanvas { get; set; }

    /// <summary>This object's own switch. It is on in the scene when all its parents are on as well.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
            {
                return;
            }
            _active = value;
            if (IsLive && Parent is null or { ActiveInScene: true })
            {
                Life.Apply(this);
            }
        }
    }

    public bool ActiveInScene => _active && (Parent?.ActiveInScene ?? true);

    /// <summary>Adds a component; on a live object it is created and enabled before this returns.</summary>
    public void Add(Component component)
    {
        component.CarryBy(this);
        _components.Add(component);
        if (IsLive && ActiveInScene)
        {
            Life.Apply(component);
        }
    }

    /// <summary>Adds a child at the end, in front of its brothers.</summary>
    public void Add(SceneObject child) => child.MoveTo(this, keepPlace: false);

    /// <summary>Gives this object another parent, or none. By default it stays where it is seen.</summary>
    public void MoveTo(SceneObject? parent, bool keepPlace = true)
    {
        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
            {
                throw new InvalidOperationException($"{Name} cannot stand below itself.");
            }
        }
        var seen = keepPlace ? Matrix : default;
        Parent?._children.Remove(this);
        if (Parent is null && IsLive)
        {
            World.Current.RemoveRoot(this);
        }
        Parent = parent;
        parent?._children.Add(this);
        MarkMoved();
        if (keepPlace)
        {
            PlaceAs(seen);
        }
        if (parent is { IsLive: true } || IsLive)
        {
            if (parent is null)
            {
                World.Current.AddRoot(this);
            }
            // What is on already is not switched on again, but may come to another canvas.
            World.Current.Arrangements += keepPlace ? 1 : 0;
            GoLive();
        }
    }

    /// <summary>The place among its brothers: 0 is drawn first, behind the others.</summary>
    public int Place
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is { } parent)
            {
                parent._children.Remove(this);
                parent._children.Insert(Math.Clamp(value, 0, parent._children.Count), this);
            }
        }
    }

    /// <summary>Keeps this object when another scene opens; refused for an object with a parent.</summary>
    public void Keep() => IsKept |= Parent is null;

    /// <summary>Takes this object and all below it out of the game at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
        {
            return;
        }
        MarkDestroyed();
        if (IsLive)
        {
            World.Current.Leave(this);
        }
    }

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => _children.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => _children.GetEnumerator();

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    internal void GoLive()
    {
        SetLive();
        if (ActiveInScene)
        {
            Life.Apply(this);
        }
        else
        {
            Life.SwitchOff(this);
        }
    }

    internal void RemoveFromParent()
    {
        Parent?._children.Remove(this);
        if (Parent is null)
        {
            World.Current.RemoveRoot(this);
        }
    }

    private void SetLive()
    {
        IsLive = true;
        foreach (var child in _children)
        {
            child.SetLive();
        }
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var child in _children)
        {
            child.MarkDestroyed();
        }
    }
}
