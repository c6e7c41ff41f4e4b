namespace Lumaren.Engine;

// Looks for things on an object and below it.
public partial class SceneObject
{
    /// <summary>The first component of this kind on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The first component of this kind on this object or below it.</summary>
    public T? Find<T>() where T : class
    {
        if (Get<T>() is { } own)
        {
            return own;
        }
        foreach (var child in _children)
        {
            if (child.Find<T>() is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>All components of this kind on this object and below it, from top to bottom.</summary>
    public IEnumerable<T> FindAll<T>() where T : class =>
        _components.OfType<T>().Concat(_children.SelectMany(child => child.FindAll<T>()));

    /// <summary>The first object of this name below this one.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name)
            {
                return child;
            }
            if (child.Find(name) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
