/*
 * Makes up teams, players and a chat by fixed rules, to fill pictures of the team screens. Teams,
 * Players and Members are built once, and Members holds the same objects as the start of Players,
 * so a change to one shows in both. Lines is built anew at each reading from the first six
 * Members, with times counted back from the server's present time.
 */
namespace Lumaren.Game;

/// <summary>Teams and players for pictures of their screens.</summary>
internal static class TeamSamples
{
    /// <summary>As many as a board can have.</summary>
    private const int Rows = 200;

    /// <summary>
    /// Each value follows from the place, so the pictures stay alike. The member count falls from
    /// 49 to 1, and place 50 gives 50 - 0 = 50, so no team is empty. The last score is 12840 - 61 *
    /// 200 = 640, still above zero.
    /// </summary>
    public static readonly List<TeamData> Teams = [.. Enumerable.Range(1, Rows).Select(static place => new TeamData
    {
        id = place,
        name = (place % 4) switch { 1 => "Night Owls", 2 => "Schneeglocke", 3 => "みんなの病院", _ => "Mint & Honey" },
        avatar_id = 12 + place * 7 % 38,
        description = "We play late and help early. Cocoa is ready.",
        member = 50 - place % 50,
        score = 12_840 - 61 * place,
        owner_id = 3,
        require_star = 26,
        rank = place,
    })];

    /// <summary>Players and villagers, the best one first.</summary>
    public static readonly List<MemberData> Players = [.. Enumerable.Range(1, Rows).Select(static place => new MemberData
    {
        id = place % 5 < 2 ? -place : place,
        name = (place % 5) switch { 1 => "Wilhelmina-Charlotte", 2 => "Jonas", 3 => "Ottilie", 4 => "さくら", _ => "Noor" },
        avatar_id = 1 + place % 30,
        avatar_frame = 1 + place % 4,
        TotalPoint = 230 - place,
        TotalLevelNormal = 212 - place,
        TotalLevelEndLess = 18,
    })];

    /// <summary>
    /// Has to stand below Players: static fields are filled in the order of the text, and above it
    /// Players would still be null.
    /// </summary>
    public static readonly List<MemberData> Members = [.. Players.Take(14)];

    /// <summary>
    /// The one at place 3. As 3 % 5 is not below 2, the id stays 3, which is the owner_id of all
    /// Teams.
    /// </summary>
    private static MemberData Me => Members[2];

    /// <summary>A chat with lines of all kinds.</summary>
    public static List<MessageData> Lines
    {
        get
        {
            var (jonas, sakura, noor) = (Members[1], Members[3], Members[4]);
            MessageData[] lines =
            [
                Said(jonas, "Won the night ward. Nobody rang, except the phone. Then everybody rang at once, and the cat has eaten the list of who was where."),
                Of(MESSAGE_TYPE.MEMBER_LEFT, jonas),
                Said(Members[0], "Village/thanks_caring1"),
                Sticker(sakura),
                Of(MESSAGE_TYPE.HEART, noor, helps: 2),
                Said(Me, "On my way, keep the cocoa warm!"),
                Of(MESSAGE_TYPE.BOOST, Me, helps: 1),
                Of(MESSAGE_TYPE.GREEN_MSG, Me),
                Of(MESSAGE_TYPE.REQUEST_JOIN, Members[5]),
                Of(MESSAGE_TYPE.MEMBER_JOIN, noor),
            ];
            foreach (var (place, line) in lines.Index())
            {
                line.request_id = place + 1;
                // The oldest comes first: of ten lines, place 0 lies 4 * 10 = 40 minutes back and
                // place 9 only 4.
                line.time_request = DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime.AddMinutes(-4 * (lines.Length - place)));
            }
            return [.. lines];
        }
    }

    /// <summary>
    /// Leaves request_id and time_request empty, because only Lines knows the place of a line.
    /// </summary>
    private static MessageData Of(MESSAGE_TYPE type, MemberData member, int helps = 0) => new()
    {
        request_type = (int)type,
        user_id = member.id,
        fullname = member.name,
        avatar_id = member.avatar_id,
        avatar_frame = member.avatar_frame,
        accepted_number = helps,
        time_expired = DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime.AddHours(9)),
    };

    private static MessageData Said(MemberData member, string text)
    {
        var line = Of(MESSAGE_TYPE.CHAT, member);
        line.msg = text;
        return line;
    }

    private static MessageData Sticker(MemberData member)
    {
        var line = Of(MESSAGE_TYPE.CHAT, member);
        (line.sticker_id, line.sticker_cate) = (3, 2);
        return line;
    }
}
