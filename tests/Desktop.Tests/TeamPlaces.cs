using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

/// <summary>Where two friends click to found a team, meet there and help each other. The same screens, without a window, tell.</summary>
internal sealed record TeamPlaces
{
    private const int Me = 1;
    private const int Friend = 2;

    /// <summary>The button on the map.</summary>
    public Vector2 Teams { get; private init; }

    // Founding a team, and finding it.
    public Vector2 Name { get; private init; }

    public Vector2 Found { get; private init; }

    public Vector2 ToTeams { get; private init; }

    public Vector2 Join { get; private init; }

    // Asking for lives, giving one as the second line of the chat wants it, and the way to the letter that brings it.
    public Vector2 Ask { get; private init; }

    public Vector2 Give { get; private init; }

    public Vector2 Letters { get; private init; }

    public Vector2 Take { get; private init; }

    // Handing the team over to its second member, and leaving it.
    public Vector2 ToMembers { get; private init; }

    public Vector2 Member { get; private init; }

    public Vector2 HandOver { get; private init; }

    public Vector2 Word { get; private init; }

    public Vector2 HandOverYes { get; private init; }

    public Vector2 More { get; private init; }

    public Vector2 Leave { get; private init; }

    public Vector2 LeaveYes { get; private init; }

    /// <summary>Lets the player of this folder have come far enough, and have seen all that the map shows today. A life is missing.</summary>
    /// <param name="folder">His.</param>
    /// <param name="server">Where he plays. It knows afterwards how far he has come.</param>
    public static void Prepare(string folder, Uri server)
    {
        const int Gems = 10_000;
        const int MostVisits = 20;
        using var progress = new PreferenceFile(folder);
        for (var visit = 0; visit < MostVisits; visit++)
        {
            using var game = HeadlessGame.Start(progress: progress, date: static () => DateTimeOffset.UtcNow.AddSeconds(Clock.RealTime), folder: folder);
            Connection.Server = new WebServer(Task.FromResult(server));
            if (visit == 0)
            {
                Begin(game);
                DataManager.GetDataModel().currency.AddGem(Gems, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
                HeartController.MinusHeart(raiseEvents: false);
            }
            if (IsQuiet(game) && SyncMemory.Now is { hasPlayed: false, revision.Length: > 0 })
            {
                return;
            }
        }
        Assert.Fail("The map always has something new to show.");
    }

    public static TeamPlaces Find((int Width, int Height) size)
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(size.Width, size.Height);
        Begin(game);
        IsQuiet(game);
        // It never answers, so nothing complains that there is none.
        Connection.Server = new WebServer(new TaskCompletionSource<Uri>().Task);
        var places = new TeamPlaces { Teams = game.PlaceOf("Teams") };
        UIController.Instance.InitSocial();
        game.Run(1);
        places = places with { Name = FieldOf("TeamName"), Found = game.PlaceOf("CreateTeam"), ToTeams = game.PlaceOf("Social/Tab_join") };
        UIController.Instance.ClearAllPopWindows();
        Samples.Show("Gallery/Teams/Join");
        game.Run(1);
        places = places with { Join = First("JoinTeam") };
        UIController.Instance.ClearAllPopWindows();

        var team = new TeamData { id = 1, name = "Owls", join_status = 0, owner_id = Me, member = 2 };
        DataLoginUtils.SyncUserId = Me;
        SocialDataManager.Instance.teamData = team;
        SocialDataManager.Remember(team);
        UIController.Instance.InitSocial();
        game.Run(1);
        Chat(Friend, helped: 0);
        places = places with { Ask = game.PlaceOf("ui/heart"), Give = game.PlaceOf("HelpTeam"), ToMembers = game.PlaceOf("Social/Tab_team") };
        Chat(Me, helped: 1);
        places = places with { Letters = game.PlaceOf("TeamMail") };

        Connection.IsThere = true;
        SocialManager.Instance!.Open(SocialPage.Team);
        UIController.DestroyLoading();
        SocialManager.Instance.aboutMyTeam.SetData(team, [new() { id = Me, name = "Ada" }, new() { id = Friend, name = "Ben" }]);
        game.Run(0.1);
        places = places with { Member = game.PlaceOf("MemberDetails"), More = game.PlaceOf("MoreOfTeam") };
        game.TapAt(places.Member);
        game.Run(0.1);
        places = places with { HandOver = game.PlaceOf("HandOver") };
        UIController.Instance.InitHandOverPopup(new() { id = Friend, name = "Ben" });
        game.Run(1);
        places = places with { Word = FieldOf("EnterYes"), HandOverYes = game.PlaceOf("TeamYes") };
        // Whoever does not lead it finds other buttons there.
        team.owner_id = Friend;
        UIController.Instance.InitInfoMyTeam(team);
        game.Run(1);
        places = places with { Leave = game.PlaceOf("LeaveTeam") };
        UIController.Instance.InitNoticeSocial("Social/LeaveTeam2", TypeNotice.LeaveTeam);
        game.Run(1);
        places = places with { LeaveYes = game.PlaceOf("TeamYes") };
        // Letters lie in the settings, too.
        Samples.Show("Prefabs/UI/Social/UIMailbox");
        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.InitUISetting(static settings => settings.SetUITabMail());
        game.Run(1);
        return places with { Take = game.PlaceOf("ClaimMail") };

        // The friend has come, and then somebody asks for lives.
        void Chat(int asker, int helped)
        {
            EventManager.RaiseGetChatCurrentMsgEvent(
            [
                new() { request_id = 1, request_type = (int)MESSAGE_TYPE.MEMBER_JOIN, user_id = Friend, fullname = "Ben" },
                new() { request_id = 2, request_type = (int)MESSAGE_TYPE.HEART, user_id = asker, fullname = "Ben", accepted_number = helped, time_expired = "9999/01/01 00:00:00" },
            ]);
            game.Run(0.1);
        }

        Vector2 First(string name) => PlaceOf(game.World.Roots.SelectMany(static root => root.FindAll<TapTarget>()).First(each => each.IsOn && each.Object.Name == name));

        Vector2 FieldOf(string name) => PlaceOf(game.World.Roots.SelectMany(static root => root.FindAll<TextField>()).Last(field => field.IsOn && field.Object.Parent!.Name == name));

        Vector2 PlaceOf(Component thing) => game.World.Camera.ToWindow(thing.Object.Position);
    }

    /// <summary>Lets a newcomer have come far enough.</summary>
    private static void Begin(HeadlessGame game)
    {
        const int Level = 28;
        foreach (var feature in MapFeatures.All.Where(static feature => feature.FirstShowKey.Length > 0))
        {
            DataManager.GetDataModel().common.SetInt(feature.FirstShowKey, 1);
        }
        // Whoever has never bought anything gets an offer each time.
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        IsQuiet(game);
        TesterJump.To(Level, opensHospitals: true);
        Pass(game, 5);
    }

    /// <summary>Goes to the map, and answers whatever shows itself there.</summary>
    /// <returns>Whether nothing did.</returns>
    private static bool IsQuiet(HeadlessGame game)
    {
        const int Longest = 120;
        const int UntilAnswered = 10;
        GameStart.OpenDownloads();
        Pass(game, UntilAnswered);
        var isQuiet = UIController.Instance.IsNoActivePopup() && !RewardBox.Instance.Exists();
        for (var second = 0; second < Longest && !(MapButtonController.canShowHand && UIController.Instance.IsNoActivePopup()); second++)
        {
            Pass(game, 1);
            if (RewardBox.Instance is { } box && box.Exists())
            {
                isQuiet = false;
                game.TapAt(game.World.Camera.ToWindow(box.btnTapToContinue.Object.Position));
            }
            else if (!UIController.Instance.IsNoActivePopup())
            {
                isQuiet = false;
                game.Press(Key.Back);
            }
        }
        return isQuiet;
    }

    /// <summary>Lets time pass, not so fast that no answer of a server comes in time.</summary>
    private static void Pass(HeadlessGame game, int seconds)
    {
        const double Frame = 1 / 20.0;
        for (var left = (double)seconds; left > 0; left -= Frame)
        {
            game.World.Step(Frame);
            Thread.Sleep(2);
        }
    }
}
