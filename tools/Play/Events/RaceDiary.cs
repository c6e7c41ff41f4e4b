using System.Globalization;
using Lumaren.Server.Calendar;
using Lumaren.Server.Events;
using Lumaren.Server.Village;

namespace Lumaren.Play.Events;

/// <summary>Tells a race from hour to hour, as the player could have read it on his board.</summary>
internal static class RaceDiary
{
    private const int Shown = 3;

    /// <param name="village">Where he lives.</param>
    /// <param name="player">His number there.</param>
    /// <param name="way">What he had, and when.</param>
    public static IEnumerable<string> Tell(Lives.Village village, int player, Weekend race, IReadOnlyList<(DateTimeOffset At, int Points)> way)
    {
        var (villagers, board) = (new Villagers(ContentStore.BuiltIn), new ContestTable(village.Database, village).Find(race.Id, player)!);
        var rivals = VillageRace.Make(villagers, new MeasuredLevels(ContentStore.BuiltIn));
        for (var hour = EventWeeks.At(race.Begin); hour <= EventWeeks.At(race.End); hour = hour.AddHours(1))
        {
            var points = way.LastOrDefault(each => each.At <= hour).Points;
            var others = rivals.Play(board, race, hour).OrderByDescending(static each => each.Total).ToList();
            var place = others.Count(each => each.Total > points);
            var before = others.Take(place).TakeLast(1).Concat(others.Skip(place).Take(1)).Select(Write);
            yield return string.Create(CultureInfo.InvariantCulture,
                $"  {hour:ddd HH:mm}  place {place + 1,2} with {points,3}   first {string.Join(", ", others.Take(Shown).Select(Write)),-50} around him {string.Join(", ", before)}");
        }

        string Write(Standing who) => $"{villagers.Find(who.Id)!.Name} {who.Total}";
    }
}
