/*
 * Writes an animated PNG from the compressed data of finished pictures, without decoding them.
 * Join walks the chunks of each frame, and Write adds each new chunk with its length and checksum.
 * Only the first IHDR and the IDAT chunks are taken over, so the frames must share size and pixel
 * format and cannot rely on a palette.
 */
using System.Buffers.Binary;
using System.IO.Hashing;
using System.Text;

namespace Lumaren.Content;

/// <summary>Joins PNG pictures of one size to one that moves.</summary>
internal static class AnimatedPng
{
    private const int HeaderLength = 8;

    public static byte[] Join(IReadOnlyList<byte[]> frames, int framesPerSecond)
    {
        using var film = new MemoryStream();
        film.Write(frames[0], 0, HeaderLength);
        var size = Chunks(frames[0]).First(static chunk => chunk.Name == "IHDR").Data;
        Write(film, "IHDR", size);
        Write(film, "acTL", Numbers(frames.Count, 0));
        // fcTL and fdAT share one count: two frames with one IDAT each give fcTL 0, fcTL 1 and
        // fdAT 2.
        var order = 0;
        foreach (var frame in frames)
        {
            // Width, height, place, time as a fraction, and how it meets the last one: it takes its place.
            byte[] shown = [.. Numbers(order++), .. size[..8], .. Numbers(0, 0), 0, 1, 0, (byte)framesPerSecond, 0, 0];
            // The rate has one byte, so 255 is the highest.
            Write(film, "fcTL", shown);
            foreach (var (_, data) in Chunks(frame).Where(static chunk => chunk.Name == "IDAT"))
            {
                // The first frame stays IDAT, so that programs without animation still show it.
                if (frame == frames[0])
                {
                    Write(film, "IDAT", data);
                }
                else
                {
                    Write(film, "fdAT", [.. Numbers(order++), .. data]);
                }
            }
        }
        Write(film, "IEND", []);
        return film.ToArray();
    }

    private static IEnumerable<(string Name, byte[] Data)> Chunks(byte[] png)
    {
        for (var at = HeaderLength; at < png.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(png.AsSpan(at));
            yield return (Encoding.ASCII.GetString(png, at + 4, 4), png[(at + 8)..(at + 8 + length)]);
            // Length, name and checksum take 12 bytes: IHDR at 8 with 13 bytes of data leads to
            // 33.
            at += length + 12;
        }
    }

    private static void Write(Stream film, string name, byte[] data)
    {
        byte[] content = [.. Encoding.ASCII.GetBytes(name), .. data];
        // The length counts the data alone, but the checksum covers the name too.
        film.Write(Numbers(data.Length));
        film.Write(content);
        film.Write(Numbers((int)Crc32.HashToUInt32(content)));
    }

    private static byte[] Numbers(params ReadOnlySpan<int> numbers)
    {
        var bytes = new byte[numbers.Length * 4];
        for (var i = 0; i < numbers.Length; i++)
        {
            BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(i * 4), numbers[i]);
        }
        return bytes;
    }
}
