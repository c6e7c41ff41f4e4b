/*
 * Runs one command on the database and ends, or serves games until a signal comes. The exit code
 * is 0 after help or a normal end, 2 if the command line can't be read, and 1 if a file, the
 * database or a socket fails or the folder is taken; a command gives its own. Both ways ask a
 * FolderLock first, but Listen alone refuses a folder in use.
 */
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Lumaren.Server;
using Lumaren.Server.Accounts;
using Lumaren.Server.Mails;
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

if (args.Contains("--help"))
{
    Console.WriteLine(CommandLine.Help);
    return 0;
}
CommandLine line;
try
{
    line = CommandLine.Read(args);
}
catch (Exception wrong) when (wrong is FormatException or ArgumentException or CryptographicException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"{wrong.Message}\n\n{CommandLine.Help}");
    return 2;
}
Log.Written += static (level, text) => Say(Console.Error, $"{level}: {text}");
try
{
    return line.Command is { } command ? Do(command, line.Options) : await Listen(line.Options);
}
catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException or SqliteException or SocketException)
{
    Say(Console.Error, failure.Message);
    return 1;
}

// The terminal may be closed, or what is said may go to a full disk. Players go on.
static void Say(TextWriter where, string text)
{
    try
    {
        where.WriteLine(text);
    }
    catch (IOException)
    {
    }
}

static int Do(string[] command, ServerOptions options)
{
    using var database = Open(options.Folder!);
    return Commands.Run(new AccountTable(database, TimeProvider.System), new MailTable(database, TimeProvider.System), command);
}

static Database Open(string folder)
{
    // Let go as soon as the database is open, so a command does not hold it while it runs. The
    // database is told if somebody else has the folder.
    using var own = new FolderLock(folder);
    return new(folder, isInUse: own.IsElsewhere());
}

static async Task<int> Listen(ServerOptions options)
{
    // Declared before the server and so disposed after it: the folder stays taken until the server
    // has shut down.
    using var own = options.Folder is { } folder ? new FolderLock(folder) : null;
    if (own?.IsElsewhere() is true)
    {
        Console.Error.WriteLine($"Another server or game uses {options.Folder}.");
        return 1;
    }
    await using var server = await GameServer.Start(options);
    Say(Console.Out, $"The server listens on {server.Address}. Ctrl+C ends it.");
    if (options.Certificate?.NotAfter is { } end && end < DateTime.Now)
    {
        Log.Warning($"Its certificate has ended on {end:yyyy-MM-dd}, and games trust it no more.");
    }
    // Whoever asks twice does not wait for its last copy.
    var asked = new TaskCompletionSource();
    // The first signal is cancelled, so that Listen can still dispose the server. For a second one
    // TrySetResult gives false, and the signal ends the process as usual.
    void End(PosixSignalContext signal) => signal.Cancel = asked.TrySetResult();
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
    await asked.Task;
    return 0;
}
