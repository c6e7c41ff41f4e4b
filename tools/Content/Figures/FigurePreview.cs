using System.Globalization;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>
/// Shows animations without the game, for artists: as strips of moments, or moving. A row for each skin and animation in a
/// strip; side by side in a moving picture.
/// </summary>
internal sealed class FigurePreview
{
    private const int Width = 170;
    private const int Height = 225;
    private const int Ground = 205;
    private const int FramesPerSecond = 25;
    private static readonly SKColor s_paper = new(0xF3, 0xE3, 0xCB);

    private readonly FigurePainter _painter;
    private readonly List<Figure[]> _figures;
    private readonly float _scale;

    private FigurePreview(FigureSheet sheet, string skins, string animations, float scale)
    {
        _painter = new FigurePainter(sheet, scale);
        _scale = scale;
        _figures = [.. skins.Split(',').Select(skin => animations.Split(',').Select(animation => Make(sheet, skin, animation)).ToArray())];
    }

    /// <param name="figure">The folder of the figure: "content/figures/people".</param>
    /// <param name="skins">"nurse,doctor+liver": two people, the second with a skin over the first.</param>
    /// <param name="animations">"idle,WalkLeft+carry": the second with an animation on each of two tracks.</param>
    /// <param name="output">A strip as .png, or a moving picture as .apng, which every browser shows.</param>
    /// <param name="sizes">Pixels for each art pixel, and for a strip the pictures in a row.</param>
    /// <returns>0, or 1 after telling what is wrong.</returns>
    public static int Write(string figure, string skins, string animations, string output, string[] sizes)
    {
        var failed = false;
        Log.Written += (_, text) =>
        {
            failed = true;
            Console.Error.WriteLine(text);
        };
        try
        {
            var preview = new FigurePreview(Read(figure), skins, animations, Size(0, 1));
            File.WriteAllBytes(output, output.EndsWith(".apng", StringComparison.Ordinal) ? preview.Film() : preview.Strip((int)Size(1, 12)));
        }
        catch (ContentException wrong)
        {
            Console.Error.WriteLine(wrong);
            failed = true;
        }
        return failed ? 1 : 0;

        float Size(int i, float usual) => i < sizes.Length ? float.Parse(sizes[i], CultureInfo.InvariantCulture) : usual;
    }

    private static FigureSheet Read(string folder)
    {
        var root = Path.GetDirectoryName(Path.GetFullPath(folder))!;
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Select(file => new SourceFile("figures/" + Path.GetRelativePath(root, file).Replace('\\', '/'), File.ReadAllBytes(file)));
        return new FigureSheet(new Unit(Path.GetFileName(folder), [.. files]));
    }

    private static Figure Make(FigureSheet sheet, string skins, string animations)
    {
        var figure = new Figure(sheet.Model, skins.Split('+'));
        var names = animations.Split('+');
        for (var track = 0; track < names.Length; track++)
        {
            figure.Play(track, names[track]);
        }
        // What swings needs a first round to get going.
        Pass(figure, LengthOf(figure));
        return figure;
    }

    private static float LengthOf(Figure figure) => figure.Playing(0) is { } name ? figure.Length(name) : 1;

    private static void Pass(Figure figure, float seconds)
    {
        var steps = Math.Max(1, (int)(seconds * 60));
        for (var step = 0; step < steps; step++)
        {
            figure.Advance(seconds / steps);
            figure.Look();
        }
    }

    private byte[] Strip(int moments)
    {
        Figure[] rows = [.. _figures.SelectMany(static row => row)];
        using var surface = Paper(moments, rows.Length);
        for (var moment = 0; moment < moments; moment++)
        {
            for (var row = 0; row < rows.Length; row++)
            {
                Paint(surface, rows[row], moment, row);
                Pass(rows[row], LengthOf(rows[row]) / moments);
            }
        }
        return ToPng(surface);
    }

    private byte[] Film()
    {
        var frames = new List<byte[]>();
        var length = _figures.Max(static row => row.Max(LengthOf));
        for (var frame = 0; frame < length * FramesPerSecond; frame++)
        {
            using var surface = Paper(_figures[0].Length, _figures.Count);
            for (var row = 0; row < _figures.Count; row++)
            {
                for (var column = 0; column < _figures[row].Length; column++)
                {
                    Paint(surface, _figures[row][column], column, row);
                    Pass(_figures[row][column], 1f / FramesPerSecond);
                }
            }
            frames.Add(ToPng(surface));
        }
        return AnimatedPng.Join(frames, FramesPerSecond);
    }

    private SKSurface Paper(int columns, int rows)
    {
        var surface = SKSurface.Create(new SKImageInfo((int)(Width * columns * _scale), (int)(Height * rows * _scale)));
        surface.Canvas.Clear(s_paper);
        return surface;
    }

    private void Paint(SKSurface surface, Figure figure, int column, int row) =>
        _painter.Paint(surface.Canvas, figure, new(Width * (column + 0.5f), Height * row + Ground));

    private static byte[] ToPng(SKSurface surface)
    {
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
