/*
 * Turns the nurse's arrival at a point into the work done there. LoadNurseTake matches her
 * position to a station and hands over to the handler for that station's type, directly or as a
 * routine through Run. Heater and bin are handled here, the other stations by methods elsewhere in
 * the class. A handler that can do nothing ends in Despair, one that succeeds in Finish.
 */
namespace Lumaren.Game;

// What she does at each station. A station is known by the place where she stands.
public sealed partial class NurseMovement
{
    /// <summary>Where she is or was last.</summary>
    private Devices? _station;

    private void LoadNurseTake()
    {
        // Bed number 0 stands for no bed, so a number from an earlier visit can't linger at
        // another station.
        idNurseInBed = 0;
        _station = FindStation();
        switch (_station)
        {
            case TypeMedicine shelf:
                TakeFromShelf(shelf);
                break;
            case DevicesTools tools:
                // StartTools is passed on, not called: TakeGoods invokes it only once there is
                // stock and the tray has taken the item.
                TakeGoods(tools, tools.StartTools);
                break;
            case DevicesWater water:
                TakeGoods(water, water.StartWater);
                break;
            case DevicesNeedlesPasteurize steriliser:
                SterilizerFinish1Item(steriliser);
                break;
            case DevicesSterilizer:
                // The machine comes from TakeNext, not from where she stands;
                // SterilizerFinish3Item then makes it the current station.
                SterilizerFinish3Item(SterilizationArea.Instance!.TakeNext());
                break;
            case DevicesSepara mill:
                FinishDevicesSepara(mill);
                break;
            case DevicesOxi oxygen:
                FinishDevicesOxi(oxygen);
                break;
            case DevicesWaterVending rack:
                // An iterator runs nothing when merely called; Run is what starts it.
                Run(FinishDevicesWaterVending(rack));
                break;
            case DevicesMedicineStore store:
                ServeCustomer(store);
                break;
            case DevicesMedicalRecord desk:
                LoadMedicalRecord(desk);
                break;
            case DevicesLab lab:
                Run(TakeSamplesForTesting(lab));
                break;
            case DevicesECG scanner:
                Run(TakeECG(scanner));
                break;
            case DevicesAnOrder machine:
                DevicesNoCardAnOrder(machine);
                break;
            case DevicesTrashCan bin:
                ThrowAway(bin);
                break;
            case DevicesCheckup checkup:
                CounterCheckup(checkup);
                break;
            case DevicesHarmonic heater:
                SwitchOn(heater);
                break;
            case DevicesBed bed:
                // Set before serving, because UsingBoostClearMachine finds the bed being cleaned
                // by this number.
                idNurseInBed = bed.Id_Bed;
                NurseServe(bed);
                break;
            default:
                // Null lands here too, since no type pattern matches it.
                Despair();
                break;
        }
    }

    /// <summary>The station at whose point she stands; none if she has come nowhere.</summary>
    private Devices? FindStation()
    {
        foreach (var station in DevicesController.Instance._Devices_All)
        {
            // The list may hold null entries; if two stations share a point, the earlier one wins.
            if (station is not null && station._PointDevices.LocalPosition.IsAt(Object.LocalPosition))
            {
                return station;
            }
        }
        return null;
    }

    private void SwitchOn(DevicesHarmonic heater)
    {
        if (!heater.isWeather)
        {
            Despair();
            return;
        }
        TurnTo(heater);
        heater.StartDevicesHarmonic();
        Finish();
    }

    /// <summary>She carries something that the bin takes.</summary>
    public bool HasRubbish => Array.Exists(_lstIDMedicine_Tray, IsRubbish);

    /// <summary>Throws away what can be had again. Results and records stay on the tray.</summary>
    private void ThrowAway(DevicesTrashCan bin)
    {
        if (!HasRubbish)
        {
            Despair();
            return;
        }
        // Set only after the check above, so a visit without rubbish doesn't count.
        GameSetting._CusTrash = true;
        AudioManager.PlaySoundClickBin();
        Run(IeCleanTray(bin));
    }

    private IEnumerator<Wait> IeCleanTray(DevicesTrashCan bin)
    {
        isNurseBusy = true;
        SetAnim(GameSetting.IDHospital is 2 or 4 ? "trash1" : "trash2", loop: false, speed: 2);
        bin.StartAni();
        yield return LevelTime.Seconds(0.3f);
        EmptyTray(IsRubbish);
        // Comes before the last wait, so that she needn't stay until the bin stops, 0.3 + 0.2 =
        // 0.5 level seconds after the start.
        Finish(0.05f);
        yield return LevelTime.Seconds(NurseEffects.HopTime);
        bin.OffAni();
    }

    /// <summary>
    /// 0 is an empty slot and must stay out, or an empty tray would count as rubbish; 19 goes, 20
    /// stays.
    /// </summary>
    private static bool IsRubbish(int item) => item is >= 1 and <= 19;
}
