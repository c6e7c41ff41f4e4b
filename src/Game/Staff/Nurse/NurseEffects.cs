namespace Lumaren.Game;

/// <summary>What flies and sparkles around the nurse.</summary>
public sealed class NurseEffects : Component
{
    private const float HopHeight = 0.5f;

    /// <summary>Seconds until things have landed. Any longer, and she would turn away before.</summary>
    public const float HopTime = 0.2f;

    /// <summary>The middle of her tray, when she faces left.</summary>
    private static readonly Vector2 s_tray = new(-0.6f, 0.75f);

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

    /// <summary>Something about her has got better.</summary>
    public void Sparkle() => _stars.Play();

    /// <summary>Something hops onto her tray, even if she is already off again and holds it on her other side.</summary>
    public void Catch(Picture item, Vector2 from, Action landed)
    {
        var thing = World.Place(Flying(item), Object);
        thing.Position = from;
        var start = thing.LocalPosition;
        this.Count(0, 1, HopTime, Fly).With(Ease.Linear).Then(() =>
        {
            thing.Destroy();
            landed();
        });

        void Fly(float way) => thing.LocalPosition = Vector2.Lerp(start, Tray, way) + 4 * HopHeight * way * (1 - way) * Vector2.UnitY;
    }

    /// <summary>Something hops from her tray to whoever gets it.</summary>
    public void Hand(Picture item, Vector2 to)
    {
        var thing = World.Place(Flying(item), Object.Parent);
        thing.Position = Vector2.Transform(Tray, Object.Matrix);
        thing.JumpToWorld(to, HopHeight, HopTime).Then(thing.Destroy);
    }

    private static SceneObject Flying(Picture item) => new("item") { new Sprite(item) { Layer = Layer.Gameplay } };

    private Vector2 Tray => Object.Get<Figure>()!.Mirrored ? s_tray * new Vector2(-1, 1) : s_tray;

    protected override void OnCreate()
    {
        Object.Add(new QuickShoes());
        Object.Add(new SceneObject("stars") { _stars }.At(0, 0.9f));
    }
}
