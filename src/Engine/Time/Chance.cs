#pragma warning disable RS0030 // This is the one place where chance is made.
namespace Lumaren.Engine;

/// <summary>The only source of chance: seeded, so that a game can be played again exactly.</summary>
public sealed class Chance(int seed)
{
    private readonly Random _random = new(seed);
    private readonly Random _looks = new(~seed);

    private static Random Running => World.Current.Chance._random;

    /// <summary>A number from 0 up to, but not including, 1.</summary>
    public static float Value => Running.NextSingle();

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public static int Range(int from, int below) => below <= from ? from : Running.Next(from, below);

    /// <summary>A number between both, ends included.</summary>
    public static float Range(float from, float to) => from + (to - from) * Running.NextSingle();

    /// <summary>
    /// A number between both for what is only seen, as when somebody blinks. However much there is to see, all else goes the same way.
    /// </summary>
    public static float ForLooks(float from, float to) => from + (to - from) * World.Current.Chance._looks.NextSingle();

    /// <summary>A point in the disc of radius 1, for what is only seen.</summary>
    public static Vector2 InDisc()
    {
        var angle = ForLooks(0, MathF.Tau);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * MathF.Sqrt(ForLooks(0, 1));
    }
}
