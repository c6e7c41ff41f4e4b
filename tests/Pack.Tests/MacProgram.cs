using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Lumaren.Pack.Tests;

/// <summary>What a program or library for macOS says of itself. It may hold one for each of several processors.</summary>
internal sealed class MacProgram
{
    private const uint Several = 0xCAFEBABE;
    private const uint One = 0xFEEDFACF;
    private const uint Signature = 0x1D;
    private const uint HashList = 0xFADE0C02;

    private readonly byte[] _file;

    private MacProgram(byte[] file) => _file = file;

    /// <summary>Whether each page of the file is as it was when it was signed; nothing if it never was.</summary>
    public bool? FitsSignature
    {
        get
        {
            var command = 32;
            for (var left = Little(16); left > 0 && Little(command) != Signature; left--)
            {
                command += (int)Little(command + 4);
            }
            if (Little(command) != Signature)
            {
                return null;
            }
            var start = (int)Little(command + 8);
            // The newest way to reckon stands last.
            var list = Enumerable.Range(0, (int)Big(start + 8)).Select(part => start + (int)Big(start + 16 + 8 * part)).Last(at => Big(at) == HashList);
            var (hashes, pages, end, size) = (list + (int)Big(list + 16), (int)Big(list + 28), (int)Big(list + 32), 1 << _file[list + 39]);
            var length = _file[list + 36];
            return end == start && pages == (end + size - 1) / size && Enumerable.Range(0, pages).All(page =>
            {
                var hash = SHA256.HashData(_file.AsSpan(page * size, Math.Min(size, end - page * size)));
                return _file.AsSpan(hashes + page * length, length).SequenceEqual(hash);
            });
        }
    }

    /// <summary>Reads what is there for this processor.</summary>
    /// <returns>Nothing if the file is no program.</returns>
    public static MacProgram? Read(byte[] file, uint processor)
    {
        var program = new MacProgram(file);
        if (file.Length > 32 && program.Little(0) == One)
        {
            return program.Little(4) == processor ? program : throw new InvalidDataException("This is for another processor.");
        }
        if (file.Length < 32 || program.Big(0) != Several)
        {
            return null;
        }
        var entry = Enumerable.Range(0, (int)program.Big(4)).Select(static part => 8 + 20 * part).First(at => program.Big(at) == processor);
        return new(file.AsSpan((int)program.Big(entry + 8), (int)program.Big(entry + 12)).ToArray());
    }

    private uint Little(int at) => BinaryPrimitives.ReadUInt32LittleEndian(_file.AsSpan(at));

    private uint Big(int at) => BinaryPrimitives.ReadUInt32BigEndian(_file.AsSpan(at));
}
