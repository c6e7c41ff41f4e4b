using System.Globalization;
using System.Numerics;
using Lumaren.Engine;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>Shows animations as strips of moments, a row for each, so that artists see motion without the game.</summary>
internal sealed class FigurePreview(FigureSheet sheet, float scale, int moments)
{
    private const int Width = 170;
    private const int Height = 225;
    private const int Ground = 205;
    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly Dictionary<int, (DrawnPicture Picture, SKImage Image)> _parts = [];

    /// <param name="figure">The folder of the figure: "content/figures/people".</param>
    /// <param name="skins">Rows of skins: "nurse,grandpa+sling".</param>
    /// <param name="animations">Rows of animations: "WalkLeft,idle". Two on two tracks: "WalkLeft+carry".</param>
    /// <param name="output">The PNG file.</param>
    /// <param name="sizes">Pixels for each art pixel, and pictures a row.</param>
    /// <returns>0, or 1 after telling what is wrong.</returns>
    public static int Write(string figure, string skins, string animations, string output, string[] sizes)
    {
        try
        {
            Write(figure, skins, animations, output, Size(0, 1), (int)Size(1, 12));
            return 0;
        }
        catch (Exception wrong) when (wrong is ContentException or ArgumentException)
        {
            Console.Error.WriteLine(wrong is ContentException ? wrong.ToString() : wrong.Message);
            return 1;
        }

        float Size(int i, float usual) => i < sizes.Length ? float.Parse(sizes[i], CultureInfo.InvariantCulture) : usual;
    }

    private static void Write(string figure, string skins, string animations, string output, float scale, int moments)
    {
        var root = Path.GetDirectoryName(Path.GetFullPath(figure))!;
        var files = Directory.GetFiles(figure, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Select(file => new SourceFile("figures/" + Path.GetRelativePath(root, file).Replace('\\', '/'), File.ReadAllBytes(file)));
        var preview = new FigurePreview(new FigureSheet(new Unit(Path.GetFileName(figure), [.. files])), scale, moments);
        var rows = skins.Split(',').SelectMany(_ => animations.Split(','), static (skin, animation) => (skin.Split('+'), animation.Split('+'))).ToList();
        using var surface = SKSurface.Create(new SKImageInfo((int)(Width * moments * scale), (int)(Height * rows.Count * scale)));
        surface.Canvas.Clear(new SKColor(0xF3, 0xE3, 0xCB));
        for (var row = 0; row < rows.Count; row++)
        {
            preview.DrawRow(surface.Canvas, rows[row].Item1, rows[row].Item2, row);
        }
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(output, png.ToArray());
    }

    private void DrawRow(SKCanvas canvas, string[] skins, string[] animations, int row)
    {
        var figure = new Figure(sheet.Model, skins);
        for (var track = 0; track < animations.Length; track++)
        {
            figure.Play(track, animations[track]);
        }
        // What swings needs a first round to get going.
        var length = figure.Length(animations[0]);
        Pass(figure, length);
        for (var moment = 0; moment < moments; moment++)
        {
            var corner = Matrix3x2.CreateScale(1, -1) * Matrix3x2.CreateTranslation(Width * (moment + 0.5f), Height * row + Ground);
            foreach (var piece in figure.Look())
            {
                DrawPart(canvas, piece.Part, piece.Place * corner * Matrix3x2.CreateScale(scale));
            }
            Pass(figure, length / moments);
        }
    }

    private static void Pass(Figure figure, float seconds)
    {
        const int Steps = 8;
        for (var step = 0; step < Steps; step++)
        {
            figure.Look();
            figure.Advance(seconds / Steps);
        }
    }

    private void DrawPart(SKCanvas canvas, int number, Matrix3x2 place)
    {
        if (!_parts.TryGetValue(number, out var part))
        {
            var sprite = sheet.Draw(sheet.Model.Parts[number]);
            var info = new SKImageInfo(sprite.Width, sprite.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var data = SKData.CreateCopy(sprite.Pixels);
            _parts[number] = part = (sprite, SKImage.FromPixels(info, data, info.RowBytes));
        }
        var matrix = Matrix3x2.CreateTranslation(part.Picture.Corner * part.Picture.Scale) * Matrix3x2.CreateScale(1 / part.Picture.Scale, -1 / part.Picture.Scale) * place;
        canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
        canvas.DrawImage(part.Image, 0, 0, s_smooth);
        canvas.ResetMatrix();
    }
}
