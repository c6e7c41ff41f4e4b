/*
 * Loads one hospital's level, order and arrival tables once in the constructor and turns every
 * breach of a design rule into an English sentence. Faults joins four checks: orders for goods not
 * yet unlocked, neighbouring levels with the same Kind, long gaps in _news, and the rules that
 * Tens applies to each full ten. _levels is sorted by level number, and the pairing, the chunks
 * and the look back at earlier weather depend on that order.
 */
namespace Lumaren.Play.Balancing;

/// <summary>
/// Reads a hospital's level tables and finds where they repeat themselves or ask for what the ward does not have yet. Levels count
/// in tens, of which each is a little story of its own; one that is still being written is not judged.
/// </summary>
internal sealed class Variety
{
    private const int Ten = 10;

    /// <summary>Without something new for so many levels, a ward grows dull.</summary>
    private const int LongestWait = 5;

    /// <summary>When ambulances come to the second hospital; they are not in its tables.</summary>
    private static readonly int[] s_ambulances = [DevicesSOS.FirstAmbulance, DevicesSOS.SecondAmbulance];

    private readonly TableGameplay[] _levels;
    private readonly Dictionary<int, TableCusOrder> _orders;
    private readonly Dictionary<int, TableinfoCus> _arrivals;
    private readonly (int Order, int Level)[] _goods;
    /// <summary>
    /// Levels at which something new arrives, ascending and without duplicates. News measures the
    /// gaps, and Tens reads the last entry, so the array must not be empty once there is a full
    /// ten.
    /// </summary>
    private readonly int[] _news;

    public Variety(int hospital)
    {
        _levels = Levels(hospital);
        _orders = TableReader.Read<Dictionary<int, TableCusOrder>>("CusOrder_" + hospital);
        _arrivals = TableReader.Read<Dictionary<int, TableinfoCus>>("TimeCus_" + hospital);
        // _goods and _news copy from GameSetting's static tables, so they are filled only after
        // this call for the same hospital.
        ConnectDB.LoadOffers(hospital);
        _goods = [.. GameSetting._LoadInfoItem.Values.Select(static item => (item.ID_Order_Item, item.Lv_unlock_Item))];
        // A doctor counts one level after his unlock value, so 7 gives 8. Of bad weather, only the
        // first rough level counts as news.
        _news =
        [
            .. _goods.Select(static item => item.Level)
                .Concat(GameSetting._LoadInfoDoctor.Values.Select(static doctor => doctor.Lv_UnlockBs + 1))
                .Concat(_levels.Where(IsRough).Take(1).Select(static level => level.Level))
                .Concat(hospital == 2 ? s_ambulances : [])
                .Order().Distinct(),
        ];
    }

    /// <summary>
    /// The collection expression runs the checks at once, so a level missing from the order table
    /// throws here. With 47 levels, four tens are judged as tens, while the other three checks
    /// still cover the last seven levels.
    /// </summary>
    public IEnumerable<string> Faults() => [.. TooEarly(), .. Neighbours(), .. News(), .. _levels.Chunk(Ten).Where(static ten => ten.Length == Ten).SelectMany(Tens)];

    private static TableGameplay[] Levels(int hospital) =>
        [.. TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital).Values.OrderBy(static level => level.Level)];

    private static bool IsRough(TableGameplay level) => level.Weather.Exists(static seconds => seconds > 0);

    /// <summary>What a level is about.</summary>
    private static (int Goal, int Clock, int Stay, int Bin) Kind(TableGameplay level) =>
        (level.Type, level.Mode, level.Condition1, level.Condition2);

    /// <summary>
    /// Only order numbers below 200 are looked up. A good counts as present from its unlock level
    /// on, that level included.
    /// </summary>
    private IEnumerable<string> TooEarly() =>
        from level in _levels
        from order in _orders[level.Level].List_ID_Order
        where order < 200 && !_goods.Any(item => item.Order == order && item.Level <= level.Level)
        select $"Level {level.Level} asks for {order}, which its ward does not have yet.";

    /// <summary>
    /// Weather is not part of Kind, so two neighbours that differ only in weather are still
    /// reported.
    /// </summary>
    private IEnumerable<string> Neighbours() => _levels.Zip(_levels.Skip(1))
        .Where(static pair => Kind(pair.First) == Kind(pair.Second))
        .Select(static pair => $"Levels {pair.First.Level} and {pair.Second.Level} want the same.");

    /// <summary>
    /// News at levels 10 and 15 passes, as the gap of 5 is just allowed; 10 and 16 is reported.
    /// </summary>
    private IEnumerable<string> News() => _news.Zip(_news.Skip(1))
        .Where(static pair => pair.Second - pair.First > LongestWait)
        .Select(static pair => $"Nothing new comes between levels {pair.First} and {pair.Second}.");

    private IEnumerable<string> Tens(TableGameplay[] ten)
    {
        // Two minimums below hang on this level. If bad weather first comes at level 14, the ten
        // from 11 needs none and the ten from 21 needs three. A level unlike any before is
        // demanded only once the last news lies behind.
        var first = ten[0].Level;
        (string What, int Count, int Least)[] parts =
        [
            ("kinds of goals", ten.Select(static level => level.Type).Distinct().Count(), 3),
            ("levels against the clock", ten.Count(static level => level.Mode == LevelMode.AgainstTheClock), 2),
            ("levels in which nobody may leave", ten.Count(static level => level.Condition1 == 1), 1),
            ("levels in which nothing may be thrown away", ten.Count(static level => level.Condition2 == 1), 1),
            ("levels with bad weather", ten.Count(IsRough), _levels.TakeWhile(level => level.Level < first).Any(IsRough) ? 3 : 0),
            ("levels unlike any before", ten.Count(IsNew), first > _news[^1] ? 1 : 0),
        ];
        foreach (var (what, count, least) in parts.Where(static part => part.Count < part.Least))
        {
            yield return $"The ten levels from {first} have {count} {what} instead of {least}.";
        }
        // Only goods unlocked by the ten's first level must be asked for: one unlocked at 12 is
        // not expected in the ten from 11, but is in the ten from 21.
        foreach (var (order, _) in _goods.Where(item => item.Order < 1000 && item.Level <= first && !ten.Any(level => IsWanted(item.Order, level.Level))))
        {
            yield return $"Nobody asks for {order} in the ten levels from {first}.";
        }
        var row = ten.Select(Kind).ToArray();
        // Searches the tens of all hospitals, reading their tables again for each ten judged.
        // Skipping tens with the same first level keeps a ten from matching itself, and a shorter
        // last chunk can't match because SequenceEqual also compares lengths.
        var twins = Enumerable.Range(1, MapScene.Count).SelectMany(static hospital => Levels(hospital).Chunk(Ten)).Where(other => other[0].Level != first && other.Select(Kind).SequenceEqual(row));
        foreach (var twin in twins)
        {
            yield return $"The ten levels from {first} want the same, row by row, as those from {twin[0].Level}.";
        }
    }

    /// <summary>Nobody orders the pharmacy itself, but customers come there.</summary>
    private bool IsWanted(int order, int level) =>
        order == Orders.OfStation(StationNumber.Pharmacy) ? _arrivals[level].Sos_time_init is [> 0, ..] : _orders[level].List_ID_Order.Contains(order);

    /// <summary>
    /// Compares with all earlier levels, those in the same ten included. Here weather does count,
    /// so a known Kind in bad weather is new if it came only in good weather before.
    /// </summary>
    private bool IsNew(TableGameplay level) =>
        !_levels.Any(other => other.Level < level.Level && Kind(other) == Kind(level) && IsRough(other) == IsRough(level));
}
