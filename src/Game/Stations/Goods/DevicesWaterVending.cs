namespace Lumaren.Game;

/// <summary>
/// A rack of bottles from which whoever waits takes one now and then, and has more patience again. Once it is empty, nobody drinks
/// until the nurse has filled it. In levels without thirst it only stands there.
/// </summary>
public sealed class DevicesWaterVending : Devices
{
    private const float HopHeight = 0.6f;
    private const float HopTime = 0.35f;

    /// <summary>Patients may take a bottle.</summary>
    protected override bool Works => !_isFinish && IsInUse;

    private static bool IsInUse => GameSetting.StateWaterAuto == 1;

    /// <summary>A patient takes a bottle.</summary>
    /// <param name="to">Where the patient's hands are, in the world.</param>
    public void ServerCus(Vector2 to)
    {
        _Min--;
        _isReady = _Min > 0;
        ShowBottles();
        var bottle = World.Place(new SceneObject("bottle") { new Sprite(Pictures.Get("stations4/water-bottle")) { Layer = Layer.Gameplay } }, Object.Parent);
        bottle.Position = Look.Middle;
        bottle.JumpToWorld(to, HopHeight, HopTime).Then(bottle.Destroy);
    }

    /// <summary>The nurse begins to fill it. What is left can still be taken.</summary>
    public void NurseDevicesWaterVending()
    {
        Play(audioWorking);
        _isFinish = false;
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Max = (int)GameData.GetSlot(GameSetting.DeviceID[_ID_TableDevices], GameSetting.DeviceSlot[_ID_TableDevices]);
        IsTappable &= IsInUse;
        Fill();
    }

    protected override void FinishWork()
    {
        EndWork();
        Fill();
        Look.Stock?.Hop();
        Look.Sparkle();
    }

    private void Fill()
    {
        (_isReady, _isFinish) = (!IsLocked, true);
        _Min = _Max;
        ShowBottles();
    }

    /// <summary>The last drops tell from afar that nothing is left.</summary>
    private void ShowBottles()
    {
        Look.Stock?.Show(_Min, _Max);
        if (Look.Part("drops") is { } drops)
        {
            drops.Active = _Min == 0;
        }
    }
}
