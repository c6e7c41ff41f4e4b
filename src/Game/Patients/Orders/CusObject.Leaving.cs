namespace Lumaren.Game;

// The end of the stay.
public sealed partial class CusObject
{
    /// <summary>The stay is over: the patient gets up, pays and goes home.</summary>
    public IEnumerator<Wait> CusFinishOrder()
    {
        Ward.autoInitcus = Array.TrueForAll(Stations._Devices_Bed, static bed => bed is not { _cus2: not null });
        isOutBed = true;
        GetUp(Bed._PosOutBed);
        PayForStay();
        Deeds.PatientHealed();
        SaveNewPatient();
        yield return Wait.Seconds(2.5f);
        if (isSoS)
        {
            DevicesSOS.Instance!.FinishSoS(id_Bed, cusWin: true);
        }
        GoHome();
    }

    /// <summary>Remembers a face that the player has never healed before.</summary>
    public void SaveNewPatient()
    {
        if (!PatientData.GetListUnlockedPatient().Contains(idPatient) && !Ward.lstSavedPatient.Contains(idPatient))
        {
            Ward.SaveNewPatientToList(idPatient);
        }
    }

    private void GetUp(Spot place)
    {
        Object.Position = place.Position;
        IsTappable = false;
        _animation.Order = place.Order;
        SetAnim(0, "Happy", loop: false, 1);
        if (isCheckNewPatient)
        {
            EnableEffectNewPatient();
        }
    }

    private void GoHome()
    {
        Analytics.TrackPatients("CusServeDone");
        AppAnalytics.TrackPatient("CusServeDone", Index);
        Ward.RemoveList(Object);
    }
}
