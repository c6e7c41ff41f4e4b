namespace Lumaren.Play.Players.Rounds;

/// <summary>How many there are of each thing, four bits for each, so that copies cost nothing.</summary>
internal readonly record struct Things(UInt128 Counts)
{
    public int this[int item] => (int)(Counts >> 4 * KindOf(item)) & 15;

    public Things With(int item, int more) =>
        new(more < 0 ? Counts - ((UInt128)(-more) << 4 * KindOf(item)) : Counts + ((UInt128)more << 4 * KindOf(item)));

    /// <summary>Everything that the nurse carries in any ward, each with a place of its own.</summary>
    private static readonly byte[] s_kinds = NumberKinds(1, 3, 4, 5, 6, 8, 9, 13, 14, 15, 16, 17, 22, 71, 72, 73, 74, 75, 100, 101, 102, 103, 104, 105, 111, 112, 113, 114, 115, 220);

    private static int KindOf(int item) => item < s_kinds.Length ? s_kinds[item] : 0;

    private static byte[] NumberKinds(params ReadOnlySpan<byte> items)
    {
        var kinds = new byte[items[^1] + 1];
        for (var i = 0; i < items.Length; i++)
        {
            kinds[items[i]] = (byte)(i + 1);
        }
        return kinds;
    }
}
