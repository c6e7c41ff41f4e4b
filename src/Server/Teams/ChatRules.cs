using System.Text.Json.Nodes;
using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Teams;

/// <summary>Who may say what to whom: members to members, whatever topic a game believes to be in.</summary>
internal sealed class ChatRules(ITeams teams, ITalks talks, IPeople people)
{
    /// <summary>One more, and the game says that it is too long.</summary>
    private const int LongestText = 299;
    private const int Stickers = 100;

    public IEnumerable<(string Name, Func<Deed, Outcome> Rule)> All =>
    [
        ("team_join_topic", static _ => new(Answer.Yes())),
        ("team_leave_topic", static _ => new(Answer.Yes())),
        ("team_get_current_message", Read),
        ("team_chat_send_message", Say),
    ];

    private Outcome Read(Deed deed)
    {
        if (teams.Of(deed.Account) is not { } team)
        {
            return Outcome.No("member");
        }
        var isLeader = team.Leader == deed.Account;
        if (isLeader)
        {
            KnockAgain(team);
        }
        var lines = talks.Newest(team.Id).Where(line => line.Kind != LineKind.Knock || isLeader).ToList();
        return new(Answer.Yes() with { Rows = JsonNode.Parse(ChatWire.Write(lines, people))!.AsArray() });
    }

    /// <summary>
    /// Whoever waits at the door stands below all that was said meanwhile, or the leader would never find him. Where nothing was said,
    /// he stays as he is: a line with a new number is news. Villagers can wait.
    /// </summary>
    private void KnockAgain(Team team)
    {
        var lines = talks.Newest(team.Id);
        var said = lines.LastOrDefault(static line => !IsPersonAtDoor(line))?.Id ?? 0;
        foreach (var knock in lines.Where(line => IsPersonAtDoor(line) && line.Id < said))
        {
            talks.Delete(knock.Id);
            talks.Add(knock);
        }
    }

    private static bool IsPersonAtDoor(Line line) => line is { Kind: LineKind.Knock, Player: > 0 };

    private Outcome Say(Deed deed)
    {
        if (teams.Of(deed.Account) is not { } team)
        {
            return Outcome.No("member");
        }
        var (sticker, kind) = (deed.Number("sticker_id"), deed.Number("sticker_cate"));
        var isSticker = sticker is > 0 and <= Stickers && kind is > 0 and <= Stickers;
        var text = isSticker ? deed["sticker_id"] : Text.OneLine(deed["msg"], LongestText);
        if (text.Length == 0)
        {
            return Outcome.No("text");
        }
        var line = talks.Add(new(0, team.Id, LineKind.Said, deed.Account)
        {
            Text = text,
            Sticker = isSticker ? sticker : 0,
            StickerKind = isSticker ? kind : 0,
        });
        var written = ChatWire.Write(line, people);
        // Whoever has said it hears it like everybody else: only then it stands in the chat.
        return new(Answer.Yes() with { IsSilent = true }, [.. teams.Members(team.Id).Select(member => new Notice(member.Player, ChatWire.Said, written))]);
    }
}
