/*
 * Plays visits through in thought, on an Outlook instead of the real ward. Do changes the outlook
 * as the visit would and returns its worth, with Serve, Sterilise and Grind for the harder cases;
 * after null the outlook is as it was. SourceOf goes the other way and names the next visit that
 * leads to a wanted item. Wishes and dirty beds are remembered as bits by their index, so neither
 * list may change while outlooks made from it are in use.
 */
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
                // The bed must be in _dirty, as its index chooses the bit.
                next.Cleaned |= 1u << _dirty.IndexOf(visit.Station);
                return _worthOfBed;
            case Purpose.Heat:
                next.IsCold = false;
                return Warmed;
            // Both machines come before the cases for taking and bringing, because they handle
            // either purpose themselves.
            case var _ when visit.Station == StationNumber.Steriliser:
                // The machine is a field of the same outlook, so both references change one state.
                return visit.Machine == 2 ? Sterilise(ref next.Second, ref next) : Sterilise(ref next.First, ref next);
            case var _ when visit.Station == StationNumber.Mill:
                return Grind(ref next);
            // Carrying alone is worth nothing; the worth comes when the thing is handed over.
            // Without room or stock this falls through to null.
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

    /// <summary>
    /// Hands over whatever the tray has for this place. If that leaves no wish open it is worth
    /// Served, otherwise 1.5 times Carried for each thing, so two of three give 3 times Carried.
    /// </summary>
    private float? Serve(int place, ref Outlook next)
    {
        var (served, open) = (0, 0);
        for (var i = 0; i < _wishes.Count; i++)
        {
            if (_wishes[i].Place != place || (next.Fulfilled >> i & 1) != 0)
            {
                continue;
            }
            // A blood test takes up room instead of freeing it: he leaves with the sample.
            if (_wishes[i].Item == OrderNumber.BloodTest && next.Room > 0)
            {
                next.Take(OrderNumber.BloodSample);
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
        return served == 0 ? null : (open == 0 ? Served : 1.5f * Carried * served) * (_urgent.Contains(place) ? Urgent : 1);
    }

    /// <summary>Puts a tool in, and takes what is clean.</summary>
    private float? Sterilise(ref Cleaner machine, ref Outlook next)
    {
        // Seconds is a point on the outlook's time here, not what is left. Started at 4 with 10 to
        // go, it is refused until 14.1.
        if (next.Time < machine.Seconds + 0.1f && machine.Works)
        {
            return null;
        }
        var tool = FindTool(next);
        var clean = machine.Item;
        if (tool == 0 && (clean == 0 || next.Room == 0))
        {
            return null;
        }
        machine = machine with { Item = 0, Seconds = 0 };
        if (tool > 0)
        {
            // The tool leaves the tray first, so even a full tray has room for the clean one.
            next.Give(tool);
            machine = machine with { Item = Orders.CleanOf(tool), Seconds = next.Time + _sterilising };
        }
        if (clean > 0)
        {
            next.Take(clean);
        }
        return tool > 0 ? 2 * Carried : 0;
    }

    /// <summary>Takes a flask, or puts herbs in if there is none.</summary>
    private float? Grind(ref Outlook next)
    {
        // One load gives three flasks. They count from the start, so the time below tells whether
        // they are ready.
        if (next.Mill.Flasks == 0 && next.Tray[Mill.Herbs] > 0)
        {
            next.Give(Mill.Herbs);
            next.Mill = new(3, next.Time + _grinding);
            return 2 * Carried;
        }
        if (next.Room == 0 || next.Mill.Flasks == 0 || next.Time < next.Mill.Seconds)
        {
            return null;
        }
        next.Take(Mill.Flask);
        next.Mill = next.Mill with { Flasks = next.Mill.Flasks - 1 };
        return 0;
    }

    /// <summary>A tool on the tray that somebody wants clean.</summary>
    private int FindTool(in Outlook now)
    {
        // The order of the items decides which tool goes first. Flasks are left out, as they come
        // from the mill.
        foreach (var item in _items)
        {
            if (item != Mill.Flask && Orders.MadeFrom(item) is > 0 and var tool && now.Tray[tool] > 0)
            {
                return tool;
            }
        }
        return 0;
    }

    /// <summary>Clean tools begin as dirty ones. Nothing while they are being cleaned, or all machines have something else.</summary>
    private Visit? SourceOf(int item, in Outlook now)
    {
        if (Orders.MadeFrom(item) is not (> 0 and var tool))
        {
            return new Visit(WardView.StationOf(item), Purpose.Take, item);
        }
        if (item == Mill.Flask)
        {
            return now.Mill.Use(now.Time + 1) is { Purpose: Purpose.Bring } && now.Tray[tool] == 0
                ? new Visit(WardView.StationOf(tool), Purpose.Take, tool)
                : now.Mill.Use(now.Time + 1);
        }
        var coming = (now.First.Item == item ? 1 : 0) + (now.Second.Item == item ? 1 : 0);
        // Goes to the machine if it is done within a second, or if no more are missing than are
        // coming. With two missing and one coming later, it looks for another tool instead.
        if (coming > 0 && (now.First.Item == item ? now.First : now.Second) is var machine && (now.Time + 1 > machine.Seconds || Missing(now, item) <= coming))
        {
            return new Visit(StationNumber.Steriliser, Purpose.Take, item, machine.Number);
        }
        // Number is 0 if there is no second machine. Whether that one is still busy is left to
        // Sterilise, which then returns null.
        return now.Tray[tool] == 0 ? new Visit(WardView.StationOf(tool), Purpose.Take, tool)
            : now.First.Item == 0 || now.First.Seconds < now.Time ? new Visit(StationNumber.Steriliser, Purpose.Bring, tool)
            : now.Second.Number > 0 ? new Visit(StationNumber.Steriliser, Purpose.Bring, tool, 2)
            : null;
    }

    /// <summary>How many are wanted and not on the tray.</summary>
    private int Missing(in Outlook now, int item)
    {
        // Below zero if the tray has more than is wanted: three carried for one wish give -2.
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
            // Counts no more than is wanted: three carried for one wish give 3 - 2 = 1, and one
            // carried for two gives 1.
            useful += now.Tray[item] == 0 ? 0 : now.Tray[item] + Math.Min(0, Missing(now, item));
        }
        return useful;
    }
}
