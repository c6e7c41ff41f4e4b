using Lumaren.Play.Simulations;
using Lumaren.Server;

namespace Lumaren.Desktop.Tests;

/// <summary>Two players, each before a window of his own, in one team.</summary>
public sealed class TwoFriendsTests
{
    /// <summary>Small, since both are drawn at the same time.</summary>
    private static readonly (int Width, int Height) s_size = (960, 540);

    /// <summary>At a weekend with a race or a rush, its window would open by itself.</summary>
    private static readonly DateTimeOffset s_tuesday = new(2026, 3, 3, 12, 0, 0, TimeSpan.Zero);

    private readonly TeamPlaces _places = TeamPlaces.Find(s_size);

    [RealWindow]
    public async Task One_founds_a_team_and_gives_the_other_a_life_who_gets_the_team_in_the_end()
    {
        await using var server = await GameServer.Start(new() { Time = new OtherDay(s_tuesday, DateTimeOffset.UtcNow) });
        using var home = new VirtualScreen();
        using var ada = Start(home, server);
        ada.Click(_places.Teams, until: "SocialManager is open.");
        ada.Write(_places.Name, "Owls");
        ada.Click(_places.Found, until: "The player is in team 1.");

        using var away = new VirtualScreen();
        using var ben = Start(away, server);
        ben.Click(_places.Teams, until: "SocialManager is open.");
        ben.Click(_places.ToTeams, until: "team_offer_join");
        ben.Click(_places.Join, until: "The player is in team 1.");
        ada.WaitFor("MEMBER_JOIN");
        ben.Click(_places.Ask, until: "HEART, helped by 0");
        ada.Click(_places.Give, until: "HEART, helped by 1");
        ben.WaitFor("HEART, helped by 1");
        ben.Click(_places.Letters, until: "SettingController is open.");
        ben.Click(_places.Take, until: "IAPRewardController is open.");

        ada.Click(_places.ToMembers, until: "team_get_info");
        // His row opens wherever it is clicked, and then has this button there.
        ada.Click(_places.HandOver, until: "NoticeSocial is open.");
        ada.Write(_places.Word, "Yes");
        ada.Click(_places.HandOverYes, until: "NoticeSocial is closed.");
        ada.Click(_places.More, until: "InfoMyTeam is open.");
        ada.Click(_places.Leave, until: "NoticeSocial is open.");
        ada.Click(_places.LeaveYes, until: "The player has left the team.");
        ben.WaitFor("MEMBER_LEFT");
    }

    private static RunningGame Start(VirtualScreen screen, GameServer server)
    {
        var game = new RunningGame(screen, folder => TeamPlaces.Prepare(folder, server.Address), "--server", $"{server.Address}", "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("The map is open.");
        return game;
    }
}
