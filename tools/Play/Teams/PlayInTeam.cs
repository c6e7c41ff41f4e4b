using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Teams;

/// <summary>
/// Somebody opens the game and does with others what teams are for. When all have finished, he says something more, and then the
/// game tells what it shows.
/// </summary>
/// <param name="Folder">The player's.</param>
/// <param name="Server">Where his line to the server begins.</param>
/// <param name="Name">Begins the words of all his lines.</param>
/// <param name="Seed">What he does.</param>
/// <param name="Signals">The folder with the signals.</param>
internal sealed record PlayInTeam(string Folder, Uri Server, DateTimeOffset Date, string Name, int Seed, string Signals) : IJob<TeamNews>
{
    private const int LinesAtTheEnd = 2;

    public IEnumerable<TeamNews> Do()
    {
        using var progress = new PreferenceFile(Folder);
        using var game = HeadlessGame.Start(Seed, progress, () => Date.AddSeconds(Clock.RealTime), Folder);
        game.World.Resize(1280, 720);
        (Connection.Server, Ads.Service) = (new WebServer(Task.FromResult(Server)), new QuickAds());
        Teammate.BeginAtLevel30();
        GameStart.OpenDownloads();
        var (player, signals) = (new Teammate(game, new Random(Seed), Name), new Signals(Signals));
        player.Arrive();
        yield return player.Tell(TeamNewsKind.Arrived);
        player.WaitFor(() => signals.IsGiven(Teams.Signals.Play));
        while (!signals.IsGiven(Teams.Signals.Enough))
        {
            foreach (var news in player.DoSomething(signals.Wishes))
            {
                yield return news;
            }
        }
        yield return player.Tell(TeamNewsKind.HasPlayed);
        player.WaitFor(() => signals.IsGiven(Teams.Signals.Talk));
        for (var line = 0; line < LinesAtTheEnd && SocialDataManager.Instance.IsJoinTeam(); line++)
        {
            foreach (var news in player.Do(TeamDeed.Say))
            {
                yield return news;
            }
        }
        yield return player.Tell(TeamNewsKind.HasTalked);
        player.WaitFor(() => signals.IsGiven(Teams.Signals.Quiet));
        yield return player.Tell(TeamNewsKind.End) with { View = player.Look() };
    }
}
