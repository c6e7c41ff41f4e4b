namespace Lumaren.Game;

/// <summary>Snow or rain that falls without end wherever the window looks. What is near is larger and faster.</summary>
/// <param name="isRain">Drops in a hurry instead of flakes that sway.</param>
/// <param name="flake">What falls if it is no rain: best a picture from a sheet that is there anyway.</param>
public sealed class Snowfall(bool isRain = false, string flake = "map/flake") : Drawable
{
    private const float FlakesPerUnit = 5;
    private const float DropsPerUnit = 9;
    private const float Margin = 0.5f;

    /// <summary>Half the height of the usual view. A closer one shows a part of the same snow: no flake jumps while the camera flies.</summary>
    private const float UsualView = 5;

    private const float RainPace = 7;
    private const float Slant = 0.2f;

    private readonly Picture _flake = Pictures.Get(isRain ? "effects/streak" : flake);

    protected override void Draw(DrawBatch batch)
    {
        var camera = World.Current.Camera;
        var height = 2 * (Math.Max(camera.HalfHeight, UsualView) + Margin);
        var width = height * camera.Aspect;
        var corner = camera.Position - new Vector2(width, height) / 2;
        var time = (float)Clock.GameTime;
        for (var i = (int)(width * (isRain ? DropsPerUnit : FlakesPerUnit)); i > 0; i--)
        {
            // Steps of the golden ratio and its like spread the flakes evenly, and each keeps its own.
            var near = i * 0.618034f % 1;
            var fallen = time * (0.5f + near * 0.9f) * (isRain ? RainPace : 1);
            var drift = isRain ? -fallen * Slant : MathF.Sin(time * 0.6f + i) * 0.3f - time * 0.15f;
            var x = i * 0.754878f * width + Object.Position.X + drift;
            var y = i * 0.569840f * height + Object.Position.Y - fallen;
            var place = Matrix3x2.CreateScale((0.4f + near * 0.9f) * Picture.UnitsPerPixel)
                * Matrix3x2.CreateTranslation(corner.X + Within(x - corner.X, width), corner.Y + Within(y - corner.Y, height));
            batch.Draw(_flake, place, Colour.White.WithOpacity(0.5f + near * 0.45f));
        }
    }

    private static float Within(float value, float size) => value - MathF.Floor(value / size) * size;
}
