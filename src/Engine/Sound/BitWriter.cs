/*
 * Gathers bits in _waiting, lowest first, and writes out each full byte; Finish must come last.
 */
namespace Lumaren.Engine;

/// <summary>Writes what a <see cref="BitReader"/> reads.</summary>
internal sealed class BitWriter(BinaryWriter writer)
{
    private ulong _waiting;
    private int _count;

    public void Write(int value, int count)
    {
        _waiting |= (ulong)(uint)value << _count;
        for (_count += count; _count >= 8; _count -= 8)
        {
            writer.Write((byte)_waiting);
            _waiting >>= 8;
        }
    }

    public void Finish()
    {
        // With 3 bits waiting, 7 zeros make 10: the last byte goes out.
        Write(0, 7);
        writer.Flush();
    }
}
