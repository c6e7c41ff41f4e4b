namespace Lumaren.Game;

/// <summary>The counter where patients who do not know what they have are examined; all of them then need a bed.</summary>
public sealed class DevicesCounterCheckup : DevicesCheckup
{
    public override void StartDoctorCheckup()
    {
        base.StartDoctorCheckup();
        _cus!._CusOrder.DoctorCheckup();
        Lst_IdOrder = _cus.Lst_OrderCheck;
        if (Lst_IdOrder.Count > 0)
        {
            OpenOrder();
        }
    }

    protected override void FinishWork()
    {
        AudioManager.Sound_End_CounterCheckup();
        _cus!.FinishCheckup();
        base.FinishWork();
    }
}
