/*
 * Starts what the first word of the command line names, and returns its exit code. Simulate hands
 * the remaining words to PlayOptions.Read, runs the chosen simulation with a fresh Report, and
 * lets the report's End decide the code; the commands for folders, watching and the worker return
 * theirs directly. Whatever fits no case ends in Explain, with the help text on the error stream
 * and code 2.
 */
using System.Net;
using Lumaren.Play;
using Lumaren.Play.Balancing;
using Lumaren.Play.Evenings;
using Lumaren.Play.Events;
using Lumaren.Play.Killing;
using Lumaren.Play.MiniGames;
using Lumaren.Play.Months;
using Lumaren.Play.Neighbours;
using Lumaren.Play.Seasons;
using Lumaren.Play.Sharing;
using Lumaren.Play.Simulations;
using Lumaren.Play.Teaching;
using Lumaren.Play.Teams;
using Lumaren.Play.Whims;

// The servers of all proofs are on this computer, where a company's proxy finds none of them.
HttpClient.DefaultProxy = new WebProxy();
try
{
    // A pattern must fit the whole command line: encrypt and decrypt take exactly one existing
    // folder, and the worker's command stands alone, so a folder that does not exist or a surplus
    // word falls through to the help. For "speed" with two more words, words holds those two.
    return args switch
    {
        ["balance", .. var words] => Simulate(words, Balance.Run),
        ["devices", .. var words] => Simulate(words, static (options, report) => new TwoDevices(options, report).Run()),
        ["economy", .. var words] => Simulate(words, static (options, report) => new Economy(options, report).Run()),
        ["evenings", .. var words] => Simulate(words, static (options, report) => new FirstEvenings(options, report).Run()),
        ["events", .. var words] => Simulate(words, static (options, report) => new EventProof(options, report).Run()),
        ["kills", .. var words] => Simulate(words, static (options, report) => new Kills(options, report).Run()),
        ["lessons", .. var words] => Simulate(words, static (options, report) => new Lessons(options, report).Run()),
        ["minigames", .. var words] => Simulate(words, MiniGameRounds.Run),
        ["seasons", .. var words] => Simulate(words, static (options, report) => new Seasons(options, report).Run()),
        ["speed", .. var words] => Simulate(words, SpeedTest.Run),
        ["rushes", .. var words] => Simulate(words, VillageRushes.Run),
        ["teams", .. var words] => Simulate(words, static (options, report) => new TeamEvenings(options, report).Run()),
        ["levels", .. var words] => Simulate(words, VillageLevels.Run),
        ["village", .. var words] => Simulate(words, static (options, report) => new Neighbours(options, report).Run()),
        ["whims", .. var words] => Simulate(words, static (options, report) => new Whims(options, report).Run()),
        ["encrypt", var folder] when Directory.Exists(folder) => EncryptEditor.EncryptAllFilesInFolder(folder),
        ["decrypt", var folder] when Directory.Exists(folder) => EncryptEditor.DecryptAllFilesInFolder(folder),
        ["watch", .. var words] => Watching.Run(PlayOptions.Read(words)),
        [Worker.Command] => Worker.Serve(),
        _ => Explain(PlayOptions.Help),
    };
}
catch (FormatException wrong)
{
    // Reached by a FormatException from reading the options, and equally by one that escapes from
    // a simulation.
    return Explain($"{wrong.Message}\n\n{PlayOptions.Help}");
}

static int Simulate(string[] words, Action<PlayOptions, Report> simulation)
{
    var options = PlayOptions.Read(words);
    var report = new Report();
    simulation(options, report);
    return report.End();
}

static int Explain(string text)
{
    Console.Error.WriteLine(text);
    return 2;
}
