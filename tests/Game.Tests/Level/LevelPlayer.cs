/*
 * Plays a level through real taps, driven only by the state of the shared controllers. PlayUntil
 * looks at the ward at fixed intervals and makes at most one tap per look: TapPatient comes first,
 * and only if it finds nothing and the nurse is idle does NextErrand choose a station. NextErrand
 * relies on Wishes for what is wanted and on Fetch for where to get it. Nothing is remembered
 * between looks, so a tap without effect is simply tried again.
 */
namespace Lumaren.Game.Tests.Level;

/// <summary>
/// Plays any level of the first hospital as a player does: sees who wants what, taps once, and looks again. The nurse gets one
/// errand after the other.
/// </summary>
internal sealed class LevelPlayer(HeadlessGame game, double look = 0.4)
{
    /// <summary>
    /// These numbers serve as indexes into the stations, and those of the tools and the steriliser
    /// also as item numbers on the tray.
    /// </summary>
    private const int Tools = 4;
    private const int Steriliser = 8;
    private const int Bin = 12;
    private const int Counter = 13;
    private const int Heater = 14;

    private readonly Finger _finger = new(game.World);

    private static DevicesController Stations => DevicesController.Instance;

    private static int[] Tray => NurseController.Instance.nurseMovement._lstIDMedicine_Tray;

    private static bool NurseIsIdle =>
        NurseController.Instance is { _l_End.Count: 0, nurseMovement: { isNurseBusy: false, isMoving: false } };

    /// <summary>Plays until something is so, five minutes at most.</summary>
    public void PlayUntil(Func<bool> isSo)
    {
        // With a look of 0.4 seconds this allows 750 rounds. The condition is evaluated before
        // each and once more at the end, so it must bear repeated calls.
        for (var looks = 0; looks < 300 / look && !isSo(); looks++)
        {
            if (!TapPatient() && NurseIsIdle && NextErrand() is { } station)
            {
                Tap(Stations._Devices_All[station]!.Object, 0.25f);
            }
            game.Run(look);
        }
        Assert.True(isSo());
    }

    /// <summary>What patients do by themselves once they are tapped: go to bed, call a doctor, visit a machine.</summary>
    private bool TapPatient()
    {
        foreach (var cus in CusController.Instance._ListCus)
        {
            // A healthy patient needs the checkup counter to be free, a sick one a usable bed;
            // otherwise a tap would lead nowhere and hold up the others.
            var isWaiting = cus is { isInBar: true, isSleep: false, isCheckup: false, isLeave: false };
            if (isWaiting && (cus.isNotSick ? Stations.Get<DevicesCounterCheckup>(Counter) is { _isReady: false } : HasBed()))
            {
                Tap(cus.Object, 0.6f);
                return true;
            }
            var wantsDoctor = cus is { isSleep: true, isDoctor: false, isCallingDoctor: false, _CusOrder.isOderDoctor: true }
                 && DoctorController.Instance.Team(cus.id_Sick).HasFreeDoctor;
            // Items 2, 7 and 10 are machines the patient visits in person, and only the first
            // order in the list is looked at. Wishes leaves out the same numbers, so the two must
            // be changed together.
            var wantsMachine = cus is { isSleep: true, isCheckOrder: true, Lst_IdOrder: [2 or 7 or 10, ..] }
                && Stations.Get<DevicesCDFI>(cus.Lst_IdOrder[0]) is { _isReady: false };
            if (wantsDoctor || wantsMachine)
            {
                Tap(Stations._Devices_Bed[cus.id_Bed]!.Object, 0.25f);
                return true;
            }
        }
        return false;
    }

    private static bool HasBed() =>
        Array.Exists(Stations._Devices_Bed, static bed => bed is { isUnlock: true, isReady_Bed: true, isStart_Bed: false });

    /// <summary>Brings what is on the tray, else fetches what is wanted, else cleans.</summary>
    private static int? NextErrand()
    {
        if (Stations.Get<DevicesHarmonic>(Heater) is { isWeather: true })
        {
            return Heater;
        }
        var wishes = Wishes().ToList();
        foreach (var (item, place) in wishes)
        {
            if (Tray.Contains(item))
            {
                return place;
            }
        }
        var dirty = Array.Find(Stations._Devices_Bed, static bed => bed is { isUnlock: true, isBedClean: true });
        // Cleaning waits while there are wishes and a bed is still free; it goes ahead of fetching
        // once no bed is left.
        if (dirty is not null && (wishes.Count == 0 || !HasBed()))
        {
            return dirty.Id_Devices;
        }
        foreach (var (item, _) in wishes)
        {
            if (Fetch(item) is { } station)
            {
                // A zero marks a free place on the tray. Without one the nurse goes to the bin
                // first, except on the way to the steriliser.
                return Tray.Contains(0) || station == Steriliser ? station : Bin;
            }
        }
        return null;
    }

    /// <summary>What is wanted, and where, in the order in which the patients came.</summary>
    private static IEnumerable<(int Item, int Place)> Wishes()
    {
        foreach (var cus in CusController.Instance._ListCus)
        {
            foreach (var item in cus.isCheckOrder ? cus.Lst_IdOrder : cus.Lst_OrderCheck)
            {
                if (item is not (0 or 2 or 7 or 10))
                {
                    yield return (item, cus.isCheckOrder ? Stations._Devices_Bed[cus.id_Bed]!.Id_Devices : Counter);
                }
            }
        }
    }

    private static int? Fetch(int item)
    {
        if (item != Steriliser)
        {
            return Stations._Devices_All[item] is { _Min: > 0 } ? item : null;
        }
        var steriliser = Stations._Devices_All[Steriliser]!;
        // Finished goods are taken; while the steriliser is at work there is nothing to do, hence
        // null. Otherwise tools on the tray are brought to it, and without them they are fetched
        // first.
        return steriliser._Min > 0 ? Steriliser : steriliser._isReady ? null : Tray.Contains(Tools) ? Steriliser : Tools;
    }

    private void Tap(SceneObject thing, float height)
    {
        _finger.Press(thing, y: height);
        _finger.Release();
    }
}
