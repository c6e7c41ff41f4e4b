/*
 * Checks that a question to the server shows a waiting curtain, takes effect once at most, and
 * opens nothing over a level when its answer is late. Begin puts the player on the map as a guest,
 * a member or a leader, and Tap walks through the menus to the question. The tests then make the
 * device's server talk nonsense, go away or hold its answer, and compare IsWaiting with the
 * outcome that s_questions names for each question. Begin must come first, since the taps start
 * from a map without windows.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.Player.Sync;

namespace Lumaren.Game.Tests.Social;

/// <summary>What players ask of their team and their letter box, and the server refuses, answers late, or not at all.</summary>
public sealed class AnswerTests : TeamGame
{
    /// <summary>
    /// Begin gives this many. Skipping eight hours costs 6, so one payment leaves 94 and a double
    /// one would leave 88.
    /// </summary>
    private const int Gems = 100;
    private const string Refusal = """{ "status": "1", "data": "{}" }""";
    /// <summary>
    /// No JSON at all, but a page such as a network puts in place of the real answer.
    /// </summary>
    private const string LoginOfHotel = "<html>Welcome to the Grand Hotel!</html>";
    /// <summary>
    /// Names the status twice with different values. The test expects that this is not taken for a
    /// success.
    /// </summary>
    private const string Muddle = """{ "status": "0", "status": "1", "data": "{}" }""";

    /// <summary>The taps that lead to each question, the last of which asks it, and what the player has in the end.</summary>
    private static readonly Dictionary<string, (string Who, string[] Taps, Func<bool> IsDone)> s_questions = new()
    {
        ["email_user_get"] = ("guest", ["Mail"], static () => MapFixture.IsOpen("Social/UIMailbox")),
        ["team_get_info"] = ("guest", ["Teams", "Social/Tab_join", "TeamDetails"], static () => MapFixture.IsOpen("Social/AboutTeam")),
        ["team_join"] = ("guest", ["Teams", "Social/Tab_join", "JoinTeam"], static () => Team.IsJoinTeam()),
        ["team_leave"] = ("member", ["Teams", "Social/Tab_team", "MoreOfTeam", "LeaveTeam", "TeamYes"], static () => !Team.IsJoinTeam()),
        ["team_request_wait_speedup"] = ("member", ["Teams", "ui/coin", "ui/coin", "SpeedUpGems"], static () => CloudDevice.Purse.CurrentGem == Gems - UISpeedUp.CalculateSpeedUpCost(8 * 3600)),
        ["team_edit"] = ("leader", ["Teams", "Social/Tab_team", "MoreOfTeam", "EditTeam", "SaveTeam"], static () => !MapFixture.IsOpen("Social/UIEditTeam")),
    };

    public static TheoryData<string> Questions => [.. s_questions.Keys];

    /// <summary>
    /// False both when there is no curtain and when there is one that is off.
    /// </summary>
    private static bool IsWaiting => World.Find<LoadSocial>() is { IsOn: true };

    /// <summary>
    /// First come four bad answers, after each of which the same button must work again, then one
    /// that is held until the game has given up waiting. The last tap of each list is the one that
    /// asks.
    /// </summary>
    [Theory]
    [MemberData(nameof(Questions))]
    public async Task The_game_waits_until_there_is_an_answer_and_does_nothing_twice(string question)
    {
        var (who, taps, isDone) = s_questions[question];
        await Begin(who);
        foreach (var tap in taps[..^1])
        {
            Tap(tap);
        }

        // Null stands for a server that is away; the others are sent as they are.
        foreach (var answer in (ReadOnlySpan<string?>)[Refusal, LoginOfHotel, Muddle, null])
        {
            (Device.Server.Nonsense, Device.Server.IsAway) = (answer, answer is null);
            // Game.Tap and not Tap, which would run the game for a second and miss the moment of
            // waiting.
            Game.Tap(taps[^1]);
            Assert.True(IsWaiting);
            Game.Run(1);
            Assert.Equal((false, false), (isDone(), IsWaiting));
            (Device.Server.Nonsense, Device.Server.IsAway) = (null, false);
            // An open warning would lie over the button that the next round taps.
            if (MapFixture.IsOpen("Map/UIWarning"))
            {
                UIController.Instance.CloseCurrentPopup();
            }
            // The game may have noticed that nobody was there.
            Game.Run(6);
        }

        Device.Server.Holds = question;
        Tap(taps[^1]);
        Assert.True(IsWaiting);
        // The curtain must lift by itself, although the server still holds the answer.
        Game.Run(20);
        Assert.False(IsWaiting);
        // Asks a second time while the first question is still open. When the answers are let go,
        // the outcome must be that of a single deed.
        if (!isDone())
        {
            Tap(taps[^1]);
        }
        Device.Server.Release();
        Game.Run(1);
        Assert.Equal((true, false), (isDone(), IsWaiting));
    }

    /// <summary>The answer comes as the curtain falls, in the ward, or never.</summary>
    [Theory]
    [InlineData("Mail", "email_user_get", 1)]
    [InlineData("Mail", "email_user_get", 6)]
    [InlineData("Mail", "email_user_get", null)]
    [InlineData("Teams", "team_me", 1)]
    [InlineData("Teams", "team_me", 6)]
    [InlineData("Teams", "team_me", null)]
    public async Task Nothing_that_the_player_has_asked_on_the_map_opens_over_his_level(string button, string question, int? seconds)
    {
        await Begin("guest");
        Device.Server.Holds = question;
        Tap(button);
        Assert.True(IsWaiting);
        Game.Run(20);
        UIController.LoadLevel();
        UIController.Instance.CreatLoadingSceneGameplay(UIController.Instance.BeginLevel);
        // Without a number no answer is let go, and twelve seconds are enough to reach the level.
        Game.Run(seconds ?? 12);
        if (seconds is not null)
        {
            Device.Server.Release();
            Game.Run(6);
        }
        // Makes sure that the level is really there, as the next line would prove little on the
        // map.
        Assert.True(GameUtils.InSceneGameplay());
        Assert.Empty(UIController.Instance.OpenPopups.Select(static popup => popup.Name).Intersect(["Mailbox", "SocialManager", "WarningController"]));
    }

    private async Task Begin(string who)
    {
        (CloudDevice.World.Level, CloudDevice.World.TotalCard) = (30, 0);
        UIController.Instance.OpenMapAnew(1);
        Game.Run(12);
        UIController.Instance.ClearAllPopWindows();
        Game.Run(1);
        // No events are raised, so the gems come without whatever listens for them.
        CloudDevice.Purse.AddGem(Gems, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
        if (who != "guest")
        {
            Join();
        }
        if (who == "leader")
        {
            // The friend changes the team while still leading it, and hands it over afterwards.
            await Friend.Ask("team_edit", form: [("team_name", "Owls"), ("require_star", "25")]);
            await Friend.Ask("team_change_leader", form: ("new_owner_id", Words.Digits(DataLoginUtils.SyncUserId)));
            Game.Run(1);
        }
    }

    private void Tap(string button)
    {
        Game.Tap(button);
        Game.Run(1);
    }
}
