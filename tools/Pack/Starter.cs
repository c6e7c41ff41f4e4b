namespace Lumaren.Pack;

/// <summary>Moves the program out of the folder with its hundreds of files, so that players see at once what to click.</summary>
internal static class Starter
{
    // The program keeps the path in a field of this size, filled up with zeros.
    private const int FieldSize = 1024;

    public static byte[] Above(byte[] program, string path)
    {
        var before = "Lumaren.dll\0"u8;
        var at = program.AsSpan().IndexOf(before);
        if (at < 0 || program.AsSpan(at + 1).IndexOf(before) >= 0)
        {
            throw new InvalidDataException("The program does not say once where its code is.");
        }
        var text = System.Text.Encoding.UTF8.GetBytes(path);
        var field = program.AsSpan(at, FieldSize);
        if (text.Length >= FieldSize || field[before.Length..].ContainsAnyExcept((byte)0))
        {
            throw new InvalidDataException("The program has no room for the path to its code.");
        }
        var changed = (byte[])program.Clone();
        text.CopyTo(changed, at);
        return changed;
    }
}
