namespace Lumaren.Game;

/// <summary>The sparks at the feet of everybody who hurries because of the shoes boost, from when it begins until it wears off.</summary>
public sealed class QuickShoes : SceneObject
{
    private const float Rate = 34;

    public QuickShoes() : base("quick shoes")
    {
        LocalPosition = new(0, 0.08f);
        var sparks = new Particles("ui/spark")
        {
            Stands = true,
            Loops = true,
            Rate = Rate,
            Life = (0.3f, 0.6f),
            Shape = ParticleShape.Box(36, 14),
            Speed = (10, 50),
            Direction = 90,
            Size = (1.1f, 2),
            Sizes = [1, 0],
            StaysBehind = true,
        };
        var trail = new SceneObject("sparks") { sparks };
        trail.Active = GameSetting.isUsingRocket;
        Add(trail);
        Add(new Steps(sparks));
    }

    private sealed class Steps(Particles sparks) : Component
    {
        private Vector2 _last;

        protected override void OnFrame()
        {
            sparks.Object.Active = GameSetting.isUsingRocket;
            if (!GameSetting.isUsingRocket)
            {
                return;
            }
            // They lie on the floor, behind whoever stands before them.
            sparks.Order = Object.Parent!.Get<Figure>()!.Order;
            // Whoever stands makes no sparks.
            var here = Object.Position;
            sparks.Rate = here == _last ? 0 : Rate;
            _last = here;
        }
    }
}
