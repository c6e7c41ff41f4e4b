using Lumaren.Play.Simulations;
using Lumaren.Server.Mails;
using Lumaren.Server.Storage;

namespace Lumaren.Play.Sharing;

/// <summary>Dollars that come by mail. Nothing else brings any here, so the purse tells whether one came twice.</summary>
internal static class Present
{
    private const int Gift = 1;
    private const int FirstId = 1_000_000;

    /// <summary>Sends one to everybody, as whoever runs the server does.</summary>
    public static void Send(string serverFolder, int number)
    {
        using var database = new Database(serverFolder);
        var letter = new Letter(Gift, "The clinic", $"Letter {number}", "Thank you!", $$"""[{ "type": {{(int)REWARD_TYPE.DOLA}}, "quantity": {{number}} }]""");
        new MailTable(database, TimeProvider.System).PutEverywhere(new(FirstId + number, letter, RunServer.Beginning, null));
    }

    /// <summary>All that have been sent to an account.</summary>
    public static IEnumerable<int> SentTo(string serverFolder, int account)
    {
        using var database = new Database(serverFolder);
        return new MailTable(database, TimeProvider.System).Read(account).Select(static mail => mail.Id);
    }

    /// <summary>Those that the present save has in it.</summary>
    public static int[] Taken() => [.. Json.Read<Dictionary<int, int>>(DataManager.GetDataModel().mail.IntValuesToJson()).Keys];

    /// <summary>What the server writes by itself brings other things.</summary>
    public static int DollarsIn(int letter) => Math.Max(0, letter - FirstId);
}
