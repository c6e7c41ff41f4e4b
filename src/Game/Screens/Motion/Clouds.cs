namespace Lumaren.Game;

/// <summary>Clouds that drift through the sky of a screen.</summary>
public sealed class Clouds : Box
{
    private const float Wind = 9;

    /// <param name="picture">A cloud, 180 x 80.</param>
    /// <param name="places">Where they are at first, from the upper left, and how large: smaller ones are further away and slower.</param>
    public Clouds(string picture, params ReadOnlySpan<(float X, float Y, float Size)> places) : base("Clouds")
    {
        foreach (var (x, y, size) in places)
        {
            Add(new Box("Cloud", (180, 80), at: (x, y), anchor: Anchor.TopLeft) { new Image(picture) { KeepShape = true, Colour = Colour.White.WithOpacity(0.75f) } }.Times(size));
        }
        Add(new Drift(this));
    }

    /// <summary>What leaves on the right comes back on the left.</summary>
    private sealed class Drift(Clouds sky) : Component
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
