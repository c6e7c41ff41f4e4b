namespace Lumaren.Play.Players;

/// <summary>Something that the nurse is to bring.</summary>
/// <param name="Item">The thing.</param>
/// <param name="Place">The station where a patient waits for it.</param>
internal readonly record struct Wish(int Item, int Place)
{
    public override string ToString() => $"{Item} at {Place}";
}
