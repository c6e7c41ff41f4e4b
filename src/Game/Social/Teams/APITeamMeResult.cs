using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

/// <summary>A team with its members: the player's own, or the one that was asked for.</summary>
public sealed class APITeamMeResult : APIResultBase
{
    public TeamData? teamDatas;
    public List<MemberData>? memberDatas;

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        teamDatas = Read<TeamData>(dataResponse?["team_info"]);
        memberDatas = Read<List<MemberData>>(dataResponse?["mem"]);
        return this;
    }

    /// <summary>Some answers hold both as texts within the text.</summary>
    private static T? Read<T>(JsonNode? node) where T : class
    {
        try
        {
            return node?.ToString() is { } text and not ("" or "{}") ? Json.Read<T>(text) : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
