using Lumaren.Server;
using Lumaren.Server.Accounts;
using Lumaren.Server.Mails;
using Lumaren.Server.Storage;

CommandLine line;
try
{
    line = CommandLine.Read(args);
}
catch (Exception wrong) when (wrong is FormatException or System.Security.Cryptography.CryptographicException or IOException)
{
    Console.Error.WriteLine($"{wrong.Message}\n\n{CommandLine.Help}");
    return 2;
}
Log.Written += static (level, text) => Console.Error.WriteLine($"{level}: {text}");
if (line.Command is not null)
{
    using var database = new Database(line.Options.Folder);
    return Commands.Run(new AccountTable(database, TimeProvider.System), new MailTable(database, TimeProvider.System), line.Command);
}
using var own = line.Options.Folder is { } folder ? new FolderLock(folder) : null;
if (own?.IsElsewhere() is true)
{
    Console.Error.WriteLine($"Another server or game uses {line.Options.Folder}.");
    return 1;
}
await using var server = await GameServer.Start(line.Options);
Console.WriteLine($"The server listens on {server.Address}. Ctrl+C ends it.");
await Task.Delay(Timeout.Infinite);
return 0;
