using System.Globalization;

namespace Lumaren.Content;

/// <summary>The server moves festivals and letters to the present year. So their days are written as it reads them, and every year has them.</summary>
internal sealed class DayRule : IRule
{
    private const string Moment = "MM/dd/yyyy HH:mm:ss";

    /// <summary>Any year without a 29 February.</summary>
    private const string ShortYear = "2027-";

    public IEnumerable<ContentException> Faults(Library library) => library.In("tables").SelectMany(static table => table.Path switch
    {
        "tables/Holiday_Offer.json" => InFestivals(table),
        "tables/Mail.json" => InLetters(table),
        _ => [],
    });

    private static IEnumerable<ContentException> InFestivals(SourceFile table) =>
        from festival in ScoreNode.Read(table).Children
        from name in new[] { "Time_Start", "Time_End" }
        let time = festival[name]
        where !IsDay(time?.Text, Moment)
        select (time ?? festival).Error($"\"{name}\" needs month, day and year, as in \"12/31/2026 23:59:59\"");

    private static IEnumerable<ContentException> InLetters(SourceFile table) =>
        from letter in ScoreNode.Read(table).Children
        let day = letter["Day"]
        where day is not null && !IsDay(ShortYear + day.Text, "yyyy-MM-dd")
        select day.Error("\"Day\" needs month and day, as in \"12-31\", and every year must have it");

    private static bool IsDay(string? text, string format) => DateTime.TryParseExact(text, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out _);
}
