namespace Lumaren.Game;

/// <summary>
/// What this device has brought to a contest so far. It is no part of the progress: two devices have two sums, and the server adds
/// them up.
/// </summary>
public sealed class ContestSum
{
    private const string Key = "ContestSums";

    /// <summary>Contests that are long over are forgotten.</summary>
    private const int Most = 12;

    private static OrderedDictionary<string, ContestSum>? s_all;

    /// <summary>All points.</summary>
    public int sum;

    /// <summary>The best single run.</summary>
    public int best;

    /// <summary>As much of the sum has arrived at the server.</summary>
    public int known;

    /// <summary>The server has told what this device had brought before. One that lost its save goes on from there.</summary>
    public bool isTold;

    /// <summary>Points that are still on their way.</summary>
    public int Waiting => sum - known;

    private static string ThisServer => $"{Connection.Server?.Name}/";

    private static OrderedDictionary<string, ContestSum> All => s_all ??= KeptText.Read<OrderedDictionary<string, ContestSum>>(Key) ?? [];

    /// <summary>Of the player who is here, on the present server.</summary>
    public static ContestSum Of(string contest, int id)
    {
        var name = $"{OwnerOf(DataLoginUtils.SyncUserId)}{contest}/{Words.Digits(id)}";
        if (!All.TryGetValue(name, out var sum))
        {
            foreach (var old in All.Keys.Take(All.Count + 1 - Most).ToList())
            {
                All.Remove(old);
            }
            All.Add(name, sum = new());
        }
        return sum;
    }

    /// <summary>
    /// To the present server this device is a new one from now on. Should the player come back, only what has not arrived yet goes along.
    /// </summary>
    public static void BeginAnew()
    {
        foreach (var (_, each) in All.Where(static each => each.Key.StartsWith(ThisServer, StringComparison.Ordinal)))
        {
            (each.sum, each.known, each.isTold) = (each.Waiting, 0, false);
        }
    }

    /// <summary>The player has another number on the present server, and still the same hospital: what he has brought goes along.</summary>
    public static void GoOn(int before, int now)
    {
        if (before == now)
        {
            return;
        }
        var old = OwnerOf(before);
        foreach (var (name, sum) in All.Where(each => each.Key.StartsWith(old, StringComparison.Ordinal)).ToList())
        {
            var own = OwnerOf(now) + name[old.Length..];
            if (All.Remove(own, out var there))
            {
                // Where the server has told what it has of this device, both hold the same. Otherwise there is only what has come since.
                sum.sum = sum.isTold && there.isTold ? Math.Max(sum.sum, there.sum) : Amount.Plus(sum.sum, there.sum);
                (sum.known, sum.best, sum.isTold) = (Math.Max(sum.known, there.known), Math.Max(sum.best, there.best), sum.isTold || there.isTold);
            }
            All.Remove(name);
            All.Add(own, sum);
        }
        KeptText.Write(Key, All);
    }

    /// <summary>A level or run has brought something.</summary>
    public void Add(int points)
    {
        (sum, best) = (Amount.Plus(sum, points), Math.Max(best, points));
        KeptText.Write(Key, All);
    }

    /// <summary>With this begin the names of all that a player has brought.</summary>
    private static string OwnerOf(int player) => $"{ThisServer}{Words.Digits(player)}/";

    /// <summary>The server tells what it has of this device.</summary>
    public void Hear(int counted, int bestCounted)
    {
        if (!isTold)
        {
            (isTold, sum) = (true, Amount.Plus(sum, counted));
        }
        (known, sum, best) = (counted, Math.Max(sum, counted), Math.Max(best, bestCounted));
        KeptText.Write(Key, All);
    }
}
