namespace Lumaren.Game;

/// <summary>The sparks at the feet of everybody who hurries because of the shoes boost.</summary>
public sealed class QuickShoes : SceneObject
{
    public QuickShoes() : base("quick shoes")
    {
        LocalPosition = new(0, 0.08f);
        Active = GameSetting.isUsingRocket;
        Add(new Particles("ui/spark")
        {
            Layer = Layer.Gameplay,
            Loops = true,
            Rate = 34,
            Life = (0.3f, 0.6f),
            Shape = ParticleShape.Box(36, 14),
            Speed = (10, 50),
            Direction = 90,
            Size = (1.1f, 2),
            Sizes = [1, 0],
            StaysBehind = true,
        });
    }
}
