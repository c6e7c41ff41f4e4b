namespace Lumaren.Play.Players.Decisions;

/// <summary>
/// Sends the nurse where the best round begins: of all rounds of a few visits, the one that helps most patients soonest. Nobody
/// but the perfect player thinks so far.
/// </summary>
internal sealed class PlanRound : IDecision
{
    private const int Items = 20;
    private const int MostVisits = 5;

    /// <summary>What comes later than this many seconds does not count.</summary>
    private const float Horizon = 18;

    // Seconds that she needs at a station.
    private const float Handing = 0.05f;
    private const float Cleaning = 2.05f;

    // What the visits are worth.
    private const float Served = 1;
    private const float Cleaned = 0.9f;
    private const float CleanedForLater = 0.3f;
    private const float Warmed = 2;
    private const float Carried = 0.12f;

    private readonly Ways _ways = new();
    private readonly int[] _tray = new int[Items];
    private readonly int[] _stock = new int[Items];
    private readonly List<Wish> _wishes = [];
    private readonly List<int> _places = [];
    private readonly List<int> _beds = [];
    private int _room;
    private int _served;
    private float _needleReady;
    private bool _steriliserWorks;
    private bool _isCold;
    private float _cleaned;
    private Visit? _first;

    public Tap? Decide(WardView ward)
    {
        See(ward);
        _first = null;
        Explore(0, 0, ward.Visits.Count > 0 ? _ways.PointOf(ward.Visits[^1].Station) : _ways.Here());
        return _first is null ? null : Tap.For(_first);
    }

    private void See(WardView ward)
    {
        Array.Clear(_tray);
        foreach (var item in ward.Tray)
        {
            if (item is > 0 and < Items)
            {
                _tray[item]++;
            }
        }
        _room = ward.Tray.Count(static item => item == 0);
        foreach (var item in (ReadOnlySpan<int>)[1, 3, 4, 5, 6])
        {
            _stock[item] = ward.Stock(item);
        }
        var steriliser = WardView.Stations._Devices_All[WardView.Steriliser]!;
        _steriliserWorks = steriliser._isReady;
        _needleReady = ward.Stock(WardView.Steriliser) > 0 ? -1
            : steriliser._isReady ? steriliser._wordTime - steriliser._time
            : float.PositiveInfinity;
        _wishes.Clear();
        _wishes.AddRange(ward.Wishes.Take(30));
        _places.Clear();
        _places.AddRange(_wishes.Select(static wish => wish.Place).Distinct());
        _beds.Clear();
        foreach (var bed in WardView.Stations._Devices_Bed)
        {
            if (bed is { isUnlock: true, isBedClean: true, iscleaning: false } && !ward.IsPlanned(bed.Id_Devices))
            {
                _beds.Add(bed.Id_Devices);
            }
        }
        _served = 0;
        _isCold = WardView.Stations._Devices_All[WardView.Heater] is DevicesHarmonic { isWeather: true } && !ward.IsPlanned(WardView.Heater);
        _cleaned = WardView.HasBed ? CleanedForLater : Cleaned;
    }

    /// <summary>The worth of the best round from here on.</summary>
    private float Explore(int visits, float time, int from)
    {
        var best = Worth(Carried * UsefulThings(), time);
        if (visits == MostVisits || time > Horizon)
        {
            return best;
        }
        foreach (var place in _places)
        {
            Try(Bring(place));
        }
        for (var i = 0; i < _beds.Count; i++)
        {
            Try(Clean(i));
        }
        for (var item = 1; item <= WardView.Steriliser; item++)
        {
            if (Missing(item) > 0)
            {
                Try(Take(item));
            }
        }
        if (_isCold)
        {
            Try(Warm());
        }
        return best;

        void Try((Visit Visit, float Worth)? found)
        {
            if (found is { } step && step.Worth > best)
            {
                best = step.Worth;
                _first = visits == 0 ? step.Visit : _first;
            }
        }

        float Arrival(int station) => time + _ways.Seconds(from, _ways.PointOf(station));

        (Visit, float)? Bring(int place)
        {
            var (served, isAll) = (0, true);
            for (var i = 0; i < _wishes.Count; i++)
            {
                if (_wishes[i].Place != place || (_served & 1 << i) != 0)
                {
                    continue;
                }
                if (_tray[_wishes[i].Item] > 0)
                {
                    _tray[_wishes[i].Item]--;
                    served |= 1 << i;
                }
                else
                {
                    isAll = false;
                }
            }
            if (served == 0)
            {
                return null;
            }
            var count = int.PopCount(served);
            _served |= served;
            _room += count;
            var done = Arrival(place) + Handing;
            var worth = Worth(isAll ? Served : Carried * 1.5f * count, done) + Explore(visits + 1, done, _ways.PointOf(place));
            _room -= count;
            _served &= ~served;
            for (var i = 0; i < _wishes.Count; i++)
            {
                _tray[_wishes[i].Item] += served >> i & 1;
            }
            return (new Visit(place, Purpose.Bring), worth);
        }

        (Visit, float)? Clean(int index)
        {
            var bed = _beds[index];
            if (bed == 0)
            {
                return null;
            }
            _beds[index] = 0;
            var done = Arrival(bed) + Cleaning;
            var worth = Worth(_cleaned, done) + Explore(visits + 1, done, _ways.PointOf(bed));
            _beds[index] = bed;
            return (new Visit(bed, Purpose.Clean), worth);
        }

        (Visit, float)? Take(int item)
        {
            if (item == WardView.Steriliser)
            {
                return TakeNeedle();
            }
            if (_room == 0 || _stock[item] <= 0)
            {
                return null;
            }
            var done = Arrival(item) + Handing;
            (_room, _tray[item], _stock[item]) = (_room - 1, _tray[item] + 1, _stock[item] - 1);
            var worth = Explore(visits + 1, done, _ways.PointOf(item));
            (_room, _tray[item], _stock[item]) = (_room + 1, _tray[item] - 1, _stock[item] + 1);
            return (new Visit(item, Purpose.Take, item), worth);
        }

        (Visit, float)? TakeNeedle()
        {
            var (ready, works) = (_needleReady, _steriliserWorks);
            var done = Arrival(WardView.Steriliser) + Handing;
            (Visit, float)? found = null;
            var isThere = done > ready + 0.1f;
            if (!works && _tray[WardView.Tools] > 0)
            {
                // She takes a clean one with her when she puts the next one in.
                var taken = isThere ? 1 : 0;
                (_room, _tray[WardView.Tools], _steriliserWorks) = (_room + 1 - taken, _tray[WardView.Tools] - 1, true);
                _tray[WardView.Steriliser] += taken;
                _needleReady = done + WardView.Stations._Devices_All[WardView.Steriliser]!._wordTime;
                found = (new Visit(WardView.Steriliser, Purpose.Bring, WardView.Tools), Worth(2 * Carried, done) + Explore(visits + 1, done, _ways.PointOf(WardView.Steriliser)));
                (_room, _tray[WardView.Tools]) = (_room - 1 + taken, _tray[WardView.Tools] + 1);
                _tray[WardView.Steriliser] -= taken;
            }
            else if (_room > 0 && isThere)
            {
                (_room, _tray[WardView.Steriliser], _needleReady) = (_room - 1, _tray[WardView.Steriliser] + 1, float.PositiveInfinity);
                found = (new Visit(WardView.Steriliser, Purpose.Take, WardView.Steriliser), Explore(visits + 1, done, _ways.PointOf(WardView.Steriliser)));
                (_room, _tray[WardView.Steriliser]) = (_room + 1, _tray[WardView.Steriliser] - 1);
            }
            else if (float.IsPositiveInfinity(ready) && _tray[WardView.Tools] == 0)
            {
                found = Take(WardView.Tools);
            }
            (_needleReady, _steriliserWorks) = (ready, works);
            return found;
        }

        (Visit, float)? Warm()
        {
            _isCold = false;
            var done = Arrival(WardView.Heater) + Handing;
            var worth = Worth(Warmed, done) + Explore(visits + 1, done, _ways.PointOf(WardView.Heater));
            _isCold = true;
            return (new Visit(WardView.Heater, Purpose.Heat), worth);
        }
    }

    private static float Worth(float worth, float time) => worth * Math.Max(0, Horizon - time);

    private int Missing(int item)
    {
        var missing = -_tray[item];
        for (var i = 0; i < _wishes.Count; i++)
        {
            missing += _wishes[i].Item == item && (_served & 1 << i) == 0 ? 1 : 0;
        }
        return missing;
    }

    private int UsefulThings()
    {
        var useful = 0;
        for (var item = 1; item < Items; item++)
        {
            if (_tray[item] > 0)
            {
                useful += Math.Min(_tray[item], Missing(item) + _tray[item]);
            }
        }
        return useful;
    }
}
