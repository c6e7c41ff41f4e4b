using System.Numerics;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>
/// Paints figures as the game would, from drawings made when they are first seen: large ones in the finer lines that they have
/// beside screens.
/// </summary>
/// <param name="sheet">The figure.</param>
/// <param name="scale">Pixels for each art pixel.</param>
internal sealed class FigurePainter(FigureSheet sheet, float scale)
{
    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private readonly Dictionary<int, (DrawnPicture Picture, SKImage Image)> _parts = [];

    /// <param name="canvas">Where it is painted.</param>
    /// <param name="figure">The figure as it is now.</param>
    /// <param name="ground">The point between its feet, in art pixels.</param>
    public void Paint(SKCanvas canvas, Figure figure, Vector2 ground)
    {
        var toCanvas = Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(ground) * Matrix3x2.CreateScale(scale);
        foreach (var piece in figure.Look())
        {
            var (picture, image) = Part(piece.Part);
            var place = Matrix3x2.CreateTranslation(picture.Corner * picture.Scale)
                * Matrix3x2.CreateScale(1 / picture.Scale, -1 / picture.Scale) * piece.Place * toCanvas;
            canvas.SetMatrix(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
            canvas.DrawImage(image, 0, 0, s_smooth);
        }
        canvas.ResetMatrix();
    }

    private (DrawnPicture Picture, SKImage Image) Part(int number)
    {
        if (!_parts.TryGetValue(number, out var part))
        {
            var drawn = sheet.Model.Parts[number];
            var picture = sheet.Model.CloseUp is { } look && scale >= look.Size ? sheet.Draw(drawn, look) : sheet.Draw(drawn);
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var data = SKData.CreateCopy(picture.Pixels);
            _parts[number] = part = (picture, SKImage.FromPixels(info, data, info.RowBytes));
        }
        return part;
    }
}
