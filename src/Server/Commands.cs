/*
 * Carries out one command, given as words, on accounts and mails, and returns how it went. Run
 * hands the words to Do, whose patterns are tried from top to bottom, and SetPassword also reads a
 * line from standard input. 0 means done, 1 that a player or a password was lacking, 2 that no
 * pattern fitted or a FormatException came up.
 */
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
            // Stands first so that the cases below meet only numbers that exist. "mail all" passes
            // by, as "all" is no number, and "tester abc on" falls through to the help.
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
            case ["password", var name]:
                return SetPassword(accounts, name);
            default:
                Console.Error.WriteLine(CommandLine.Help);
                return 2;
        }
    }

    private static int SetPassword(IAccounts accounts, string name)
    {
        if (Describe(accounts, name) is not { } player)
        {
            foreach (var known in accounts.PlayedNames())
            {
                Console.Error.WriteLine(Describe(accounts, known));
            }
            Console.Error.WriteLine($"Nobody has played as {Json.Write(name)}.");
            return 1;
        }
        // Shown before the line is read, so that a wrong name is noticed in time. An empty line or
        // the end of input never reaches the accounts.
        Console.WriteLine(player);
        // Typed and not named, or it would stay in the history of the terminal.
        if (Console.ReadLine() is { Length: > 0 } password && accounts.SetPassword(name, password))
        {
            return 0;
        }
        Console.Error.WriteLine("There was no password, so nothing has changed.");
        return 1;
    }

    /// <summary>In the game everybody is called as he likes. What a terminal would obey in names is written out.</summary>
    private static string? Describe(IAccounts accounts, string name) => accounts.AccountOf(name) is { } account
        ? $"Whoever signs in as {Json.Write(name)} is called {Json.Write(accounts.Get(account).FullName)} in the game, and has the number {account}." : null;

    /// <summary>
    /// Digits alone count: "-5", "+5", " 5" and whatever is too large for a long give false, not an
    /// exception.
    /// </summary>
    private static bool IsNumber(string id, out long account) => long.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out account);
}
