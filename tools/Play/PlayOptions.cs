/*
 * Turns the words after the command into a record that can't be changed from outside. Read starts
 * with the defaults and replaces them option by option, each time with a changed copy, so the last
 * of two equal options counts. Number checks the numeric values. Whatever doesn't fit ends in a
 * FormatException whose message can be shown to the person. Whether an option makes sense for the
 * command is not checked here.
 */
using System.Globalization;

namespace Lumaren.Play;

/// <summary>What was asked for on the command line.</summary>
internal sealed record PlayOptions
{
    /// <summary>
    /// An option in this text also needs its case in Read, and the other way round; nothing else
    /// ties them together. The indentation of the closing quotes is cut from each line, so no line
    /// may be indented less.
    /// </summary>
    public const string Help = """
        Lets simulated players find out how the game treats real ones. Nothing needs a window.

          balance            play every level, print a row for each, and fail if one is too easy, too hard or too long
          events             live through two weeks with missions, a race and a rush, as a guest, a regular and a strong player, and fail if somebody doesn't get what they promise
          economy            live through a month with people who take what is free, watch ads or spend play money, and fail if it is unfair or noisy
          evenings           live through the first three evenings of somebody new, and fail if they are not mostly play
          kills              play and be killed, with damaged files and full disks, and fail if anything that was saved is missing afterwards
          levels             play all levels, and write down in the folder what they bring to missions and races
          lessons            play all levels that teach something, with a newcomer who knows only what lessons have shown, with somebody in a hurry and with somebody curious
          minigames          play the mini-games, with every order of pins and every figure, and fail if a level is too easy, too hard or a matter of luck
          rushes             play the emergency rush, and write down in the folder what its runs bring
          seasons            live through the seasons of a year, and fail if somebody doesn't get what they promise
          devices            let one player use two devices that are killed again and again, and others in turn, and fail if progress is missing or he is asked in vain
          speed              measure how much faster than real time a full ward runs
          teams              let six players found teams, help and talk, cut lines and kill games, while a seventh tries whatever he should not, and fail if anything is lost
          village            live alone with the villagers in a team, print what they say, and fail if they are no good company
          watch              let the person play one level, and save pictures of it, or of how something in it moves
          whims              click, drag and press Escape as it comes, in games of all kinds, and fail if there is no way back to the map and into a level, or a boost is lost

          encrypt DIR        encrypt all tables in this folder with the release's password, as players download them
          decrypt DIR        make them readable again

          --hospital H       of this hospital
          --level N          only this level, counted as the player counts them
          --game NAME        only this mini-game: pins, drawings, care, runner or survival
          --weekend          only one weekend of the events
          --endless          not these levels, but some of the endless ones after them
          --runs N           play each level so often with each player
          --seed N           begin with the whims of this number; with --runs 1, only one game is played again
          --days N           how long the month is
          --year Y           the year that is lived through
          --month M          only this month of it
          --processes N      so many at once
          --levels FILE      take the levels that were played before from there, or write them down there
          --to DIR           folder for the pictures
          --every SECONDS    time between two pictures
          --film SECOND      instead, each picture of the two seconds from then on, side by side
          --screen NAME      film this screen, with examples on it, and not a level
        """;

    /// <summary>
    /// Counted from 1, up to the number of hospitals on the map.
    /// </summary>
    public int Hospital { get; private init; } = 1;

    /// <summary>
    /// Null if no level was named. It has no upper limit here, so whoever uses it must see whether
    /// there is such a level.
    /// </summary>
    public int? Level { get; private init; }

    /// <summary>A mini-game; without it, all of them.</summary>
    public string? Game { get; private init; }

    public bool Endless { get; private init; }

    /// <summary>Only one weekend, which takes a minute or two.</summary>
    public bool IsWeekend { get; private init; }

    /// <summary>
    /// From 1 to 100000.
    /// </summary>
    public int Runs { get; private init; } = 30;

    /// <summary>The first of the games that differ by their seeds.</summary>
    public int Seed { get; private init; } = 1;

    /// <summary>
    /// At most 366, so that a leap year fits.
    /// </summary>
    public int Days { get; private init; } = 30;

    /// <summary>
    /// Null unless given. The limit of 9000 in Read stays well below 9999, the last year that a
    /// DateTime can hold.
    /// </summary>
    public int? Year { get; private init; }

    /// <summary>
    /// From 1 to 12; null if no month was named.
    /// </summary>
    public int? Month { get; private init; }

    /// <summary>
    /// One for each logical processor unless told otherwise, and at most 256.
    /// </summary>
    public int Processes { get; private init; } = Environment.ProcessorCount;

    /// <summary>Where played levels are written down; without it, only for this run.</summary>
    public string? Levels { get; private init; }

    /// <summary>
    /// Stays as it was typed, so a relative path depends on the current folder when it is used.
    /// Levels, in contrast, is made a full path as soon as it is read.
    /// </summary>
    public string Folder { get; private init; } = "pictures";

    /// <summary>
    /// In seconds, from 1 to 3600.
    /// </summary>
    public int Every { get; private init; } = 5;

    /// <summary>The second from which on every picture is wanted.</summary>
    public int? Film { get; private init; }

    /// <summary>
    /// Any text but an empty one is taken; the name is not compared with the screens there are.
    /// </summary>
    public string? Screen { get; private init; }

    /// <summary>
    /// Expects only options: a command such as "balance" would be refused, so the caller must leave
    /// it out. With "--level 12 --endless --runs 5", the steps begin at 0, 2 and 3, and give level
    /// 12, endless levels and 5 runs.
    /// </summary>
    public static PlayOptions Read(ReadOnlySpan<string> words)
    {
        var options = new PlayOptions();
        for (var i = 0; i < words.Length; i += 2)
        {
            // These two stand alone. The loop goes on by two, so one step back makes it go on by
            // one; otherwise the next option would be taken for a value and skipped.
            if (words[i] is "--endless" or "--weekend")
            {
                options = words[i] == "--endless" ? options with { Endless = true } : options with { IsWeekend = true };
                i--;
                continue;
            }
            // A missing value becomes an empty one, which no case accepts: Number refuses it, and
            // the others ask for a length above 0. So "--to" as the last word ends in an error
            // instead of an index out of range.
            var value = i + 1 < words.Length ? words[i + 1] : "";
            // The order of the cases doesn't matter, but the last one must stay: it catches
            // unknown names as well as empty texts.
            options = words[i] switch
            {
                "--hospital" => options with { Hospital = Number(words[i], value, MapScene.Count) },
                "--level" => options with { Level = Number(words[i], value) },
                "--days" => options with { Days = Number(words[i], value, 366) },
                "--year" => options with { Year = Number(words[i], value, 9000) },
                "--month" => options with { Month = Number(words[i], value, 12) },
                "--runs" => options with { Runs = Number(words[i], value, 100_000) },
                "--seed" => options with { Seed = Number(words[i], value, int.MaxValue) },
                "--processes" => options with { Processes = Number(words[i], value, 256) },
                "--every" => options with { Every = Number(words[i], value, 3600) },
                "--film" => options with { Film = Number(words[i], value, 400) },
                "--screen" when value.Length > 0 => options with { Screen = value },
                "--game" when value.Length > 0 => options with { Game = value },
                "--levels" when value.Length > 0 => options with { Levels = Path.GetFullPath(value) },
                "--to" when value.Length > 0 => options with { Folder = value },
                _ => throw new FormatException($"\"{words[i]} {value}\" is not understood."),
            };
        }
        return options;
    }

    /// <summary>
    /// Takes digits only, so "+3", "-3", " 3" and "1,000" are refused in any culture, and so are 0
    /// and numbers too large for an int. With a limit of 12, "13" gives "wants a whole number from
    /// 1 to 12"; without a limit the message says "from 1 on".
    /// </summary>
    private static int Number(string name, string value, int most = int.MaxValue) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number >= 1 && number <= most
            ? number
            : throw new FormatException($"{name} wants a whole number from 1 {(most == int.MaxValue ? "on" : $"to {most}")}, not \"{value}\".");
}
