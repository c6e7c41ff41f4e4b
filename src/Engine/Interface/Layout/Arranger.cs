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

    /// <summary>Brings boxes up to date, those within others first, until nothing changes any more.</summary>
    internal static void ArrangeAll(List<Arranger> arrangers)
    {
        for (var (pass, changed) = (0, true); changed && pass < MostPasses; pass++)
        {
            changed = false;
            for (var i = 0; i < arrangers.Count; i++)
            {
                changed |= arrangers[i].IsOn && arrangers[i].Update();
            }
        }
    }

    /// <summary>Finds all arrangers of a tree, those within others first.</summary>
    internal static void Collect(SceneObject thing, List<Arranger> into)
    {
        foreach (var child in thing.Children)
        {
            Collect(child, into);
        }
        foreach (var component in thing.Components)
        {
            if (component is Arranger arranger)
            {
                into.Add(arranger);
            }
        }
    }

    /// <summary>A number that changes with everything that the rule depends on.</summary>
    protected abstract int Signature();

    protected abstract void Arrange();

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
