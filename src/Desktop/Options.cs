/*
 * Turns the words of the command line into an immutable record that tells what to show, where to
 * keep things and which services to use. Read takes the words in pairs of name and value, and
 * hands each value to a small parser that returns it checked or throws an OptionException. Rules
 * between options are checked at the end of Read. Whether the hospital and level exist is left to
 * CheckPlace, which has to be called separately.
 */
using System.Globalization;

namespace Lumaren.Desktop;

/// <summary>What the player, or whoever looks at the game, asked for when starting it.</summary>
internal sealed record Options
{
    /// <summary>
    /// Read knows the names from its own switch, and Services has its own list, so a new option or
    /// service must be added there as well.
    /// </summary>
    public const string Help = """
        Lumaren: run a hospital.

          --level N          start with this level; without --save your own progress stays as it is, but "Teams" has no answer, as nobody is signed in
          --hospital H       of this hospital
          --screen NAME      show only this screen, with examples on it
          --save DIR         keep the progress in this folder
          --size 1280x720    size of the window
          --shot FILE.png    save a picture and end; no server is started for that
          --after SECONDS    with --shot: let the game run so long before the picture
          --gallery DIR      save pictures of all screens, or of those whose names begin with --screen, and end
          --language fr      speak this language: en, de, ja, fr, es, it, pt or pl; a gallery without it shows each shape of window in another one
          --without ads      play as if this service were down: server, analytics, ads, consent or purchases; several with commas
          --server ADDRESS   play with this server instead of the game's own; under another address it is another one, with a hospital of its own
          --password NAME    the next password that somebody writes for this name is its new one; only on this computer, so not with --server
          --help             show this list

        Keys: F11 whole screen (Ctrl+Cmd+F on a Mac); in development builds also F1 objects and frame times, F2 marks of the room.
        """;

    /// <summary>
    /// From 1 on, or null if not asked for. Whether it fits the hospital is known only after
    /// CheckPlace.
    /// </summary>
    public int? Level { get; private init; }

    public int? Hospital { get; private init; }

    public string? Screen { get; private init; }

    /// <summary>The folder for progress, if one was named.</summary>
    public string? Save { get; private init; }

    /// <summary>The folder for the log and downloads, and usually for progress.</summary>
    public string Folder => Save ?? DefaultFolder();

    /// <summary>Somebody sits before it, rather than waiting for pictures.</summary>
    public bool IsPlayed => (Shot, Gallery) is (null, null);

    /// <summary>Whoever starts at some level only looks around: that must not change how far the player has come.</summary>
    public bool KeepsProgress => Gallery is null && (Save is not null || (Level, Screen, Shot) is (null, null, null));

    public (int Width, int Height)? Size { get; private init; }

    public string? Shot { get; private init; }

    public float After { get; private init; }

    public string? Gallery { get; private init; }

    /// <summary>Without it, the player's own; pictures are in English then.</summary>
    public string? Language { get; private init; }

    /// <summary>Services that do not work in this run.</summary>
    public IReadOnlyList<string> Without { get; private init; } = [];

    /// <summary>A server elsewhere, perhaps shared with others.</summary>
    public Uri? Server { get; private init; }

    /// <summary>The name of somebody on this computer who has forgotten his password.</summary>
    public string? Password { get; private init; }

    public bool WantsHelp { get; private init; }

    /// <summary>Reads the words after the program's name; a wrong one is told with what would be right.</summary>
    public static Options Read(ReadOnlySpan<string> words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            var name = words[i];
            if (name is "--help" or "-h")
            {
                // Ends the reading at once: words after it are not looked at, and the check of
                // options against each other is skipped.
                return options with { WantsHelp = true };
            }
            // Takes the next word along, so the loop goes on behind it: in "--level 3 --hospital
            // 1" the names are words 0 and 2. A name at the very end gets null, which the parsers
            // refuse. An option given twice keeps its later value.
            var value = i + 1 < words.Length ? words[++i] : null;
            options = name switch
            {
                "--level" => options with { Level = Number(name, value) },
                "--hospital" => options with { Hospital = Number(name, value) },
                "--screen" => options with { Screen = Text(name, value, "the name of a screen") },
                "--save" => options with { Save = Path.GetFullPath(Text(name, value, "a folder")) },
                "--size" => options with { Size = Measure(name, value) },
                "--shot" => options with { Shot = Picture(name, value) },
                "--gallery" => options with { Gallery = Path.GetFullPath(Text(name, value, "a folder")) },
                "--language" => options with { Language = Spoken(name, value) },
                "--after" => options with { After = Seconds(name, value) },
                "--server" => options with { Server = Address(name, value) },
                "--password" => options with { Password = Text(name, value, "the name by which somebody signs in") },
                "--without" => options with { Without = Services(name, value) },
                _ => throw new OptionException($"There is no option \"{name}\"."),
            };
        }
        // "--password X --level 3" is refused, since a run from a chosen level keeps no progress;
        // with --save as well it is accepted, as that makes KeepsProgress true, unless there is a
        // gallery.
        return options is { Password: not null, Server: not null } or { Password: not null, KeepsProgress: false }
            ? throw new OptionException("--password is for whoever plays on this computer: leave out --server and whatever only looks around.")
            : options;
    }

    /// <summary>Whether there is such a hospital, and the level in it. That takes tables, which may be read while the window opens.</summary>
    public void CheckPlace()
    {
        // A level without a hospital passes unchecked here.
        if (Hospital is not { } hospital)
        {
            return;
        }
        if (hospital > MapScene.Count)
        {
            throw Wrong("--hospital", $"{hospital}", $"a whole number from 1 to {MapScene.Count}");
        }
        // Looked up only after the hospital is known to exist. If its first level were 11, level
        // 10 would be refused and 11 accepted; without a level the comparison with null is false,
        // so nothing is thrown.
        var first = TableHospitals.FirstLevelOf(hospital);
        if (Level < first)
        {
            throw Wrong("--level", $"{Level}", $"a whole number from {first} on in this hospital");
        }
    }

    /// <summary>Whether it is there, or can be made, shows when something is written.</summary>
    private static string DefaultFolder() => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Lumaren");

    /// <summary>
    /// A value that begins with two dashes is taken for the next option: "--save --shot a.png"
    /// complains about --save instead of making a folder named "--shot".
    /// </summary>
    private static string Text(string name, string? value, string wanted) =>
        string.IsNullOrWhiteSpace(value) || value.StartsWith("--", StringComparison.Ordinal) ? throw Wrong(name, value, wanted) : value;

    /// <summary>
    /// Only plain digits count: "+5", " 5" and "1,000" are refused, and so are 0 and numbers too
    /// large for an int, such as 3000000000.
    /// </summary>
    private static int Number(string name, string? value) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number
            : throw Wrong(name, value, "a whole number from 1 on");

    /// <summary>
    /// The decimal sign is a point whatever the player's culture. "2.5" and "0" are read, "-1" and
    /// "1e3" are refused.
    /// </summary>
    private static float Seconds(string name, string? value) =>
        float.TryParse(value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds)
            ? seconds
            : throw Wrong(name, value, "seconds like 2.5");

    /// <summary>
    /// The parts must match exactly: "ads,consent" gives two services, while "ads, consent" fails
    /// for its space and "ads," for its empty last part.
    /// </summary>
    private static string[] Services(string name, string? value) =>
        value?.Split(',') is { } services && services.All(static service => service is "server" or "analytics" or "ads" or "consent" or "purchases")
            ? services
            : throw Wrong(name, value, "server, analytics, ads, consent or purchases");

    /// <summary>What leaves this device is encrypted.</summary>
    private static Uri Address(string name, string? value) =>
        Uri.TryCreate(value, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address is { Scheme: "http", IsLoopback: true })
            ? address
            : throw Wrong(name, value, "an address like https://hospital.example");

    private static string Spoken(string name, string? value)
    {
        // The table decides which languages there are, and the message lists them from it. Case
        // matters: where it has "fr", "FR" is refused.
        var all = TableLanguage.LoadLocalCfg().Select(static row => row.Name).ToList();
        return value is not null && all.Contains(value) ? value : throw Wrong(name, value, $"one of {string.Join(", ", all)}");
    }

    private static string Picture(string name, string? value) =>
        value is not null && value.EndsWith(".png", StringComparison.OrdinalIgnoreCase)
            ? Path.GetFullPath(value)
            : throw Wrong(name, value, "a file that ends in .png");

    private static (int, int) Measure(string name, string? value)
    {
        const int Smallest = 100;
        const int Largest = 8192;
        // Needs exactly two parts around a small x, so "1280", "1280X720" and "1x2x3" fail, as
        // does "99x720" for its width.
        return value?.Split('x') is [var first, var second]
            && int.TryParse(first, NumberStyles.None, CultureInfo.InvariantCulture, out var width)
            && int.TryParse(second, NumberStyles.None, CultureInfo.InvariantCulture, out var height)
            && width is >= Smallest and <= Largest && height is >= Smallest and <= Largest
                ? (width, height)
                : throw Wrong(name, value, $"a width and a height from {Smallest} to {Largest} like 1280x720");
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can throw within an
    /// expression. "--level 0" gives: --level wants a whole number from 1 on, not "0". Without a
    /// value the last part is left out.
    /// </summary>
    private static OptionException Wrong(string name, string? value, string wanted) =>
        new($"{name} wants {wanted}{(value is null ? "" : $", not \"{value}\"")}.");
}
