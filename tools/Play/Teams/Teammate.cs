using Lumaren.Play.Lives;

namespace Lumaren.Play.Teams;

/// <summary>Somebody before the game who has friends there. He taps and writes as people do, only twice as fast.</summary>
internal sealed partial class Teammate
{
    private const double Frame = 1 / 20.0;

    /// <summary>Game seconds that go by in a real one. The line to the server does not go any faster than that.</summary>
    private const int Speed = 2;

    /// <summary>Until the map is there nobody meets him, and nothing needs to wait.</summary>
    private const int SpeedOfArrival = 5;

    /// <summary>A little longer than the game itself waits for an answer.</summary>
    private const double Patience = 24;

    private readonly HeadlessGame _game;
    private readonly Random _chance;
    private readonly string _name;
    private readonly Hand _hand;
    private readonly List<int> _heard = [];
    private int _said;

    /// <param name="chance">What he does.</param>
    /// <param name="name">Begins the words of all his lines.</param>
    public Teammate(HeadlessGame game, Random chance, string name)
    {
        (_game, _chance, _name, _hand) = (game, chance, name, new Hand(game));
        EventManager.onNewMsgRecieveEvent += line => _heard.Add(line.request_id);
    }

    private static SocialDataManager Team => SocialDataManager.Instance;

    private static IReadOnlyList<MessageData> Chat => SocialManager.Instance?._chatController.Lines ?? [];

    private static int Me => DataLoginUtils.SyncUserId;

    /// <summary>Lets a newcomer be somebody who may found a team, and can pay for it.</summary>
    public static void BeginAtLevel30()
    {
        const int Level = 30;
        var map = DataManager.Instance.GetDataWorldmap(1);
        if (map.Level >= Level)
        {
            return;
        }
        map.Level = Level;
        map.AddCoin(TeamJudge.FirstCoins - map.CurrentCoin, raiseEvents: false);
        DataManager.GetDataModel().currency.AddGem(100_000, TYPE_ECONOMY.EARN, "Test", "Test", raiseEvents: false);
    }

    /// <summary>Waits until the map is there and the server knows him. Gifts and offers keep him on other evenings.</summary>
    public void Arrive()
    {
        GameSetting.isCheckAutoShowPopup = true;
        const double Longest = 90;
        Pass(Longest, SpeedOfArrival, () =>
        {
            if (!Hand.IsFree && Clock.Frame % 16 == 0)
            {
                _hand.Tap();
            }
            return GameUtils.InSceneMap() && Hand.IsFree && APIServerManager.Instance.isLogin && SyncMemory.Now is { hasPlayed: false, revision.Length: > 0 };
        });
    }

    /// <summary>Lets time pass until this is so.</summary>
    public void WaitFor(Func<bool> isSo) => Pass(double.MaxValue, Speed, isSo);

    public TeamNews Tell(TeamNewsKind kind, TeamDeed deed = default)
    {
        int[] heard = [.. _heard];
        _heard.Clear();
        return new(kind, deed) { Player = Me, Heard = heard };
    }

    /// <summary>What the game shows once all is quiet.</summary>
    public TeamView Look()
    {
        const double UntilAllHasCome = 4;
        Pass(UntilAllHasCome, Speed);
        if (Team.IsJoinTeam())
        {
            Open(SocialPage.Chat);
            Pass(1, Speed);
        }
        var view = Team.teamData is { IsMine: true } team
            ? new TeamView(
                TeamView.Describe(team.id, team.name, team.avatar_id, team.description, team.type != 0, team.require_star),
                team.owner_id,
                [.. Team.memberDatas!.Select(static member => (long)member.id).Order()],
                [.. Chat.Select(static line => TeamView.Describe(line.request_id, line.request_type, line.user_id, line.msg, line.ParseAcceptedUsers().Select(long.Parse)))])
            : TeamView.None;
        return view with
        {
            Coins = DataManager.Instance.GetDataWorldmap(1).CurrentCoin,
            Letters = [.. Json.Read<Dictionary<int, int>>(DataManager.GetDataModel().mail.IntValuesToJson()).Keys],
        };
    }

    /// <returns>False if it was not so within this time.</returns>
    private bool Pass(double seconds, int speed, Func<bool>? isSo = null)
    {
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end;)
        {
            _game.World.Step(Frame);
            Thread.Sleep(TimeSpan.FromSeconds(Frame / speed));
            if (isSo?.Invoke() == true)
            {
                return true;
            }
        }
        return isSo is null;
    }
}
