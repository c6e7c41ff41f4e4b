using System.Security.Cryptography;

namespace Lumaren.Game;

/// <summary>
/// What this save knows of its copies on the server, saved together with the progress itself. Each server has its own copies.
/// </summary>
public sealed class SyncMemory
{
    private const string Key = "SyncMemory";
    private const string LastServer = "SyncServer";

    private static Dictionary<string, SyncMemory>? s_all;

    /// <summary>The player has done something since the last push began.</summary>
    private static bool s_hasPlayedMeanwhile;

    /// <summary>The last copy that is surely the same as what was here.</summary>
    public string revision = "";

    /// <summary>The player has done something since.</summary>
    public bool hasPlayed;

    /// <summary>Since then the map has only given something by itself. That waits in every copy, so a newer one may take its place.</summary>
    public bool hasOnlyGifts;

    /// <summary>There is something that no push has brought for sure.</summary>
    public bool isUnsaid;

    /// <summary>The player was asked whose progress counts, and has not answered yet.</summary>
    public bool isAsked;

    /// <summary>The player wants his account deleted, and the server has neither done it nor refused.</summary>
    public bool isLeaving;

    /// <summary>Names the pushes since the last login, so that the server knows one whose answer was lost.</summary>
    public string run = "";
    public int unsure = 1;
    public int last;

    /// <summary>The player's number there. If he has got another one, it follows as soon as it is clear whose hospital goes on.</summary>
    public int userId;

    /// <summary>What is known of the present server.</summary>
    public static SyncMemory Now
    {
        get
        {
            var name = Connection.Server?.Name ?? "";
            s_all ??= KeptText.Read<Dictionary<string, SyncMemory>>(Key) ?? [];
            if (!s_all.TryGetValue(name, out var memory))
            {
                s_all.Add(name, memory = new());
            }
            return memory;
        }
    }

    /// <summary>The player has done something since that no other copy has.</summary>
    internal bool hasDeeds => hasPlayed && !hasOnlyGifts;

    /// <summary>What goes along with every question.</summary>
    public static Dictionary<string, string> Headers() => Headers(Now.revision, Now.hasPlayed);

    /// <summary>The same for a login, before which gifts are as good as nothing: if there is a newer copy, it counts.</summary>
    public static Dictionary<string, string> LoginHeaders() => Headers(Now.revision, Now.hasDeeds);

    /// <summary>The same for whoever has decided on what he builds, as long as the server has not agreed.</summary>
    public static Dictionary<string, string> Headers(string revision, bool played) => new()
    {
        ["Accept"] = "application/json",
        ["Accept-Language"] = Words.Language,
        ["Region"] = DataLoginUtils.Region,
        ["Authorization"] = "Bearer " + DataLoginUtils.Secret,
        ["Device-Name"] = Uri.EscapeDataString(DataLoginUtils.DeviceName),
        ["Save-Revision"] = revision,
        ["Save-Played"] = played ? "1" : "0",
        ["Save-Pushes"] = FormattableString.Invariant($"{Now.run} {Now.unsure} {Now.last}"),
        ["Save-Date"] = LastDeed.Date,
    };

    /// <summary>
    /// Whoever comes from another server has played there. What this one has is older, and shall not come back.
    /// </summary>
    public static void ArriveAtServer()
    {
        var name = Connection.Server?.Name ?? "";
        if (Preferences.GetText(LastServer) != name)
        {
            Preferences.SetText(LastServer, name);
            (Now.hasPlayed, Now.hasOnlyGifts, Now.isUnsaid) = (true, false, true);
            DataLoginUtils.SyncUserId = Now.userId;
            DataLoginUtils.SyncLoginType = -1;
            DataManager.Instance.m_DataSocial.fbToken = "";
            DataLoginUtils.HasNewProfile = false;
            Save();
        }
    }

    /// <summary>Something has changed here.</summary>
    /// <param name="byPlayer">It is the player's doing.</param>
    public static void Mark(bool byPlayer)
    {
        s_hasPlayedMeanwhile |= byPlayer;
        if (byPlayer)
        {
            LastDeed.Note();
        }
        var now = Now;
        if (!now.isUnsaid || byPlayer && !now.hasDeeds)
        {
            now.isUnsaid = true;
            now.hasPlayed |= byPlayer;
            now.hasOnlyGifts &= !byPlayer;
            Save();
        }
    }

    /// <summary>
    /// Gives what comes by itself, or as soon as the player says yes. It counts as played, so that his other devices follow, but is no
    /// deed of his.
    /// </summary>
    public static void Give(Action gift)
    {
        var (hadDeeds, lastDeed) = (Now.hasDeeds, LastDeed.Kept);
        gift();
        LastDeed.Kept = lastDeed;
        Now.hasOnlyGifts = Now.hasPlayed && !hadDeeds;
        Save();
    }

    /// <summary>From a login on it is clear again which pushes have arrived.</summary>
    public void BeginRun()
    {
        (run, unsure, last) = (RandomNumberGenerator.GetHexString(16, lowercase: true), 1, 0);
        Save();
    }

    /// <summary>Saved before the server hears of it, so that an answer may be lost.</summary>
    public void BeginPush()
    {
        last++;
        s_hasPlayedMeanwhile = false;
        Save();
    }

    /// <summary>The server has taken the push, and made this copy of it.</summary>
    public void EndPush(string copy)
    {
        (revision, unsure) = (copy, last + 1);
        (hasPlayed, isUnsaid, isAsked) = (s_hasPlayedMeanwhile, DataSyncUtils.IsNeedSync(), false);
        hasOnlyGifts &= hasPlayed;
        Save();
    }

    /// <summary>What is here and this copy are the same, or the copy has been given up.</summary>
    public void BuildOn(string copy, bool played)
    {
        (revision, hasPlayed, hasOnlyGifts, isUnsaid, isAsked) = (copy, played, false, played, false);
        Save();
    }

    /// <summary>Only the player can say which progress counts. Should he leave without a word, he is asked the next time.</summary>
    public void Ask()
    {
        isAsked = true;
        Save();
    }

    /// <summary>What was here gives way to another hospital. Other servers may have it, too, and are to ask before they lose it.</summary>
    public static void GiveWay()
    {
        var here = Now;
        foreach (var elsewhere in s_all!.Values.Where(memory => memory != here))
        {
            // By its run the server would know a push whose answer was lost, and take what comes next for its sequel.
            elsewhere.revision = elsewhere.run = "";
        }
        Save();
    }

    public static void Save() => KeptText.Write(Key, s_all!);

    /// <summary>A player who leaves takes nothing along, and what he has on other servers waits for him there.</summary>
    public static void Forget()
    {
        GiveWay();
        s_all!.Remove(Connection.Server?.Name ?? "");
        Save();
    }
}
