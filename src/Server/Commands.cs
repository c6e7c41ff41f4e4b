using System.Globalization;
using Lumaren.Server.Accounts;
using Lumaren.Server.Mails;

namespace Lumaren.Server;

/// <summary>What whoever runs the server does by hand. It may run meanwhile.</summary>
internal static class Commands
{
    public static int Run(IAccounts accounts, IMails mails, string[] words)
    {
        try
        {
            return Do(accounts, mails, words);
        }
        catch (FormatException wrong)
        {
            Console.Error.WriteLine(wrong.Message);
            return 2;
        }
    }

    private static int Do(IAccounts accounts, IMails mails, string[] words)
    {
        switch (words)
        {
            case ["tester" or "mail", var id, _] when IsNumber(id, out var account) && !accounts.Exists(account):
                Console.Error.WriteLine($"There is no player {id}.");
                return 1;
            case ["tester", var id, "on" or "off"] when IsNumber(id, out var account):
                accounts.SetTester(account, words[2] == "on");
                return 0;
            case ["mail", "all", var file]:
                Console.WriteLine($"Sent to {mails.PutEverywhere(LetterFile.Read(file, DateTimeOffset.UtcNow))} players.");
                return 0;
            case ["mail", var id, var file] when IsNumber(id, out var account):
                mails.Put(account, [LetterFile.Read(file, DateTimeOffset.UtcNow)]);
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

    private static bool IsNumber(string id, out long account) => long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out account);
}
