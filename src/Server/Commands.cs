using System.Globalization;
using Lumaren.Server.Accounts;

namespace Lumaren.Server;

/// <summary>What whoever runs the server does by hand. It may run meanwhile.</summary>
internal static class Commands
{
    public static int Run(IAccounts accounts, string[] words)
    {
        switch (words)
        {
            case ["tester", var id, "on" or "off"] when long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var account):
                accounts.SetTester(account, words[2] == "on");
                return 0;
            // Typed and not named, or it would stay in the history of the terminal.
            case ["password", var name]:
                if (Console.ReadLine() is { Length: > 0 } password && accounts.SetPassword(name, password))
                {
                    return 0;
                }
                Console.Error.WriteLine($"Nobody is called \"{name}\", or there was no password.");
                return 1;
            default:
                Console.Error.WriteLine(CommandLine.Help);
                return 2;
        }
    }
}
