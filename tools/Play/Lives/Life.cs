using Lumaren.Play.Balancing;

namespace Lumaren.Play.Lives;

/// <summary>
/// Somebody lives through days with the game: it is the real one, with its map and its server, on a clock that can be moved. Only
/// levels are taken from those that were played before.
/// </summary>
internal sealed class Life : IDisposable
{
    private readonly Village? _own;
    private readonly List<Device> _devices = [];

    /// <param name="seed">The same seed gives the same life.</param>
    /// <param name="village">Where others live, too.</param>
    /// <param name="levels">How levels go.</param>
    public Life(int seed, Village village, PlayedLevels levels)
    {
        (Village, Levels, Chance) = (village, levels, new Random(seed));
        Device = AddDevice();
    }

    /// <param name="seed">The same seed gives the same life.</param>
    /// <param name="begin">The first day.</param>
    /// <param name="levels">How levels go.</param>
    public Life(int seed, DateTimeOffset begin, PlayedLevels levels) : this(seed, new Village(begin, seed: seed), levels) => _own = Village;

    public Village Village { get; }

    public PlayedLevels Levels { get; }

    public Random Chance { get; }

    /// <summary>On this one he plays.</summary>
    public Device Device { get; set; }

    /// <summary>By this name he signs in on every device; without one, each device has an account of its own.</summary>
    public string? Name { get; init; }

    /// <summary>What he has got, and where from.</summary>
    public Ledger Ledger { get; } = new();

    /// <summary>Each time on the map, the latest last.</summary>
    public List<VisitRecord> Visits { get; } = [];

    /// <summary>He has had no lessons yet, and understands each one that comes.</summary>
    public bool IsNewcomer { get; init; }

    /// <summary>Watches every ad that pays.</summary>
    public bool LikesAds { get; init; }

    /// <summary>Lets him have come to this level already: he has bought what the game advises, and knows what there is.</summary>
    public void BeginAt(int level)
    {
        using var game = HeadlessGame.Start(Chance.Next(), Device.Progress, () => Device.Date, Device.Folder);
        var map = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        var hospital = Levels.All[Math.Min(level, Levels.All.Count) - 1][0].Hospital;
        (map.Level, map.HospitalUnlocked, GameSetting.IDHospital) = (level, hospital, hospital);
        for (var reached = 2; reached <= hospital; reached++)
        {
            var store = DataManager.Instance.GetDataHospital(reached);
            store.HospitalGift = store.OpenMap = 1;
        }
        var earned = Levels.EarnedBefore(level);
        Shopping.Spend(level - earned.Count, earned);
        foreach (var feature in MapFeatures.All.Where(static feature => feature is { FirstShowKey.Length: > 0, FirstShow: not null } && feature.FirstShow()))
        {
            DataManager.GetDataModel().common.SetInt(feature.FirstShowKey, 1);
        }
    }

    /// <summary>So many days from now on, at the earliest from today.</summary>
    public IEnumerable<Day> Days(int count)
    {
        var first = new DateTimeOffset(Village.Now.UtcDateTime.Date, TimeSpan.Zero);
        return Enumerable.Range(0, count).Select(day => new Day(this, day + 1, first.AddDays(day)));
    }

    /// <summary>Opens the game now.</summary>
    /// <param name="wins">How many levels he wants to win.</param>
    public Sitting Sit(int wins = 0) => new(this, wins);

    /// <summary>Starts the game on his device, up to its loading picture.</summary>
    public HeadlessGame OpenGame(IAds ads)
    {
        var device = Device;
        var game = HeadlessGame.Start(Chance.Next(), device.Progress, () => device.Date, device.Folder, IsNewcomer);
        Village.BeginGame();
        game.World.Resize(1280, 720);
        Connection.Server = device.Line;
        (Analytics.Service, Ads.Service, IAPController.Service) = (Ledger, ads, new VillageBank());
        IAPController.DoInit();
        return game;
    }

    /// <param name="isKilled">It ends without a word.</param>
    public void CloseGame(HeadlessGame game, bool isKilled = false)
    {
        if (!isKilled)
        {
            game.World.Quit();
        }
        Village.EndGame();
        game.Dispose();
    }

    /// <summary>Another device on which he may play.</summary>
    public Device AddDevice()
    {
        _devices.Add(new(Village));
        return _devices[^1];
    }

    public void Dispose()
    {
        _devices.ForEach(static device => device.Dispose());
        _own?.Dispose();
    }
}
