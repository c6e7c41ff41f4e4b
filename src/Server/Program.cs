using System.Net.Sockets;
using System.Security.Cryptography;
using Lumaren.Server;
using Lumaren.Server.Accounts;
using Lumaren.Server.Mails;
using Lumaren.Server.Storage;
using Microsoft.Data.Sqlite;

CommandLine line;
try
{
    line = CommandLine.Read(args);
}
catch (Exception wrong) when (wrong is FormatException or CryptographicException or IOException)
{
    Console.Error.WriteLine($"{wrong.Message}\n\n{CommandLine.Help}");
    return 2;
}
Log.Written += static (level, text) => Console.Error.WriteLine($"{level}: {text}");
try
{
    return line.Command is { } command ? Do(command, line.Options) : await Listen(line.Options);
}
catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException or SqliteException or SocketException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

static int Do(string[] command, ServerOptions options)
{
    using var database = new Database(options.Folder);
    return Commands.Run(new AccountTable(database, TimeProvider.System), new MailTable(database, TimeProvider.System), command);
}

static async Task<int> Listen(ServerOptions options)
{
    using var own = options.Folder is { } folder ? new FolderLock(folder) : null;
    if (own?.IsElsewhere() is true)
    {
        Console.Error.WriteLine($"Another server or game uses {options.Folder}.");
        return 1;
    }
    await using var server = await GameServer.Start(options);
    Console.WriteLine($"The server listens on {server.Address}. Ctrl+C ends it.");
    await Task.Delay(Timeout.Infinite);
    return 0;
}
