namespace Lumaren.Engine;

/// <summary>
/// Places or sizes boxes by rule. It acts only when something it depends on has changed, so between changes its boxes can
/// be moved freely.
/// </summary>
public abstract class Arranger : Component
{
    private const int MostPasses = 6;

    private int _seen;

    protected Box Box => (Box)Object;

    /// <summary>Brings a tree up to date from the inside out, until nothing changes any more.</summary>
    internal static void ArrangeAll(SceneObject tree)
    {
        for (var pass = 0; pass < MostPasses && Visit(tree); pass++)
        {
        }
    }

    /// <summary>A number that changes with everything that the rule depends on.</summary>
    protected abstract int Signature();

    protected abstract void Arrange();

    private static bool Visit(SceneObject thing)
    {
        var changed = false;
        for (var i = 0; i < thing.Children.Count; i++)
        {
            var child = thing.Children[i];
            if (child.Active)
            {
                changed |= Visit(child);
            }
        }
        for (var i = 0; i < thing.Components.Count; i++)
        {
            if (thing.Components[i] is Arranger { IsOn: true } arranger)
            {
                changed |= arranger.Update();
            }
        }
        return changed;
    }

    private bool Update()
    {
        if (Signature() == _seen)
        {
            return false;
        }
        Arrange();
        _seen = Signature();
        return true;
    }
}
