namespace Lumaren.Game;

// Things that the nurse brings to the bed.
public sealed partial class CusObject
{
    /// <summary>Coins collected during the treatment, paid at its end.</summary>
    public int _CountCoinCus;

    private DevicesBed Bed => Stations._Devices_Bed[id_Bed]!;

    /// <summary>All that was asked for has been brought, perhaps within a second.</summary>
    internal void CountServedOrder()
    {
        Ward.CountServedOrder();
        if (!GameSetting.isUsingRobotService && Clock.RealTime - startOrderTime <= 1)
        {
            Deeds.OrderServedAtOnce();
        }
    }

    /// <summary>The nurse has handed over one thing: its entry in <see cref="Lst_IdOrder"/> is 0.</summary>
    public void MedicineFinish()
    {
        if (Lst_IdOrder.Contains(0))
        {
            _CountCoinCus += CusManager.Instance._CoinServer;
        }
        if (Lst_IdOrder.TrueForAll(static order => order == 0))
        {
            CountServedOrder();
            // The sign goes only if nothing is asked for any more.
            MarkPassedOrders();
            Run(IeOffCusOrder());
        }
        BeTreated();
        Bed.LoadBlanketBed();
    }

    /// <summary>Something has been brought and disappears from the sign.</summary>
    public void LoadNurseServe()
    {
        _CusOrder.ShowItems();
        BeTreated();
    }

    /// <summary>The same at a checkup.</summary>
    public void LoadNurseDoctorCheckup() => _CusOrder.ShowCheckupItems();

    /// <summary>Lies in bed and gets better.</summary>
    internal void BeTreated()
    {
        if (isSoS)
        {
            LieIn("Action_Yoga");
        }
        else
        {
            Pose(PatientPoses.Here.Treated);
        }
    }

    /// <summary>Lies or sits like this from now on; where a hospital has no such pose, as before.</summary>
    internal void Pose(string? name)
    {
        if (name is not null)
        {
            SetAnim(0, name, loop: true, 1);
        }
    }

    private IEnumerator<Wait> IeOffCusOrder()
    {
        if (!GameSetting.isUsingDoctorSkill)
        {
            _CusOrder.CloseOrder();
            yield return Wait.Seconds(0.3f);
        }
        _CusOrder.HideUnlessAsking();
    }

    /// <summary>The checkup order has been served and disappears.</summary>
    public IEnumerator<Wait> IeOffCusOrderCheckUP()
    {
        _CusOrder.CloseCheckup();
        yield return Wait.Seconds(0.3f);
        // The station may have found out already what it is.
        if (isCheckup)
        {
            _CusOrder.Object.Active = false;
        }
    }
}
