namespace Lumaren.Engine;

/// <summary>Reads numbers of any width that lie side by side, the lowest bits first.</summary>
internal ref struct BitReader(ReadOnlySpan<byte> bytes)
{
    private readonly ReadOnlySpan<byte> _bytes = bytes;
    private ulong _ready;
    private int _count;
    private int _next;

    public int Read(int count)
    {
        Fill();
        var value = (int)(_ready & (1ul << count) - 1);
        Skip(count);
        return value;
    }

    /// <summary>Counts ones up to the next zero, or up to the longest run, which has no zero behind it.</summary>
    public int ReadRun(int longest)
    {
        Fill();
        var run = Math.Min(BitOperations.TrailingZeroCount(~_ready), longest);
        Skip(run == longest ? run : run + 1);
        return run;
    }

    private void Skip(int count)
    {
        _ready >>= count;
        _count -= count;
    }

    private void Fill()
    {
        while (_count <= 56)
        {
            _ready |= (ulong)(_next < _bytes.Length ? _bytes[_next] : (byte)0) << _count;
            _next++;
            _count += 8;
        }
    }
}
