/*
 * Reads the server's answer about the player's team into datas, which is a blank team until then.
 */
using System.Text.Json;

namespace Lumaren.Game;

/// <summary>The player's own team, with its place in the world.</summary>
public sealed class APIGetRankTeamResult : APIResultBase
{
    /// <summary>What it answers to.</summary>
    public static Question Question => new("User_get_rank_team", ("country", DataLoginUtils.PlayerCountry)) { Name = "APIGetRankTeam" };

    public TeamData datas { get; private set; } = new();

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        try
        {
            // The assignment happens only after a successful read, so a missing or malformed
            // answer leaves datas as it was.
            datas = dataResponse is null ? datas : Json.Read<TeamData>(data);
        }
        catch (JsonException wrong)
        {
            Log.Error("The place of a team could not be read", wrong);
        }
        return this;
    }
}
