using Lumaren.Play.Players.Rounds;

namespace Lumaren.Play.Players.Decisions;

// What comes of each visit.
internal sealed partial class PlanRound
{
    /// <summary>Makes a visit and tells what it is worth; nothing if it would be in vain.</summary>
    private float? Do(Visit visit, ref Outlook next)
    {
        switch (visit.Purpose)
        {
            case Purpose.Clean:
                next.Cleaned |= 1u << _dirty.IndexOf(visit.Station);
                return _worthOfBed;
            case Purpose.Heat:
                next.IsCold = false;
                return Warmed;
            case var _ when visit.Station == WardView.Steriliser:
                return Sterilise(ref next);
            case Purpose.Take when next.Room > 0 && next.Stock[visit.Item] > 0:
                next.Stock = next.Stock.With(visit.Item, -1);
                next.Take(visit.Item);
                return 0;
            case Purpose.Bring:
                return Serve(visit.Station, ref next);
            default:
                return null;
        }
    }

    private float? Serve(int place, ref Outlook next)
    {
        var (served, open) = (0, 0);
        for (var i = 0; i < _wishes.Count; i++)
        {
            if (_wishes[i].Place != place || (next.Fulfilled >> i & 1) != 0)
            {
                continue;
            }
            if (_wishes[i].Item == WardView.Test && next.Room > 0)
            {
                next.Take(WardView.Sample);
            }
            else if (next.Tray[_wishes[i].Item] > 0)
            {
                next.Give(_wishes[i].Item);
            }
            else
            {
                open++;
                continue;
            }
            next.Fulfilled |= 1u << i;
            served++;
        }
        return served == 0 ? null : open == 0 ? Served : 1.5f * Carried * served;
    }

    /// <summary>Puts a tool in, and takes what is clean.</summary>
    private float? Sterilise(ref Outlook next)
    {
        var isThere = next.Time > next.NeedleReady + 0.1f;
        if (!next.Sterilises && next.Tray[WardView.Tools] > 0)
        {
            next.Give(WardView.Tools);
            if (isThere)
            {
                next.Take(WardView.Steriliser);
            }
            (next.Sterilises, next.NeedleReady) = (true, next.Time + _sterilising);
            return 2 * Carried;
        }
        if (!isThere || next.Room == 0)
        {
            return null;
        }
        next.Take(WardView.Steriliser);
        (next.Sterilises, next.NeedleReady) = (false, float.PositiveInfinity);
        return 0;
    }

    /// <summary>Clean needles begin as tools.</summary>
    private static Visit SourceOf(int item, in Outlook now) =>
        item == WardView.Steriliser && float.IsPositiveInfinity(now.NeedleReady) && now.Tray[WardView.Tools] == 0
            ? new Visit(WardView.Tools, Purpose.Take, WardView.Tools)
            : new Visit(WardView.StationOf(item), Purpose.Take, item);

    /// <summary>How many are wanted and not on the tray.</summary>
    private int Missing(in Outlook now, int item)
    {
        var missing = -now.Tray[item];
        for (var i = 0; i < _wishes.Count; i++)
        {
            missing += _wishes[i].Item == item && (now.Fulfilled >> i & 1) == 0 ? 1 : 0;
        }
        return missing;
    }

    private int CountUseful(in Outlook now)
    {
        var useful = 0;
        foreach (var item in _items)
        {
            useful += now.Tray[item] == 0 ? 0 : now.Tray[item] + Math.Min(0, Missing(now, item));
        }
        return useful;
    }
}
