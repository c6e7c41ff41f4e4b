namespace Lumaren.Game;

/// <summary>A machine that a patient visits from the bed, and that needs an item from the nurse before it works.</summary>
public sealed class DevicesAnOrder : Devices
{
    /// <summary>What is paid for the item comes on top of what the machine earns.</summary>
    private const int ItemRevenue = 2;

    /// <summary>Where the patient comes in.</summary>
    public required Spot _PointCusStart;

    /// <summary>Where the patient sits meanwhile.</summary>
    public required Spot _PointCus;

    /// <summary>It waits for the nurse's item.</summary>
    public bool _isNurseTake;

    /// <summary>Seconds until a patient has settled.</summary>
    public float timeDelayMove = 1;

    protected override float SuperWorkTime => timeDelayMove + 0.2f;

    /// <summary>The patient has settled: asks for the item.</summary>
    public void StartDevicesOrder()
    {
        AudioManager.Sound_INHIHos6_2();
        _time = 0;
        _isReady = false;
        _isNurseTake = true;
    }

    /// <summary>The nurse has brought the item: works.</summary>
    public void FinishOrder()
    {
        AudioManager.Sound_INHIHos6_1();
        _isReady = true;
        _isNurseTake = false;
    }

    /// <summary>Ends the visit and sends the patient back to bed.</summary>
    public void Reset_Devices()
    {
        AudioManager.PlaySoundCDFIEnd();
        AudioManager.StopSound_INHIHos6_1();
        _cus!.DevicesNoCarYesOrderFinish(Id_Devices);
        Look.Sparkle();
        _time = 0;
        _isReady = _isNurseTake = false;
        _heartTime.Hide();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _isNurseTake = false;
        _Revenue += (int)GameData.GetRevenue(GameSetting.RevenueID[ItemRevenue], GameSetting.RevenueCoin[ItemRevenue]);
    }

    protected override void FinishWork() => Reset_Devices();
}
