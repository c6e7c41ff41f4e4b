/*
 * Turns the answer about a player's achievements into a dictionary, once the base class has parsed
 * the text.
 */
using System.Text.Json;

namespace Lumaren.Game;

/// <summary>What another player has achieved, by the numbers of the achievements.</summary>
public sealed class APIGetAchievementDataResult : APIResultBase
{
    public Dictionary<int, ModelAchievementData> AchievementData { get; private set; } = [];

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        try
        {
            // No data gives an empty dictionary. If the JSON cannot be read, the assignment does
            // not happen: the former dictionary stays, empty on a new object, and the caller still
            // gets this result.
            AchievementData = dataResponse is null ? [] : Json.Read<Dictionary<int, ModelAchievementData>>(data);
        }
        catch (JsonException wrong)
        {
            Log.Error("The achievements of a player could not be read", wrong);
        }
        return this;
    }
}
