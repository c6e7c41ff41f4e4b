namespace Lumaren.Game;

/// <summary>Sums of things that players own stop at the largest number instead of turning over.</summary>
internal static class Amount
{
    public static int Plus(int one, int other) => (int)Math.Clamp((long)one + other, int.MinValue, int.MaxValue);

    public static int Minus(int one, int other) => (int)Math.Clamp((long)one - other, int.MinValue, int.MaxValue);
}
