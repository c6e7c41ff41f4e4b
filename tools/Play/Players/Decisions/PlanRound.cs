using Lumaren.Play.Players.Rounds;

namespace Lumaren.Play.Players.Decisions;

/// <summary>
/// Sends the nurse where the best round begins: of all rounds of a few visits, the one that helps most patients soonest. Only
/// the perfect player thinks so far.
/// </summary>
internal sealed partial class PlanRound : IDecision
{
    private const int MostVisits = 5;

    /// <summary>What comes later than this many seconds does not count.</summary>
    private const float Horizon = 10;

    /// <summary>What is urgent counts for longer, or nobody would ever go far for it.</summary>
    private const float FarHorizon = 18;

    /// <summary>Emergencies lose patience in bed. When one has so few seconds left, it comes before the others.</summary>
    private const float AboutToLeave = 20;

    /// <summary>Whoever waits for the checkup counter needs it so many seconds before he would leave: it works slowly.</summary>
    private const float BeforeCheckup = 30;

    // Seconds that she needs at a station.
    private const float Handing = 0.05f;
    private const float Cleaning = 2.05f;

    /// <summary>Where ambulances upset every plan, nobody waits longer in bed for one thing, however far away it is.</summary>
    private const double LongestWait = 25;

    // What the visits are worth. To carry something useful is worth a little. What is urgent is worth so many times more.
    private const float Served = 1;
    private const float Cleaned = 1.2f;
    private const float CleanedForLater = 0.6f;
    private const float Warmed = 2;
    private const float Carried = 0.12f;
    private const float Urgent = 2.5f;

    private readonly Ways _ways = new();
    private readonly List<Wish> _wishes = [];
    private readonly List<int> _places = [];
    private readonly List<int> _urgent = [];

    /// <summary>Since when patients in bed have been asking for what they want now.</summary>
    private readonly Dictionary<CusObject, double> _asking = [];

    /// <summary>What can be fetched.</summary>
    private readonly List<int> _items = [];
    private readonly List<int> _dirty = [];
    private float _worthOfBed;
    private float _sterilising;
    private float _grinding;
    private Visit? _first;

    public Tap? Decide(WardView ward)
    {
        _first = null;
        Explore(See(ward), 0);
        return _first is null ? null : Tap.For(_first);
    }

    private Outlook See(WardView ward)
    {
        _wishes.Clear();
        _wishes.AddRange(ward.Wishes);
        _places.Clear();
        _places.AddRange(_wishes.Select(static wish => wish.Place).Distinct());
        FindUrgent();
        _dirty.Clear();
        foreach (var bed in WardView.Stations._Devices_Bed)
        {
            if (bed is { isUnlock: true, isBedClean: true, iscleaning: false } && !ward.IsPlanned(bed.Id_Devices))
            {
                _dirty.Add(bed.Id_Devices);
            }
        }
        _worthOfBed = WardView.HasBed ? CleanedForLater : Cleaned;
        _sterilising = WardView.Stations._Devices_All[StationNumber.Steriliser]!._wordTime;
        _grinding = WardView.Stations._Devices_All[StationNumber.Mill]?._wordTime ?? 0;
        var now = new Outlook
        {
            Point = ward.Visits.Count > 0 ? _ways.PointOf(ward.Visits[^1].Station) : _ways.Here(),
            Room = ward.Tray.Count,
            First = ward.Cleaners.ElementAtOrDefault(0),
            Second = ward.Cleaners.ElementAtOrDefault(1),
            Mill = ward.Mill,
            IsCold = new LightHeater().Decide(ward) is not null,
        };
        ward.Tray.FindAll(static item => item > 0).ForEach(item => now.Take(item));
        _items.Clear();
        _items.AddRange(_wishes.Select(static wish => wish.Item).Where(static item => item != OrderNumber.BloodTest).Distinct());
        foreach (var item in _items.SelectMany(static item => new[] { item, Orders.MadeFrom(item) }).Where(static item => item > 0 && WardView.StationOf(item) != StationNumber.Steriliser))
        {
            now.Stock = now.Stock.With(item, Math.Max(0, ward.Stock(item)) - now.Stock[item]);
        }
        return now;
    }

    /// <summary>
    /// Beds of emergencies that are about to leave, of those who keep a doctor whom one is waiting for, and of whoever has waited
    /// too long; and the checkup counter when the next one there is running out of patience.
    /// </summary>
    private void FindUrgent()
    {
        var emergencies = WardView.Patients.FindAll(static patient => patient is { isSoS: true, isLeave: false, timeCus: < AboutToLeave });
        _urgent.Clear();
        foreach (var patient in WardView.Patients)
        {
            if (!patient.isCheckOrder)
            {
                _asking.Remove(patient);
                continue;
            }
            _asking.TryAdd(patient, Clock.GameTime);
            if ((DevicesSOS.Instance is not null && Clock.GameTime - _asking[patient] > LongestWait)
                || emergencies.Exists(other => other == patient || (!other.isDoctor && other.id_Sick == patient.id_Sick)))
            {
                _urgent.Add(WardView.Stations._Devices_Bed[patient.id_Bed]!.Id_Devices);
            }
        }
        if (WardView.Patients.Exists(static patient => patient is { isNotSick: true, isInBar: true, isCheckup: false, isLeave: false, timeCus: < BeforeCheckup }))
        {
            _urgent.Add(StationNumber.CheckupCounter);
        }
    }

    /// <summary>The worth of the best round from here on.</summary>
    private float Explore(in Outlook now, int visits)
    {
        var best = Worth(Carried * CountUseful(now), now.Time);
        if (visits == MostVisits || now.Time > Horizon)
        {
            return best;
        }
        foreach (var place in _places)
        {
            Try(new Visit(place, Purpose.Bring), now, visits, ref best);
        }
        for (var i = 0; i < _dirty.Count; i++)
        {
            if ((now.Cleaned >> i & 1) == 0)
            {
                Try(new Visit(_dirty[i], Purpose.Clean), now, visits, ref best);
            }
        }
        foreach (var item in _items)
        {
            if (Missing(now, item) > 0 && SourceOf(item, now) is { } visit)
            {
                Try(visit, now, visits, ref best);
            }
        }
        if (now.IsCold)
        {
            Try(new Visit(StationNumber.Heater, Purpose.Heat), now, visits, ref best);
        }
        return best;
    }

    private void Try(Visit visit, Outlook next, int visits, ref float best)
    {
        next.Time += _ways.Seconds(next.Point, _ways.PointOf(visit.Station)) + SecondsAt(visit);
        next.Point = _ways.PointOf(visit.Station);
        if (Do(visit, ref next) is not { } worth)
        {
            return;
        }
        var all = Worth(worth, next.Time, _urgent.Contains(visit.Station) ? FarHorizon : Horizon) + Explore(next, visits + 1);
        if (all > best)
        {
            best = all;
            _first = visits == 0 ? visit : _first;
        }
    }

    /// <summary>How long she stays. Records she writes herself; half of that counts, as she has to do it sooner or later.</summary>
    private static float SecondsAt(Visit visit) =>
        visit.Purpose == Purpose.Clean ? Cleaning
        : WardView.Stations._Devices_All[visit.Station] is DevicesMedicalRecord desk ? desk._wordTime / 2
        : Handing;

    private static float Worth(float worth, float time, float horizon = Horizon) => worth * Math.Max(0, horizon - time);
}
