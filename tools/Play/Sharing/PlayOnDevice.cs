using Lumaren.Play.Simulations;

namespace Lumaren.Play.Sharing;

/// <summary>An evening on one device: the game starts, the player signs in, does a few things, and leaves.</summary>
/// <param name="Folder">The device.</param>
/// <param name="Server">Where the server is.</param>
/// <param name="Date">When the evening begins.</param>
/// <param name="Name">Begins the names of all deeds of this evening.</param>
/// <param name="Seed">What happens.</param>
/// <param name="Kind">What the evening is like.</param>
internal sealed record PlayOnDevice(string Folder, Uri Server, DateTimeOffset Date, string Name, int Seed, Evening Kind) : IJob<Sighting>
{
    private const int MostDeeds = 6;
    private const float LongestPause = 8;
    private const float Quiet = 30;
    private const float UntilPushed = 12;

    /// <summary>Tells the server from others; the player's own has an empty name.</summary>
    public string ServerName { get; init; } = "";

    /// <summary>He signs in by his name. Without it, the server knows only his device.</summary>
    public bool HasName { get; init; } = Kind != Evening.Visited;

    /// <summary>What he says if he is asked: true for what the server has. Without it, whatever comes to his mind.</summary>
    public bool? TakesServerCopy { get; init; }

    /// <summary>How he leaves the server when the evening is over.</summary>
    public Farewell Farewell { get; init; }

    private bool IsCalm => Kind is Evening.Calm or Evening.Looking;

    private static readonly string[] s_sights = ["Map/UIStore", "Map/UIFashion", "Map/UIAchievement", "Map/UIMapNavigation", "Map/UISetting"];

    public IEnumerable<Sighting> Do()
    {
        var chance = new Random(Seed);
        using var progress = new PreferenceFile(Folder);
        using var game = HeadlessGame.Start(Seed, progress, () => Date.AddSeconds(Clock.RealTime), Folder);
        var server = new WitnessedServer(Server, ServerName) { IsAway = Kind == Evening.Offline };
        Connection.Server = server;
        APIServerManager.Social = new SameName();
        GameStart.OpenDownloads();
        var player = new Guest(game, server, () => TakesServerCopy ?? chance.Next(2) == 0, chance) { MayLeave = !IsCalm };
        foreach (var seen in Live(player, server, chance).TakeWhile(_ => !player.HasLeft))
        {
            yield return seen;
        }
    }

    private IEnumerable<Sighting> Live(Guest player, WitnessedServer server, Random chance)
    {
        foreach (var seen in player.Pass(6))
        {
            yield return seen;
        }
        if (DataLoginUtils.SyncLoginType == 0 && HasName)
        {
            APIServerManager.Instance.LoginByFacebook();
        }
        for (var deed = Kind == Evening.Looking ? 0 : chance.Next(1, MostDeeds + 1); deed > 0; deed--)
        {
            server.IsAway = Kind == Evening.Offline || chance.Next(4) == 0;
            server.LosesAnswers = Farewell == Farewell.Unheard && deed == 1;
            var name = Deed.Choose($"{Name}.{deed}", chance);
            // Within a frame, so that all of it is saved or nothing.
            UIController.Instance.InvokeSafe(() => Deed.Do(name), 0);
            player.Game.Run(0.1);
            yield return Look(SightingKind.Deed);
            foreach (var seen in player.Pass(chance.NextSingle() * LongestPause).Concat(player.TakeGifts()))
            {
                yield return seen;
            }
        }
        server.IsAway = Kind == Evening.Offline;
        foreach (var seen in player.Pass(UntilPushed).Concat(player.LookAt(s_sights[chance.Next(s_sights.Length)])).Concat(player.Pass(Quiet))
            .Concat(player.TakeGifts()).Concat(player.Pass(UntilPushed)))
        {
            yield return seen;
        }
        yield return Look(SightingKind.End);
        if (Farewell is Farewell.SignsOut or Farewell.Deletes)
        {
            Leave();
            foreach (var seen in player.Pass(UntilPushed))
            {
                yield return seen;
            }
        }
    }

    private void Leave()
    {
        if (Farewell == Farewell.Deletes)
        {
            APIServerManager.Instance.DeleteAccount(static _ => { });
        }
        else if (DataLoginUtils.SyncLoginType == 1)
        {
            APIServerManager.Instance.LogOutFB(static _ => { });
        }
    }

    private static Sighting Look(SightingKind what)
    {
        var map = DataManager.Instance.GetDataWorldmap(1);
        return new(what, Deed.In(DataManager.GetDataModel().common.GetString(Deed.Key))) { Level = map.Level, Points = DataManager.Instance.GetDataHospital(1).GetInt(Deed.Key), Letters = Present.Taken(), Dollars = DataManager.GetDataModel().currency.CurrentUSD };
    }
}
