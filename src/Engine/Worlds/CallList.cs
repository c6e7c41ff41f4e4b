using System.Reflection;

namespace Lumaren.Engine;

/// <summary>The components that want a call each frame; those that do not override the step are never asked.</summary>
internal sealed class CallList(string step, Action<Component> call)
{
    private readonly Dictionary<Type, bool> _wanted = [];
    private readonly List<Component?> _components = [];
    private bool _hasGaps;

    public void Add(Component component)
    {
        if (Wants(component.GetType()))
        {
            _components.Add(component);
        }
    }

    public void Remove(Component component)
    {
        if (Wants(component.GetType()) && _components.IndexOf(component) is >= 0 and var place)
        {
            _components[place] = null;
            _hasGaps = true;
        }
    }

    public void Run()
    {
        // Whoever is switched on during the run is called from the next frame on.
        var count = _components.Count;
        for (var i = 0; i < count; i++)
        {
            if (_components[i] is { } component)
            {
                Guard.Call(component, step, call);
            }
        }
        if (_hasGaps)
        {
            _components.RemoveAll(static component => component is null);
            _hasGaps = false;
        }
    }

    private bool Wants(Type type)
    {
        if (!_wanted.TryGetValue(type, out var wants))
        {
            const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
            wants = type.GetMethod(step, Any, [])!.DeclaringType != typeof(Component);
            _wanted.Add(type, wants);
        }
        return wants;
    }
}
