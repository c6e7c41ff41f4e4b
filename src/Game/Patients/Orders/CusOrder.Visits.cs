namespace Lumaren.Game;

// Orders for which the patient leaves the bed and goes to a machine.
public sealed partial class CusOrder
{
    private const float WalkSpeed = 5;

    /// <summary>The last steps to a machine.</summary>
    private Routine? _way;

    /// <summary>Sends the patient in bed to the machine of the present order.</summary>
    public void ClickOderDevices()
    {
        switch (DevicesController.Instance._Devices_All[Orders.VisitOf(_cus.Lst_IdOrder.FirstOrDefault())])
        {
            case DevicesCDFI machine:
                Visit(machine);
                break;
            case DevicesECG machine:
                Visit(machine);
                break;
            case DevicesAnOrder machine:
                Visit(machine);
                break;
        }
    }

    private void Visit(DevicesCDFI machine)
    {
        if (!IsFree(machine._isReady, machine._PointCus, 0))
        {
            return;
        }
        _cus.Land(machine._PointCus);
        SetShowObj();
        AudioManager.PlaySoundTeleportToBed();
        _cus.Pose(machine.Id_Devices switch
        {
            StationNumber.Ultrasound => PatientPoses.Here.AtUltrasound,
            StationNumber.XRay => "Action7",
            StationNumber.HeartScanner => "Action10",
            StationNumber.MassageChair => "Action2_gym2",
            _ => null,
        });
        LeaveBed(machine);
        machine.StartDevicesCDFI();
        machine.Playeff();
    }

    private void Visit(DevicesECG machine)
    {
        if (!IsFree(machine._isReady, machine._PointCus, machine.timeDeLay))
        {
            return;
        }
        _cus.Land(machine._PointCus);
        _cus.Pose("Action11");
        // From now on the patient waits for the curve.
        Bed.OrderItemECG(_cus.id_Sick);
        LeaveBed(machine);
        machine.StartDevicesECG();
        SetShowObj();
        AudioManager.PlaySoundTeleportToBed();
    }

    private void Visit(DevicesAnOrder machine)
    {
        var isExpected = machine._cus is { _CusOrder._way.HasEnded: false };
        if (!IsFree(machine._isReady || machine._isNurseTake || isExpected, machine._PointCus, 0))
        {
            return;
        }
        machine._cus = _cus;
        _cus.Land(machine._PointCusStart);
        SitDown();
        SetShowObj();
        _way = Run(WalkTo(machine));
    }

    /// <summary>The patient walks the last steps, and then the machine begins.</summary>
    private IEnumerator<Wait> WalkTo(DevicesAnOrder machine)
    {
        var place = machine._PointCus;
        while (!_cus.Object.Position.IsAt(place.Position))
        {
            yield return Wait.Frame;
            _cus.Object.Position = _cus.Object.Position.MovedTowards(place.Position, WalkSpeed * Clock.Delta);
        }
        AudioManager.PlaySoundTeleportToBed();
        SitDown();
        LeaveBed(machine);
        machine.StartDevicesOrder();
        yield return Wait.Seconds(machine.timeDelayMove);
        machine.Look.Sparkle();
    }

    private void SitDown() => _cus.Pose(GameSetting.IDHospital == 6 ? "Sit1" : null);

    /// <summary>A busy machine says so, unless it is this patient who lies there.</summary>
    private bool IsFree(bool isBusy, Spot place, float delay)
    {
        if (isBusy && !_cus.Object.Position.IsAt(place.Position))
        {
            Run(SuggestNotDevices(delay));
        }
        return !isBusy;
    }

    /// <summary>The doctor waits at the empty bed until the patient is back.</summary>
    private void LeaveBed(Devices machine)
    {
        Bed._doctor?.StopLoadWork();
        Bed.LoadBlanketDevices();
        machine._cus = _cus;
        Bed.DelayClick();
    }

    /// <summary>Shows for a while that the machine is busy.</summary>
    private IEnumerator<Wait> SuggestNotDevices(float time)
    {
        yield return Wait.Seconds(time);
        if (isCheckShowSuggest)
        {
            yield break;
        }
        ShowBusy(true);
        AudioManager.Sound_SuggestSound();
        _service.Refuse();
        yield return Wait.Seconds(GameConfigManager.Instance.tableGameConfig.Time_AutoTut_Show_bubble);
        ShowBusy(false);
    }

    private void ShowBusy(bool isBusy) => isCheckShowSuggest = _service.IsBusy = isBusy;
}
