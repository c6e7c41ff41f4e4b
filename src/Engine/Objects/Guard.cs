namespace Lumaren.Engine;

/// <summary>
/// One broken component must not take the game down: its failure is logged with its place and all others go on.
/// Tests ask for strictness and see the failure itself.
/// </summary>
internal static class Guard
{
    public static void Call(Component component, string step, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception failure) when (!World.Current.Options.Strict)
        {
            Log.Error($"{component.GetType().Name}.{step} on {component.Carrier} failed", failure);
        }
    }
}
