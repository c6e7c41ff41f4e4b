namespace Lumaren.Game;

// The stay: its clock runs only while a doctor is there and the patient has all that was asked for.
public sealed partial class DevicesBed
{
    /// <summary>Whoever wants many things asks for the first by then, and the ring would only flash before.</summary>
    private const float UntilRing = 0.1f;

    private void Treat(CusObject cus)
    {
        timeWait_Bed = cus.TimeHospitalBed_Cus;
        if (!_isTreated)
        {
            _isTreated = true;
            BeginTreatment(cus);
        }
        if (cus.timeBed >= timeWait_Bed)
        {
            EndStay(cus);
            return;
        }
        cus.timeBed += Clock.Delta * (GameSetting.isUsingDoctorSkill ? BoostRewards.RowOf(BOOST_TYPE.DoctorSkill).Effect : 1);
        if (cus.timeBed > UntilRing)
        {
            _heartTime.Show(cus.timeBed / timeWait_Bed);
        }
        cus.isDoctor = true;
        OpenOrder(cus, 1, cus._Bed_Order1, cus.isOrderDone_1);
        OpenOrder(cus, 2, cus._Bed_Order2, cus.isOrderDone_2);
        OpenOrder(cus, 3, cus._Bed_Order3, cus.isOrderDone_3);
    }

    private void BeginTreatment(CusObject cus)
    {
        cus.BeTreated();
        // An emergency has not closed an eye until now.
        cus.isSleep = true;
        Show(BedState.Treated);
        Play(audioStart);
    }

    /// <summary>The patient asks for something at a moment of the stay; 0 is none.</summary>
    private void OpenOrder(CusObject cus, int order, float moment, bool isDone)
    {
        if (moment == 0 || isDone || cus.timeBed < moment)
        {
            return;
        }
        AudioManager.StopSoundGreenEnergy();
        // The ring stands for work that goes on; now the bed waits for the player.
        _heartTime.Hide();
        cus.isCheckOrder = true;
        cus.isDoctor = true;
        cus.startOrderTime = Clock.RealTime;
        if (isCheckOxi)
        {
            // First the used bottle has to go; then the same moment opens its order.
            LoadTubeOxi(true);
        }
        else
        {
            cus._CusOrder.OrderService(order);
            Log.Info($"Bed {Id_Devices} asks for {string.Join(" and ", cus.Lst_IdOrder)}.");
        }
    }

    private void EndStay(CusObject cus)
    {
        Play(audioEnd);
        _cus2 = null;
        _doctor!.ExitTimeLest();
        cus.Run(cus.CusFinishOrder());
        Reset_Bed();
        if (isCheckOxi)
        {
            LoadTubeOxi(true);
            DevicesController.Instance.Get<DevicesOxi>(StationNumber.Oxygen)?.IsBottleMissed = true;
        }
    }

    /// <summary>A doctor begins to treat whoever lies here.</summary>
    public void CheckAddScoreEventWeekLy() => Deeds.TreatmentBegun(_cus?.id_Sick ?? 0);
}
