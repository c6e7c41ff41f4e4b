/*
 * Turns sorted standings into JSON rows, taking names and pictures from the villagers first and
 * from the people otherwise.
 */
using System.Text.Json.Nodes;
using Lumaren.Server.Teams;
using Lumaren.Server.Village;

namespace Lumaren.Server.Events;

/// <summary>A board as games read it.</summary>
internal sealed class BoardRows(IPeople people, Villagers villagers)
{
    /// <param name="places">The first one first.</param>
    /// <param name="by">What counts.</param>
    /// <param name="language">In which language villagers are called.</param>
    public JsonArray Write(IReadOnlyList<Standing> places, Func<Standing, int> by, string language)
    {
        // Only ids above 0 are looked up as people, all in one question instead of one for each
        // row.
        var players = people.Find([.. places.Where(static each => each.Id > 0).Select(static each => each.Id)]);
        // A rank is just the position, so the places must already be sorted by what counts. Two
        // with 50 points each get 1 and 2.
        return [.. places.Select((each, index) =>
        {
            var who = villagers.Find(each.Id, language) ?? players.GetValueOrDefault(each.Id) ?? new Person(each.Id, "");
            return (JsonNode)new JsonObject
            {
                ["user_id"] = each.Id,
                ["score"] = by(each),
                ["rank"] = index + 1,
                ["fullname"] = who.Name,
                ["avatar_id"] = who.Avatar,
                ["avatar_frame"] = who.Frame,
                ["avatar_url"] = who.AvatarUrl,
                ["is_claimed"] = 0,
            };
        })];
    }
}
