/*
 * Fills a TeamLifeResult while a game runs. Listen takes in the lines that are already there and
 * then subscribes to new ones, to reloaded ones and to claimed letters. Hear can meet the same
 * line repeatedly, so the dictionaries by request_id keep one note and one request for each. Add
 * is the common way to book coins by ward, and Take uses it for the team's letters.
 */
namespace Lumaren.Play.Neighbours;

/// <summary>Writes down what comes over the team's line: what is said, when help comes, and the coins that it brings.</summary>
/// <param name="result">Where to.</param>
/// <param name="lastLevel">After it, no ward counts any more.</param>
internal sealed class ChatDiary(TeamLifeResult result, int lastLevel)
{
    private readonly Dictionary<int, OwnRequest> _own = [];
    private readonly Dictionary<int, ChatNote> _notes = [];

    /// <summary>A game has been opened.</summary>
    public void Listen()
    {
        SocialDataManager.listCurrentChatMessage.ForEach(Hear);
        EventManager.onNewMsgRecieveEvent += Hear;
        EventManager.onGetChatCurrentMsgEvent += lines => lines.ForEach(Hear);
        // Before the letter goes.
        EventDispatcher.instance.AddListener(EventName.ClaimMail, (_, id) => Take((int)id!), priority: -1);
    }

    /// <summary>Adds coins to the ward in which the player is.</summary>
    public void Add(Dictionary<int, double> coins, double amount)
    {
        // The ward is the current one, so coins have to be added before the player moves on.
        if (GameData.OnGetLevel() <= lastLevel)
        {
            coins[GameSetting.IDHospital] = coins.GetValueOrDefault(GameSetting.IDHospital) + amount;
        }
    }

    private void Take(int letter)
    {
        if (MailManage.datas?.Find(mail => mail.id == letter) is { IsFromTeam: true } mail)
        {
            Add(result.FromTeam, mail.ParseRewards().Where(static gift => gift.type == (int)REWARD_TYPE.COIN).Sum(static gift => gift.quantity));
        }
    }

    private void Hear(MessageData line)
    {
        DateTimeUtils.TryParseExactFormat(line.time_request, out var time);
        if (!_notes.ContainsKey(line.request_id))
        {
            // A negative user_id marks a villager. The first line of his message is kept as the
            // term: "Village/newcomer" from a message that goes on below it.
            _notes.Add(line.request_id, new(line.request_id, time, line.user_id < 0, line.Type, line.user_id < 0 ? line.msg.Split('\n')[0] : "", $"{line.fullname}: {Describe(line)}"));
            result.Notes.Add(_notes[line.request_id]);
        }
        if (!line.IsMine || line.Type is not (MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST))
        {
            return;
        }
        if (!_own.TryGetValue(line.request_id, out var request))
        {
            _own.Add(line.request_id, request = new(time, []));
            // The result and _own share this object, so helps added later show up in the result.
            result.Requests.Add(request);
        }
        // A line comes again with a higher accepted_number. If it goes from 1 to 3, two helps are
        // added with the time of hearing; a lower number removes nothing.
        while (request.Helps.Count < line.accepted_number)
        {
            request.Helps.Add(TimeUtils.StableServerTime);
        }
    }

    private static string Describe(MessageData line) => line.Type switch
    {
        MESSAGE_TYPE.HEART => "(asks for lives)",
        MESSAGE_TYPE.BOOST => "(asks for coins)",
        MESSAGE_TYPE.REQUEST_JOIN => "(wants to come in)",
        MESSAGE_TYPE.MEMBER_JOIN => "(has come)",
        MESSAGE_TYPE.MEMBER_LEFT => "(has left)",
        _ => line.IsSticker ? $"(sticker {line.sticker_cate}-{line.sticker_id})" : line.Text,
    };
}
