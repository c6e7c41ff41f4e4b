namespace Lumaren.Game;

// Where a tap sends the patient.
public sealed partial class CusObject
{
    /// <summary>A tap would bring the patient on now, to a bed or to a checkup.</summary>
    internal bool CanGoOn => !isNotSick ? Stations.FreeBed is not null
        : GameSetting.IDHospital == 6 ? FreeRobot is not null
        : FreeCounter is not null;

    /// <summary>The player taps the patient.</summary>
    public void OnMouseDown()
    {
        if (GameSetting.IsRunning && isStartCusTimeWait)
        {
            SetOnMouseDown();
        }
    }

    /// <summary>Sends the patient to a bed, to the checkup counter or to a robot: what a tap does. An emergency lies in bed already.</summary>
    public void SetOnMouseDown()
    {
        if (isSleep || isSoS)
        {
            return;
        }
        AppAnalytics.TrackPatient("CusServe", Index);
        if (!isNotSick)
        {
            SetCusOnBed(isCusTut: false);
        }
        else if (!isCheckup)
        {
            if (GameSetting.IDHospital == 6 ? SetCusRobotCheckup() : SetCusCounterCheckup())
            {
                CountSmile();
            }
            else
            {
                _CusOrder.RefuseCheckup();
            }
        }
    }

    /// <summary>Lies down in the first free bed.</summary>
    /// <param name="isCusTut">A tutorial has put the patient there: a doctor comes at once, and no coins are paid.</param>
    public void SetCusOnBed(bool isCusTut)
    {
        AudioManager.PlaySoundTeleportToBed();
        if (Stations.FreeBed is not { } bed)
        {
            GameController.Instance?.CheckShowNotBed();
            return;
        }
        StopWalking();
        isSleep = true;
        isInBar = false;
        LeavePlace();
        id_Bed = bed.Id_Bed;
        Land(bed._PosOnBed);
        SetAnim(0, PatientPoses.Here.LiesDown, loop: true, 1);
        SetLayer(id_Bed);
        bed.StartDevicesBed(this);
        Deeds.PatientPutToBed(isCalm: _fillAmount >= 0.5f);
        if (isCusTut)
        {
            _CusOrder.ClickOderDoctorTutorials();
            return;
        }
        CountSmile();
        PayForBed();
    }

    /// <summary>Takes the draw order of a bed.</summary>
    public void SetLayer(int id_Bed) => _animation.Order = Stations._Devices_Bed[id_Bed]!._PosOnBed.Order;

    /// <summary>Makes room in the waiting area, or at the station where the patient was examined.</summary>
    private void LeavePlace()
    {
        if (!isCusCheckup)
        {
            Ward.MinCusInit--;
            Ward.SetNextPoint(id_Point);
        }
        else if (_IDrobotCheckup > 0)
        {
            Stations.Get<DevicesMedicalRobot>(_IDrobotCheckup)?.ResetDevices();
        }
        else
        {
            Stations.Get<DevicesCounterCheckup>(StationNumber.CheckupCounter)?.ResetDevices();
        }
    }

    /// <summary>A patient who is still in a good mood brings a smile.</summary>
    internal void CountSmile()
    {
        if (CountsSmiles && _CusOrder.objSmile.Active)
        {
            LevelPay.AddSmile();
        }
    }
}
