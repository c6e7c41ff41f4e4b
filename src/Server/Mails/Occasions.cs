using System.Globalization;
using System.Text.Json;
using Lumaren.Server.Saves;

namespace Lumaren.Server.Mails;

/// <summary>
/// What the server writes by itself: to newcomers, to whoever reaches another hospital, on holidays. Such a letter has the same
/// number on every server, so that nobody gets its gift twice.
/// </summary>
internal sealed class Occasions(ContentStore content, ISaves saves, TimeProvider time)
{
    private const int Gift = 1;
    private const int World = 1;

    /// <summary>The letters for which it is time now.</summary>
    public IEnumerable<Mail> DueFor(long account)
    {
        var now = time.GetLocalNow();
        var level = new Lazy<int>(() => LevelOf(account));
        foreach (var (id, occasion) in content.Rows<Occasion>("Mail"))
        {
            if (occasion.Day.Length > 0)
            {
                if (BeginOf(occasion, now) is { } day)
                {
                    yield return new(day.Year * 100 + id, Write(occasion), now, day.AddDays(occasion.Days));
                }
            }
            else if (occasion.Hospital == 0 || level.Value > LevelsBefore(occasion.Hospital))
            {
                yield return new(id, Write(occasion), now, null);
            }
        }
    }

    /// <summary>Its day, while it lasts, by the clock of the place where the server stands. At New Year that may have been last year.</summary>
    private static DateTimeOffset? BeginOf(Occasion occasion, DateTimeOffset now)
    {
        for (var year = now.Year; year >= now.Year - 1; year--)
        {
            var day = new DateTimeOffset(DateTime.Parse($"{year}-{occasion.Day}", CultureInfo.InvariantCulture), now.Offset);
            if (day <= now && now < day.AddDays(occasion.Days))
            {
                return day;
            }
        }
        return null;
    }

    private static Letter Write(Occasion occasion) => new(
        Gift, occasion.SentBy, occasion.Name, occasion.Name + "_text",
        JsonSerializer.Serialize(occasion.ListID.Zip(occasion.ListReward, static (type, quantity) => new { type, quantity })));

    /// <summary>As far as the server knows.</summary>
    private int LevelOf(long account) =>
        int.TryParse(saves.Read(account, "world1_i", "level"), NumberStyles.None, CultureInfo.InvariantCulture, out var level) ? level : 1;

    private int LevelsBefore(int hospital) =>
        content.Rows<List<HospitalRow>>("Hospital").GetValueOrDefault(World)?.Find(row => row.ID == hospital && row.ComingSoon == 0)?.UnlockLevel ?? int.MaxValue;

    private sealed class HospitalRow
    {
        public int ID { get; init; }
        public int UnlockLevel { get; init; }
        public int ComingSoon { get; init; }
    }
}
