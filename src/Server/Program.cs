using System.Globalization;
using Lumaren.Server;

var port = 0;
if (args.Length > 1 || args is [var word] && !int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out port) || port > 65535)
{
    Console.Error.WriteLine("The server takes one word, the port that it listens on. Without it, it takes any free one.");
    return 2;
}
await using var server = await GameServer.Start(port);
Console.WriteLine($"The server listens on {server.Address}. Ctrl+C ends it.");
await Task.Delay(Timeout.Infinite);
return 0;
