using System.Text;

namespace Lumaren.Pack.Writing;

/// <summary>Writes a package that Debian installs: three files in a row, each behind a line that names it.</summary>
internal static class DebianPackage
{
    public static void Write(Stream output, string control, IEnumerable<PackedFile> files)
    {
        output.Write("!<arch>\n"u8);
        Add("debian-binary", static to => to.Write("2.0\n"u8));
        Add("control.tar.gz", to => Archive.WriteTar(to, [new PackedFile("control", control)]));
        Add("data.tar.gz", to => Archive.WriteTar(to, files));

        void Add(string name, Action<Stream> write)
        {
            // How long it is stands before it, and is known only after it.
            var start = output.Position;
            output.Write(Line(name, 0));
            write(output);
            var end = output.Position;
            output.Position = start;
            output.Write(Line(name, end - start - 60));
            output.Position = end;
            if (end % 2 != 0)
            {
                output.WriteByte((byte)'\n');
            }
        }
    }

    private static byte[] Line(string name, long length) =>
        Encoding.ASCII.GetBytes($"{name,-16}{0,-12}{0,-6}{0,-6}{"100644",-8}{length,-10}`\n");
}
