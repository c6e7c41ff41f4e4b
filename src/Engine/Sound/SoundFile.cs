namespace Lumaren.Engine;

/// <summary>
/// A sound as it lies on the disk. Its samples are rounded to 14 bits; what is stored is how far each lies from the straight line
/// through the two before it, in Rice codes. That takes a third of the space, and a minute of music unpacks in a fraction of a
/// second.
/// </summary>
/// <param name="Rate">Samples a second for each channel.</param>
/// <param name="Channels">1, or 2 with left and right in turn.</param>
/// <param name="Loops">Whether its end runs into its beginning.</param>
/// <param name="Samples">From -32768 to 32767.</param>
public sealed record SoundFile(int Rate, int Channels, bool Loops, short[] Samples)
{
    public const string Ending = ".sound";

    private const uint Form = 0x4C535401;
    private const int HeaderSize = 16;
    private const int Rounding = 2;
    /// <summary>Samples that share the width of their codes.</summary>
    private const int Block = 256;
    private const int WidthBits = 4;
    /// <summary>More ones than this announce a number that is written out.</summary>
    private const int LongestRun = 20;
    private const int WrittenOut = 20;

    /// <summary>The name of a tune whose phrases follow each other in a second order.</summary>
    public static string SecondOrder(string name) => name + "-2";

    /// <summary>How long a sound is, without unpacking it.</summary>
    public static float ReadSeconds(ReadOnlySpan<byte> bytes)
    {
        var (rate, channels, samples) = ReadHeader(bytes);
        return (float)samples / channels / rate;
    }

    public static SoundFile Read(ReadOnlySpan<byte> bytes)
    {
        var (rate, channels, length) = ReadHeader(bytes);
        var samples = new short[length];
        var bits = new BitReader(bytes[HeaderSize..]);
        Span<int> before = stackalloc int[channels];
        Span<int> earlier = stackalloc int[channels];
        for (var start = 0; start < samples.Length; start += Block)
        {
            var width = bits.Read(WidthBits);
            var end = Math.Min(start + Block, samples.Length);
            for (var i = start; i < end; i++)
            {
                var run = bits.ReadRun(LongestRun);
                var code = run == LongestRun ? bits.Read(WrittenOut) : run << width | bits.Read(width);
                var channel = i % channels;
                var value = 2 * before[channel] - earlier[channel] + (code >> 1 ^ -(code & 1));
                earlier[channel] = before[channel];
                before[channel] = value;
                samples[i] = (short)(value << Rounding);
            }
        }
        return new(rate, channels, bytes[9] != 0, samples);
    }

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Form);
        writer.Write(Rate);
        writer.Write((byte)Channels);
        writer.Write(Loops);
        writer.Write((short)0);
        writer.Write(Samples.Length);
        var bits = new BitWriter(writer);
        foreach (var block in Codes().Chunk(Block))
        {
            var width = Math.Min(BitOperations.Log2((uint)Math.Max(1, block.Average())), (1 << WidthBits) - 1);
            bits.Write(width, WidthBits);
            foreach (var code in block)
            {
                var run = Math.Min(code >> width, LongestRun);
                bits.Write((1 << run) - 1, run);
                if (run == LongestRun)
                {
                    bits.Write(code, WrittenOut);
                }
                else
                {
                    bits.Write(0, 1);
                    bits.Write(code & (1 << width) - 1, width);
                }
            }
        }
        bits.Finish();
        return stream.ToArray();
    }

    private static (int Rate, int Channels, int Samples) ReadHeader(ReadOnlySpan<byte> bytes) =>
        bytes.Length >= HeaderSize && BitConverter.ToUInt32(bytes) == Form
            ? (BitConverter.ToInt32(bytes[4..]), bytes[8], BitConverter.ToInt32(bytes[12..]))
            : throw new InvalidDataException("This is no sound, or one of another version.");

    /// <summary>How far each sample lies from the line through the two before; signs are folded into even and odd numbers.</summary>
    private IEnumerable<int> Codes()
    {
        for (var i = 0; i < Samples.Length; i++)
        {
            var distance = Rounded(i) - 2 * Rounded(i - Channels) + Rounded(i - 2 * Channels);
            yield return distance << 1 ^ distance >> 31;
        }
    }

    private int Rounded(int i) => i < 0 ? 0 : Math.Min(Samples[i] + (1 << Rounding - 1), short.MaxValue) >> Rounding;
}
