using Lumaren.Server.Calendar;
using Lumaren.Server.Events;

namespace Lumaren.Server.Village;

/// <summary>Villagers race against players only. Those who did so against somebody of their own team have something to tell.</summary>
internal sealed class VillageRacers(ContestRules races)
{
    /// <summary>A race is spoken of for so many days.</summary>
    private const int Days = 2;

    /// <summary>Whose turn it is to tell how the last race went; nobody if there is nothing to tell.</summary>
    /// <param name="members">Everybody in the team.</param>
    /// <param name="when">Now, or some hours ago.</param>
    public (long Villager, bool HasWon)? TellerOf(IReadOnlyList<long> members, DateTimeOffset when)
    {
        var race = VillageCalendar.LastRace(when.UtcDateTime);
        var day = (when.UtcDateTime - race.End).TotalDays;
        if (day is < 0 or >= Days)
        {
            return null;
        }
        var ran = members.Where(static member => member > 0)
            .SelectMany(player => races.Places(race, player, isFinal: true, static each => each.Total).Select(static (each, place) => (each.Id, HasWon: place == 0)))
            .Where(each => each.Id < 0 && members.Contains(each.Id)).DistinctBy(static each => each.Id).ToList();
        return (int)day < ran.Count ? ran[(int)day] : null;
    }
}
