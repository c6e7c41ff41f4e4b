namespace Lumaren.Engine;

// The objects of the running game: how they come, are found, and go.
public sealed partial class World
{
    private readonly List<SceneObject> _roots = [];
    private readonly List<SceneObject> _leaving = [];

    /// <summary>The objects without a parent.</summary>
    public IReadOnlyList<SceneObject> Roots => _roots;

    /// <summary>Places a tree in the game. All its components are created and enabled before this returns.</summary>
    public static T Place<T>(T tree, SceneObject? parent = null) where T : SceneObject
    {
        if (parent is not null)
        {
            parent.Add(tree);
        }
        else
        {
            Current.AddRoot(tree);
            tree.GoLive();
        }
        return tree;
    }

    /// <summary>The first component of this kind that is in the game and on.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in Current._roots)
        {
            if (!root.IsDestroyed && root.FindAll<T>().FirstOrDefault(static found => found is not Component { IsOn: false }) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>Removes everything that is not kept across scenes.</summary>
    internal void RemoveSceneObjects()
    {
        foreach (var root in _roots.ToArray())
        {
            if (!root.IsKept)
            {
                root.Destroy();
            }
        }
        RemoveLeaving();
    }

    internal void AddRoot(SceneObject root)
    {
        if (!_roots.Contains(root))
        {
            _roots.Add(root);
        }
    }

    internal void RemoveRoot(SceneObject root) => _roots.Remove(root);

    internal void Leave(SceneObject tree) => _leaving.Add(tree);

    private void RemoveLeaving()
    {
        for (var i = 0; i < _leaving.Count; i++)
        {
            var tree = _leaving[i];
            Life.SwitchOff(tree);
            Life.End(tree);
            tree.RemoveFromParent();
        }
        _leaving.Clear();
    }
}
