using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;
using Lumaren.Server.Calendar;

namespace Lumaren.Play.Events;

/// <summary>
/// Two people share a board on a weekend, one of them with two devices. Questions and answers are lost, late or doubled, and games and
/// the server are killed. In the end no point counts twice, none is missing that had time to arrive, and each gift came once.
/// </summary>
/// <param name="Seed">The same seed gives the same weekend.</param>
/// <param name="Weekend">The race or rush.</param>
internal sealed record SharedWeekend(int Seed, Weekend Weekend) : IJob<SharedResult>
{
    private const int PointsOfLevel = 12;
    private const int Level = 26;

    /// <summary>One in so many questions meets a mishap.</summary>
    private const int Often = 10;

    /// <summary>Where a save carries the gifts that have come to it.</summary>
    private const string Witness = "witness";

    /// <summary>Each level brings the same to both kinds of race.</summary>
    private static readonly PlayedLevels s_levels = new(
        [.. Enumerable.Repeat<PlayedLevel[]>([new(1, IsWon: true, 90, 300, 0, 3, [new("ThingBrought", 1, PointsOfLevel), new("BedCleaned", 0, PointsOfLevel)])], 120)],
        new Dictionary<int, PlayedLevel[]>());

    private readonly Random _chance = new(Seed);
    private readonly List<string> _faults = [];
    private int _played;
    private int _mishaps;
    private int _deaths;

    private bool IsRace => Weekend.Race > 0;

    private MapFeature Feature => MapFeatures.Get(IsRace ? "EventRacing" : "EventEmergencyRush");

    private List<DataItemLeaderBoard> Board => IsRace ? EventRacingManager.ListItemLeaderBoard : EventEmergencyRushManager.ListItemLeaderBoardTotal;

    public IEnumerable<SharedResult> Do()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-board-").FullName;
        using (var server = new MortalServer(folder))
        {
            try
            {
                Live(server);
            }
            catch (Exception failure)
            {
                _faults.Add(failure.ToString());
            }
            _deaths += server.Deaths;
        }
        Directory.Delete(folder, recursive: true);
        yield return new(_played, _mishaps, _deaths, _faults);
    }

    private void Live(MortalServer server)
    {
        using var village = new Village(EventWeeks.At(Weekend.Begin).AddHours(1), server);
        using var ada = new Life(Seed, village, s_levels) { Name = "Ada" };
        using var ben = new Life(Seed + 1, village, s_levels) { Name = "Ben" };
        (Life Who, Device Device)[] places = [(ada, ada.Device), (ada, ada.AddDevice()), (ben, ben.Device)];
        foreach (var life in (Life[])[ada, ben])
        {
            life.BeginAt(Level);
            life.Ledger.Gained = Testify;
        }
        Dictionary<Life, int> points = new() { [ada] = 0, [ben] = 0 };
        // All three take part from the first hour on.
        Array.ForEach(places, place => Open(place, sitting => sitting.Visit.Ask(() => Feature.Open(typeShow: TYPE_POPUP.CLICK_OPEN))));
        while (village.Now < EventWeeks.At(Weekend.End).AddHours(-5))
        {
            village.Now = village.Now.AddHours(1 + 3 * _chance.NextDouble());
            var place = places[_chance.Next(places.Length)];
            place.Device.Line.Fate = Strike;
            if (_chance.Next(3) == 0)
            {
                server.KillIn(_chance.Next(1500));
            }
            Open(place, sitting => points[place.Who] += Play(sitting, place.Device));
        }
        server.KillIn(Timeout.Infinite);
        // The last hour belongs to what still waits.
        Array.ForEach(places[..^1], place => Open(place, static sitting => Wait(sitting)));
        Open(places[^1], sitting => StayUntilOver(sitting, village, hasPoints: points[ben] > 0));
        Array.ForEach(places[..^1], place => Open(place, Visit));
        foreach (var place in places)
        {
            place.Device.Line.Fate = static _ => Mishap.None;
            Open(place, sitting =>
            {
                // His prize still waits for him if an answer was lost.
                Visit(sitting);
                Judge(sitting, place.Who.Name!, points[place.Who], points.Values);
            });
        }
    }

    private static void Open((Life Who, Device Device) place, Action<Sitting> live)
    {
        place.Who.Device = place.Device;
        using var sitting = place.Who.Sit(wins: 1);
        live(sitting);
    }

    /// <summary>Plays a level or two, or as many runs, and may be killed before the server has heard of the last one.</summary>
    private int Play(Sitting sitting, Device device)
    {
        var sum = 0;
        for (var times = _chance.Next(1, 3); times > 0; times--)
        {
            device.Line.IsAway = _chance.Next(4) == 0;
            var points = IsRace ? PointsOfLevel : _chance.Next(200, 1500);
            if (IsRace)
            {
                points = EventRacingManager.JoinEvent == 1 && EventRacingManager.CanPlayEvent() ? points : 0;
                sitting.Play();
            }
            else
            {
                sitting.Rush(new(1, IsWon: true, 120, points, 1, 0, []));
            }
            (sum, _played) = (sum + points, _played + (points > 0 ? 1 : 0));
        }
        if (_chance.Next(3) == 0)
        {
            sitting.Kill();
            _deaths++;
        }
        else
        {
            device.Line.IsAway = false;
            Wait(sitting);
        }
        device.Line.IsAway = false;
        return sum;
    }

    /// <summary>Leaves the game open for some minutes.</summary>
    private static void Wait(Sitting sitting)
    {
        for (var times = 0; times < 100; times++)
        {
            sitting.Pass(3);
        }
    }

    /// <summary>His game is still open when it is over, and shows him that there is something to take.</summary>
    private void StayUntilOver(Sitting sitting, Village village, bool hasPoints)
    {
        Wait(sitting);
        sitting.Pass((EventWeeks.At(Weekend.End).AddHours(2) - village.Now).TotalSeconds);
        sitting.Visit.Stay(1);
        if (hasPoints && !Feature.HasNews!())
        {
            _faults.Add("a game that stayed open says nothing of the prize");
        }
        Visit(sitting);
    }

    private void Visit(Sitting sitting)
    {
        if (Feature.IsThere)
        {
            sitting.Visit.Ask(() => Feature.Open(typeShow: TYPE_POPUP.CLICK_OPEN));
        }
    }

    private Mishap Strike(string question)
    {
        if (_chance.Next(Often) != 0)
        {
            return Mishap.None;
        }
        _mishaps++;
        return (Mishap)_chance.Next(1, 5);
    }

    private void Judge(Sitting sitting, string name, int points, IEnumerable<int> all)
    {
        // Whoever has his prize sees no button any more, but the server still knows all places.
        if (IsRace)
        {
            EventRacingManager.GetLeaderBoard();
        }
        else
        {
            EventEmergencyRushManager.Refresh(static () => { }, static () => { });
        }
        sitting.Visit.Stay(1);
        if (Board.Find(static row => row.IsOwn)?.score is var score && score != points)
        {
            _faults.Add($"{name} has brought {points} points, and the board says {score}");
        }
        var people = Board.Where(static row => row.user_id > 0).Select(static row => row.score).Order().ToArray();
        if (!people.SequenceEqual(all.Order()))
        {
            _faults.Add($"on the board of {name} people have {string.Join(" and ", people)} points instead of {string.Join(" and ", all.Order())}");
        }
        var gifts = new EventGifts();
        gifts.Look();
        var came = EventGifts.List(DataManager.GetDataModel().common.GetString(Witness).Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (gifts.Promised != came || came.Length == 0)
        {
            _faults.Add($"{name} should have got \"{gifts.Promised}\", and got \"{came}\"");
        }
        var isPaid = IsRace ? EventRacingManager.ClaimBoxRankTop == 1 : EventEmergencyRushManager.Record is { ClaimRewardBest: 1, ClaimRewardTotal: 1 };
        if (!isPaid)
        {
            _faults.Add($"{name} never got the prize");
        }
    }

    /// <summary>Gifts are written down in the save to which they come, in the same frame.</summary>
    private static void Testify(string source, REWARD_TYPE reward, int quantity)
    {
        if (EventGifts.IsGift(source))
        {
            var store = DataManager.GetDataModel().common;
            store.SetString(Witness, $"{store.GetString(Witness)} {EventGifts.Write(reward, quantity)}");
        }
    }
}
