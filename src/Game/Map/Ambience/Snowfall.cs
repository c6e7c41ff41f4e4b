namespace Lumaren.Game;

/// <summary>Snow that falls without end wherever the window looks. Near flakes are larger and faster.</summary>
public sealed class Snowfall : Drawable
{
    private const float FlakesPerUnit = 5;
    private const float Margin = 0.5f;

    private readonly Picture _flake = Pictures.Get("map/flake");

    protected override void Draw(DrawBatch batch)
    {
        var camera = World.Current.Camera;
        var height = 2 * (camera.HalfHeight + Margin);
        var width = height * camera.Aspect;
        var corner = camera.Position - new Vector2(width, height) / 2;
        var time = (float)Clock.GameTime;
        for (var i = (int)(width * FlakesPerUnit); i > 0; i--)
        {
            // Steps of the golden ratio and its like spread the flakes evenly, and each keeps its own.
            var near = i * 0.618034f % 1;
            var x = i * 0.754878f * width + Object.Position.X + MathF.Sin(time * 0.6f + i) * 0.3f - time * 0.15f;
            var y = i * 0.569840f * height + Object.Position.Y - time * (0.5f + near * 0.9f);
            var place = Matrix3x2.CreateScale((0.4f + near * 0.9f) * Picture.UnitsPerPixel)
                * Matrix3x2.CreateTranslation(corner.X + Within(x - corner.X, width), corner.Y + Within(y - corner.Y, height));
            batch.Draw(_flake, place, Colour.White.WithOpacity(0.5f + near * 0.45f));
        }
    }

    private static float Within(float value, float size) => value - MathF.Floor(value / size) * size;
}
