namespace Lumaren.Game;

/// <summary>What sparkles around the nurse.</summary>
public sealed class NurseEffects : Component
{
    private readonly Particles _stars = new("ui/spark", "ui/star")
    {
        Layer = Layer.Gameplay,
        Auto = false,
        Duration = 0.1f,
        Burst = 16,
        Life = (0.4f, 0.8f),
        Speed = (100, 260),
        Sizes = [0.5f, 0.8f, 0],
        Spin = (-120, 120),
        StaysBehind = true,
    };

    private readonly QuickShoes _rocket = new();

    /// <summary>Something about her has got better.</summary>
    public void Sparkle() => _stars.Play();

    /// <summary>Her shoes throw sparks as long as they are quick.</summary>
    public void ShowRocket(bool shown) => _rocket.Active = shown;

    protected override void OnCreate()
    {
        Object.Add(_rocket);
        Object.Add(new SceneObject("stars") { _stars }.At(0, 0.9f));
    }
}
