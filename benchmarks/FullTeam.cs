/*
 * Fills the social screen with made-up data, so that its long lists can be scrolled and measured.
 * OpenChat enters as the owner of a team and raises an event with the chat's lines. OpenBoard
 * enters without a team, with a server of its own that answers every post with the same rows. Both
 * go through Open, which sets the player and the team before the screen is made, and View then
 * finds the list that scrolls.
 */
using System.Text.Json;

namespace Lumaren.Benchmarks;

/// <summary>The longest lists that teams have: a chat with lines of all kinds, and a board of the world.</summary>
internal static class FullTeam
{
    private const int Lines = 300;
    private const int Rows = 200;
    /// <summary>
    /// This id is also among the senders of the chat and the rows of the board, so the player
    /// appears in both.
    /// </summary>
    private const int Me = 3;

    private static readonly MESSAGE_TYPE[] s_kinds =
    [
        MESSAGE_TYPE.CHAT, MESSAGE_TYPE.HEART, MESSAGE_TYPE.CHAT, MESSAGE_TYPE.BOOST, MESSAGE_TYPE.CHAT,
        MESSAGE_TYPE.REQUEST_JOIN, MESSAGE_TYPE.MEMBER_JOIN, MESSAGE_TYPE.CHAT, MESSAGE_TYPE.MEMBER_LEFT,
    ];

    /// <summary>What scrolls on the open page.</summary>
    public static ScrollView View => SocialManager.Instance!.Object.FindAll<ScrollView>().First(static view => view.IsOn && view.Range.Y > 0);

    public static void OpenChat()
    {
        Open(team: 1);
        EventManager.RaiseGetChatCurrentMsgEvent([.. Enumerable.Range(1, Lines).Select(Line)]);
    }

    public static void OpenBoard()
    {
        // The server is exchanged before the screen opens, so that whatever the screen asks for is
        // answered from here.
        Connection.Server = new BoardServer();
        Open(team: 0);
        SocialManager.Instance!.Open(SocialPage.Rank);
        SocialManager.Instance.Object.FindAll<RatingsController>().First().CLickButtonTopGlobalPlayers();
    }

    private static void Open(int team)
    {
        DataLoginUtils.SyncUserId = Me;
        SocialDataManager.Instance.m_teamData = new() { id = team, owner_id = Me };
        DataManager.Instance.m_DataSocial.TeamID = team;
        UIController.Instance.InitSocial();
    }

    private static MessageData Line(int number) => new()
    {
        request_id = number,
        request_type = (int)s_kinds[number % s_kinds.Length],
        user_id = number % 7,
        fullname = "Wilhelmina",
        avatar_id = 1 + number % 20,
        avatar_frame = 1 + number % 4,
        msg = "Won the night ward. Nobody rang, except the phone."[..(10 + number % 40)],
        sticker_id = number % 4 == 0 ? 1 + number % 8 : 0,
        sticker_cate = number % 4 == 0 ? 1 + number % 3 : 0,
        accepted_number = number % 3,
        time_request = DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime.AddMinutes(number - Lines)),
        time_expired = DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime.AddHours(9)),
    };

    /// <summary>Knows nothing but who is where.</summary>
    private sealed class BoardServer : IServer
    {
        public string Name => "";

        public Task<byte[]> Get(string address, CancellationToken stop) => Task.FromException<byte[]>(new HttpRequestException("There are no files."));

        /// <summary>
        /// Path and form are ignored. Points fall from 399 in the first row to 200 in the last, so
        /// the rows are already in order.
        /// </summary>
        public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop) =>
            Task.FromResult(new ServerAnswer(200, JsonSerializer.Serialize(new
            {
                status = "0",
                data = Enumerable.Range(1, Rows).Select(static place => new { id = place, name = "Wilhelmina", avatar_id = 1 + place % 20, avatar_frame = 1 + place % 4, TotalPoint = 400 - place, TotalLevelNormal = 400 - place }),
            })));
    }
}
