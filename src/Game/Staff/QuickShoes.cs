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
            Loops = true,
            Rate = 26,
            Life = (0.25f, 0.5f),
            Shape = ParticleShape.Box(36, 14),
            Speed = (10, 50),
            Direction = 90,
            Size = (0.6f, 1.1f),
            Sizes = [1, 0],
            Tints = [Palette.Butter, Palette.Coral, Palette.Paper],
            StaysBehind = true,
        });
    }
}
