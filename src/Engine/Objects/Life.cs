/*
 * Moves each component between the states New, Created, On and Gone, calling its callback at each
 * step. Switching an object or a component leads to Apply, which creates first and then settles:
 * what is wanted becomes On, the rest falls back to Created. Removal from the world runs SwitchOff
 * before End, so OnDisable comes before OnDestroy. The state is set before its callback runs, so a
 * nested call does not repeat the step, nor is a failed callback tried again.
 */
namespace Lumaren.Engine;

/// <summary>
/// Takes components through their life. Within a tree that is switched on, all components are created before the first
/// one is enabled, so that each finds the others ready.
/// </summary>
internal static class Life
{
    /// <summary>Brings a tree to what its switches say.</summary>
    public static void Apply(SceneObject tree)
    {
        if (!tree.ActiveInScene)
        {
            SwitchOff(tree);
            return;
        }
        var all = new List<Component>();
        // The list is a copy, so callbacks may add components meanwhile; SceneObject.Add takes
        // those through Apply itself.
        Collect(tree, all);
        foreach (var component in all)
        {
            Create(component);
        }
        foreach (var component in all)
        {
            Settle(component);
        }
    }

    public static void Apply(Component component)
    {
        Create(component);
        Settle(component);
    }

    public static void SwitchOff(SceneObject tree)
    {
        // Callbacks may change the tree, so the lists are read by index.
        for (var i = 0; i < tree.Components.Count; i++)
        {
            Disable(tree.Components[i]);
        }
        for (var i = 0; i < tree.Children.Count; i++)
        {
            SwitchOff(tree.Children[i]);
        }
    }

    public static void End(SceneObject tree)
    {
        for (var i = 0; i < tree.Components.Count; i++)
        {
            var component = tree.Components[i];
            // A component still New never had OnCreate, so it gets no OnDestroy either.
            if (component.State is LifeState.New or LifeState.Gone)
            {
                continue;
            }
            component.State = LifeState.Gone;
            Guard.Call(component, nameof(Component.OnDestroy), static c => c.OnDestroy());
        }
        for (var i = 0; i < tree.Children.Count; i++)
        {
            End(tree.Children[i]);
        }
    }

    private static void Collect(SceneObject tree, List<Component> into)
    {
        into.AddRange(tree.Components);
        foreach (var child in tree.Children)
        {
            if (child.Active)
            {
                Collect(child, into);
            }
        }
    }

    private static void Create(Component component)
    {
        // Enabled is not asked here: a component that is switched off is still created, but not
        // enabled.
        if (component.State == LifeState.New && component.Object.ActiveInScene)
        {
            component.State = LifeState.Created;
            Guard.Call(component, nameof(Component.OnCreate), static c => c.OnCreate());
        }
    }

    private static void Settle(Component component)
    {
        // Read afresh for each component, since an earlier callback may have switched it or its
        // object off.
        var wanted = component.Enabled && component.Object is { ActiveInScene: true, IsLive: true };
        if (!wanted)
        {
            Disable(component);
        }
        else if (component.State == LifeState.Created)
        {
            component.State = LifeState.On;
            World.Current.Enter(component);
            Guard.Call(component, nameof(Component.OnEnable), static c => c.OnEnable());
        }
    }

    private static void Disable(Component component)
    {
        if (component.State != LifeState.On)
        {
            return;
        }
        // Back to Created, not New, so switching on again calls OnEnable without a second
        // OnCreate.
        component.State = LifeState.Created;
        World.Current.Exit(component);
        Guard.Call(component, nameof(Component.OnDisable), static c => c.OnDisable());
        // Comes after OnDisable, so routines started in that callback end too.
        World.Current.Routines.StopAll(component);
    }
}
