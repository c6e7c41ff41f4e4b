namespace Lumaren.Game;

// The wish for a doctor.
public sealed partial class CusOrder
{
    private DoctorTeam Doctors => DoctorController.Instance.Team(_cus.id_Sick);

    /// <summary>Asks the player for a doctor.</summary>
    public void ShowOrderDoctor()
    {
        SetImgOderDoctor();
        Object.Active = true;
        SetShowObj(isObjDoctor: true);
        isOderDoctor = true;
    }

    /// <summary>An emergency asks for a doctor, and will not wait for ever.</summary>
    public void ShowEmergency()
    {
        AudioManager.PlaySoundAppearGreenCircle();
        _waiting.At = s_emergencyPatience;
        ShowOrderDoctor();
        SetShowObj(isObjStick: true, isObjDoctor: true);
    }

    /// <summary>Shows whether a doctor for this sickness is free.</summary>
    public void SetImgOderDoctor()
    {
        _doctor.IsGrey = !Doctors.HasFreeDoctor;
        _doctor.Say(
            Doctors.HasFreeDoctor ? Pictures.Get("orders/doctor") : Pictures.Get("orders/doctors-out"),
            OrderPictures.OfSickness(_cus.id_Sick));
    }

    /// <summary>The player calls a doctor.</summary>
    public void ClickOderDoctor()
    {
        if (!isOderDoctor || isClickOderDoctor)
        {
            return;
        }
        AudioManager.Sound_OrderPT();
        if (Doctors.HasFreeDoctor)
        {
            Call();
            if (_cus.isSoS)
            {
                BeginEmergency();
            }
            else
            {
                _cus.isCallingDoctor = true;
                Run(CloseRequest());
            }
        }
        else
        {
            _doctor.Refuse();
        }
        // A wish that is being granted leaves as it was: turning grey, it would look refused.
        foreach (var cus in CusController.Instance._ListCus.Where(static cus => !cus._CusOrder.isClickOderDoctor))
        {
            cus._CusOrder.SetImgOderDoctor();
        }
    }

    /// <summary>The doctor is there at once, because a tutorial says so.</summary>
    public void ClickOderDoctorTutorials()
    {
        if (Doctors.HasFreeDoctor)
        {
            Object.Active = false;
            Call().SetOnBed();
        }
    }

    private DoctorMovement Call()
    {
        isClickOderDoctor = true;
        DevicesController.Instance._Devices_Bed[_cus.id_Bed]?.DelayClick();
        return DoctorController.Instance.InsDoctor(_cus.id_Sick, _cus.id_Bed);
    }

    private void BeginEmergency()
    {
        _cus.PayForBed();
        if (_cus._fillAmount >= 0.5f)
        {
            Deeds.EmergencyTreated();
        }
        _cus.isDoctor = true;
        _cus.CountSmile();
    }

    /// <summary>The wish disappears, since it is being granted.</summary>
    private IEnumerator<Wait> CloseRequest()
    {
        _doctor.Leave();
        yield return Wait.Seconds(1);
        HideUnlessAsking();
    }
}
