namespace Lumaren.Engine;

/// <summary>A number that differs each time: written <c>(1, 3)</c>, or <c>2</c> for always the same.</summary>
public readonly record struct Between(float From, float To)
{
    public static implicit operator Between(float always) => new(always, always);

    public static implicit operator Between((float From, float To) ends) => new(ends.From, ends.To);

    internal float Pick(ref Dice dice) => From + (To - From) * dice.Next();
}
