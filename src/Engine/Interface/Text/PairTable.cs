/*
 * Answers kerning queries from the raw bytes of a font. The constructor walks the positioning
 * table once and keeps only where the pair subtables of its "kern" features begin; Between reads
 * the values from the same array at each call, so those bytes must not change while the object is
 * in use. Positions handed between the methods count from the start of the array, while offsets
 * inside the table count from the structure that holds them, hence the many additions. A font
 * without the table leaves no lookups, and each pair gives 0.
 */
using System.Buffers.Binary;

namespace Lumaren.Engine;

/// <summary>
/// Reads from a font which letters stand closer together than others: "To", "We". The fonts of the game keep this in their
/// positioning table, as nearly all do today.
/// </summary>
internal sealed class PairTable
{
    private const int Pairs = 2;
    private const int Extension = 9;

    private readonly byte[] _font;
    private readonly List<int[]> _lookups = [];

    public PairTable(byte[] font)
    {
        _font = font;
        if (Table("GPOS") is not { } table)
        {
            return;
        }
        var (features, lookups) = (table + Number(table + 6), table + Number(table + 8));
        // Several features may name the same lookup. The set keeps it once, so its value is not
        // added twice, and in rising order.
        var wanted = new SortedSet<int>();
        for (var i = 0; i < Number(features); i++)
        {
            var record = features + 2 + i * 6;
            if (Tag(record) == "kern")
            {
                var feature = features + Number(record + 4);
                wanted.UnionWith(Enumerable.Range(0, Number(feature + 2)).Select(index => Number(feature + 4 + index * 2)));
            }
        }
        _lookups.AddRange(wanted.Select(index => Subtables(lookups + Number(lookups + 2 + index * 2))));
    }

    /// <summary>What is added to the left letter's width, in the font's own units.</summary>
    public int Between(int left, int right)
    {
        var sum = 0;
        foreach (var subtables in _lookups)
        {
            foreach (var subtable in subtables)
            {
                // Within a lookup the first subtable with an answer wins, even if that answer is
                // 0; only null passes the question on. Different lookups add up.
                if (Find(subtable, left, right) is { } found)
                {
                    sum += found;
                    break;
                }
            }
        }
        return sum;
    }

    private int? Table(string tag)
    {
        for (var i = 0; i < Number(4); i++)
        {
            if (Tag(12 + i * 16) == tag)
            {
                return Offset(12 + i * 16 + 8);
            }
        }
        return null;
    }

    private int[] Subtables(int lookup)
    {
        var type = Number(lookup);
        var tables = Enumerable.Range(0, Number(lookup + 4)).Select(i => lookup + Number(lookup + 6 + i * 2));
        return type switch
        {
            Pairs => [.. tables],
            Extension => [.. tables.Where(table => Number(table + 2) == Pairs).Select(table => table + Offset(table + 4))],
            _ => [],
        };
    }

    private int? Find(int table, int left, int right)
    {
        var covered = Covered(table + Number(table + 2), left);
        if (covered < 0)
        {
            return null;
        }
        var (first, second) = (Number(table + 4), Number(table + 6));
        // Each value holds only the measures that its form names; the width is the third.
        var (size, width) = (2 * (BitOperations.PopCount((uint)first) + BitOperations.PopCount((uint)second)),
            2 * BitOperations.PopCount((uint)first & 3));
        // With first = 5 and second = 0, a value takes 4 bytes and the width lies 2 bytes in.
        // Without bit 4 there is no width to read.
        if ((first & 4) == 0)
        {
            return null;
        }
        if (Number(table) == 1)
        {
            var set = table + Number(table + 10 + covered * 2);
            for (var i = 0; i < Number(set); i++)
            {
                var pair = set + 2 + i * (2 + size);
                if (Number(pair) == right)
                {
                    // Stored values are unsigned until cast: 65486 becomes -50, which draws the
                    // letters together.
                    return (short)Number(pair + 2 + width);
                }
            }
            return null;
        }
        // Classes form a grid with one row for each left class. Any covered left letter gets an
        // answer here, so later subtables of the lookup are not asked.
        var (row, column) = (Class(table + Number(table + 8), left), Class(table + Number(table + 10), right));
        return (short)Number(table + 16 + (row * Number(table + 14) + column) * size + width);
    }

    /// <summary>The place of a letter in a list of letters, or -1.</summary>
    private int Covered(int list, int glyph)
    {
        var isRanges = Number(list) == 2;
        for (var i = 0; i < Number(list + 2); i++)
        {
            var entry = list + 4 + i * (isRanges ? 6 : 2);
            if (isRanges ? glyph >= Number(entry) && glyph <= Number(entry + 2) : glyph == Number(entry))
            {
                // A range from 10 to 20 whose first place is 5 puts letter 12 at place 7.
                return isRanges ? Number(entry + 4) + glyph - Number(entry) : i;
            }
        }
        return -1;
    }

    private int Class(int list, int glyph)
    {
        if (Number(list) == 1)
        {
            var place = glyph - Number(list + 2);
            // A letter that is not listed belongs to class 0, which has its own row and column in
            // the grid.
            return place >= 0 && place < Number(list + 4) ? Number(list + 6 + place * 2) : 0;
        }
        for (var i = 0; i < Number(list + 2); i++)
        {
            var range = list + 4 + i * 6;
            if (glyph >= Number(range) && glyph <= Number(range + 2))
            {
                return Number(range + 4);
            }
        }
        return 0;
    }

    private string Tag(int at) => System.Text.Encoding.ASCII.GetString(_font, at, 4);

    private int Number(int at) => BinaryPrimitives.ReadUInt16BigEndian(_font.AsSpan(at));

    private int Offset(int at) => (int)BinaryPrimitives.ReadUInt32BigEndian(_font.AsSpan(at));
}
