using System.Numerics;

namespace Lumaren.Benchmarks;

/// <summary>What both ways of drawing show: how many things, which, and where they are at a time. Places are pixels.</summary>
internal static class Crowd
{
    public const int Sprites = 1500;
    public const int Texts = 60;
    public const int Width = 1600;
    public const int Height = 900;
    public const int TextSize = 24;

    /// <summary>Size of a sprite, compared with its drawing.</summary>
    public const float Scale = 0.25f;

    public static readonly Picture[] Pictures =
    [
        .. new[] { "stations/bin-1", "stations/bin-2", "stations/heater-1", "stations/checkup-counter-1", "stations/heart-scanner-1" }
            .Select(Engine.Pictures.Get),
    ];

    public static Vector2 PlaceOf(int sprite, double time)
    {
        var (sin, cos) = MathF.SinCos((float)time + sprite);
        return new Vector2(30 + sprite * 37 % (Width - 60) + 10 * cos, 30 + sprite * 53 % (Height - 60) + 10 * sin);
    }

    public static Vector2 PlaceOfText(int text) => new(40 + text % 6 * 260, 40 + text / 6 * 85);

    public static string Text(int text) => $"Patient {text} pays 125";
}
