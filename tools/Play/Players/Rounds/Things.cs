namespace Lumaren.Play.Players.Rounds;

/// <summary>How many there are of each thing, four bits for each, so that copies cost nothing.</summary>
internal readonly record struct Things(ulong Counts)
{
    private const int Kinds = 16;

    public int this[int item] => item < Kinds ? (int)(Counts >> 4 * item) & 15 : 0;

    public Things With(int item, int more) => item < Kinds ? new(Counts + ((ulong)more << 4 * item)) : this;
}
