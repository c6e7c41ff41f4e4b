/*
 * Turns the words after the program's name into server options and, if there is one, a command to
 * do instead of listening. Read walks through the options in pairs of name and value and stops at
 * the first word that is no option. Certificates are loaded on the way, so a bad certificate file
 * already fails here.
 */
using System.Globalization;
using System.Security.Cryptography.X509Certificates;

namespace Lumaren.Server;

/// <summary>What whoever runs the server has asked for.</summary>
internal sealed record CommandLine(ServerOptions Options, string[]? Command)
{
    public const string Help = """
        The server of Lumaren.

          --port N             listen there; without it, on any free port
          --folder DIR         keep accounts and progress there; without it, they are forgotten
          --bundles DIR        hand out the newer art in there: hos4.zip, fashion.zip, seasonpass7.zip, fashionweek7.zip, decorui1.zip,
                               and bg_content.png, the picture of an announced version of the game
          --certificate FILE   a certificate with its key and those that vouch for it, all in one PEM file: answer to the whole net, encrypted,
                               and not only to this device; a renewed one counts from the next start

        Behind them may stand what to do instead of listening:

          tester ID on|off     show this account what helps to test the game, or no longer
          password NAME        give this name the password that is typed next; if nobody has played by it, tell who is who
          mail ID|all FILE     send a letter to this account, or to everybody; the file looks like
                               { "sent_by": "The clinic", "title": "Sorry!", "content": "We were closed.", "gift": [{ "type": 2, "quantity": 5 }] }
        """;

    /// <summary>
    /// "--folder data mail all x.json" gives the folder and the command ["mail", "all", "x.json"];
    /// no words at all give the defaults and a null command. Misuse throws FormatException.
    /// </summary>
    public static CommandLine Read(ReadOnlySpan<string> words)
    {
        var options = new ServerOptions { HasVillage = true };
        for (var i = 0; i < words.Length; i += 2)
        {
            if (!words[i].StartsWith("--", StringComparison.Ordinal))
            {
                // Options count only in front of the command: a --folder behind it would become
                // part of it, and this would throw.
                return new(options, options.Folder is null ? throw new FormatException("This needs a --folder.") : words[i..].ToArray());
            }
            var value = i + 1 < words.Length ? words[i + 1] : throw new FormatException($"{words[i]} wants a value.");
            // An option given twice keeps its last value. A port such as 70000 or +80 fails the
            // guard and ends in the last case, like an unknown name.
            options = words[i] switch
            {
                "--port" when ushort.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var port) => options with { Port = port },
                "--folder" => options with { Folder = Path.GetFullPath(value) },
                "--bundles" => options with { Bundles = Path.GetFullPath(value) },
                "--certificate" => options with { Certificate = ReadOwn(value), Vouchers = ReadAll(value) },
                _ => throw new FormatException($"\"{words[i]} {value}\" is not understood."),
            };
        }
        return new(options, null);
    }

    /// <summary>
    /// The certificate returned stands by itself, so the first one can be disposed of.
    /// </summary>
    private static X509Certificate2 ReadOwn(string file)
    {
        using var own = X509Certificate2.CreateFromPemFile(file);
        // Windows encrypts only with keys that have come in this form.
        return X509CertificateLoader.LoadPkcs12(own.Export(X509ContentType.Pkcs12), password: null);
    }

    /// <summary>
    /// Takes in every certificate of the file, the server's own included, but no keys.
    /// </summary>
    private static X509Certificate2Collection ReadAll(string file)
    {
        X509Certificate2Collection all = [];
        all.ImportFromPemFile(file);
        return all;
    }
}
