namespace Lumaren.Pack;

/// <summary>A file in a package: its path there, with "/" everywhere, and what it holds.</summary>
internal sealed record PackedFile(string Path, Func<Stream> Open, bool IsProgram = false)
{
    public PackedFile(string path, byte[] data, bool isProgram = false)
        : this(path, () => new MemoryStream(data), isProgram)
    {
    }

    public PackedFile(string path, string text)
        : this(path, System.Text.Encoding.UTF8.GetBytes(text))
    {
    }

    public long Length
    {
        get
        {
            using var data = Open();
            return data.Length;
        }
    }

    public PackedFile Below(string folder) => this with { Path = $"{folder}/{Path}" };
}
