namespace Lumaren.Game;

/// <summary>Clouds that drift behind the stairs.</summary>
public sealed class SeasonSky : Box
{
    private const float Wind = 9;

    private static readonly (float X, float Y, float Size)[] s_clouds = [(330, -170, 1), (660, -190, 0.7f), (1010, -130, 0.85f), (1420, -210, 0.75f)];

    public SeasonSky() : base("Sky")
    {
        foreach (var (x, y, size) in s_clouds)
        {
            Add(new Box("Cloud", (180, 80), at: (x, y), anchor: Anchor.TopLeft) { new Image("season/sky-cloud") { KeepShape = true, Colour = Colour.White.WithOpacity(0.75f) } }.Times(size));
        }
        Add(new Drift(this));
    }

    /// <summary>What leaves on the right comes back on the left.</summary>
    private sealed class Drift(SeasonSky sky) : Component
    {
        protected override void OnFrame()
        {
            foreach (var cloud in sky.Children.OfType<Box>())
            {
                var x = cloud.At.X + Wind * cloud.LocalScale.X * Clock.RealDelta;
                cloud.At = new(x > sky.Size.X ? -cloud.Size.X : x, cloud.At.Y);
            }
        }
    }
}
