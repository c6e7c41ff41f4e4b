namespace Lumaren.Game;

/// <summary>Teams and players for pictures of their screens.</summary>
internal static class TeamSamples
{
    public static readonly List<TeamData> Teams = [.. Enumerable.Range(1, 40).Select(static place => new TeamData
    {
        id = place,
        name = (place % 4) switch { 1 => "Night Owls", 2 => "Schneeglocke", 3 => "みんなの病院", _ => "Mint & Honey" },
        avatar_id = 12 + place * 7 % 38,
        description = "We play late and help early. Cocoa is ready.",
        member = 50 - place,
        score = 12_840 - 311 * place,
        owner_id = 3,
        require_star = 26,
        rank = place,
    })];

    /// <summary>A chat with lines of all kinds.</summary>
    public static List<MessageData> Lines => [.. Enumerable.Range(0, 10).Select(Line)];

    public static readonly List<MemberData> Members = [.. Enumerable.Range(1, 14).Select(static place => new MemberData
    {
        id = place,
        name = (place % 5) switch { 1 => "Wilhelmina-Charlotte", 2 => "Jonas", 3 => "Ottilie", 4 => "さくら", _ => "Noor" },
        avatar_id = 1 + place,
        avatar_frame = 1 + place % 4,
        TotalPoint = 230 - 13 * place,
        TotalLevelNormal = 212 - 13 * place,
        TotalLevelEndLess = 18,
    })];

    private static MessageData Line(int place)
    {
        var now = TimeUtils.StableServerTime;
        var speaker = Members[place * 3 % 5];
        var line = new MessageData
        {
            request_id = place + 1,
            user_id = place is 6 or 7 ? 3 : speaker.id == 3 ? 5 : speaker.id,
            fullname = speaker.name,
            avatar_id = speaker.avatar_id,
            avatar_frame = speaker.avatar_frame,
            request_type = (int)MESSAGE_TYPE.CHAT,
            time_request = DateTimeUtils.ToStringFormatExact(now.AddMinutes(-4 * (10 - place))),
        };
        switch (place)
        {
            case 1:
                (line.sticker_id, line.sticker_cate) = (3, 2);
                break;
            case 2 or 9:
                line.request_type = (int)(place == 2 ? MESSAGE_TYPE.MEMBER_LEFT : MESSAGE_TYPE.MEMBER_JOIN);
                break;
            case 5 or 7:
                (line.request_type, line.accepted_number) = ((int)(place == 5 ? MESSAGE_TYPE.HEART : MESSAGE_TYPE.BOOST), 8 - place);
                line.time_expired = DateTimeUtils.ToStringFormatExact(now.AddHours(9));
                break;
            case 8:
                line.request_type = (int)MESSAGE_TYPE.REQUEST_JOIN;
                break;
            default:
                line.msg = place % 4 == 0 ? "Won the night ward. Nobody rang, except the phone. Then everybody rang at once, and the cat has eaten the list of who was where." : "On my way, keep the cocoa warm!";
                break;
        }
        return line;
    }
}
