namespace Lumaren.Game;

/// <summary>The short effects side by side, for pictures of them.</summary>
internal static class EffectPage
{
    [Template("Gallery/Effects")]
    internal static SceneObject Template() => new Box("Effects")
    {
        Show(EffectInit.Upgraded(), -500),
        Show(EffectInit.Eased(), 0),
        Show(EffectInit.StationRing(), 500),
    };

    private static Box Show(SceneObject effect, float x) => new(effect.Name, (0, 0), at: (x, 0)) { effect };
}
