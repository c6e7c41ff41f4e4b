namespace Lumaren.Game;

// Emergencies, which upset every plan: an ambulance brings them between the waves.
public sealed partial class CusController
{
    private float _timeCusSOS;

    /// <summary>After how many seconds the next one comes.</summary>
    private float _timeInitSos;

    /// <summary>One has come in this level.</summary>
    private bool isInitSos;

    private static bool HasEmergencies => GameSetting.ListCusSos is [> 0, ..] && DevicesController.CheckBedSOS();

    private void InitCusSos()
    {
        if (watchAdsNMC || (GameSetting.Mode == LevelMode.Patients && MaxCusInit >= GameSetting.Cus))
        {
            return;
        }
        _timeCusSOS += Clock.Delta;
        if (DevicesSOS.IsFirstTime)
        {
            _timeInitSos = 1;
        }
        else if (_arrived < ListCusWays[0])
        {
            return;
        }
        if (_timeCusSOS >= _timeInitSos && TakeKnownLook() is { } look)
        {
            _timeCusSOS = 0;
            _timeInitSos = DevicesSOS._MaxSoS == 2 && !isInitSos
                ? GameConfigManager.Instance.tableGameConfig.DelaySOS2 : GameSetting.Sos_time_init[0];
            isInitSos = true;
            Welcome(look, isSos: true).SetBedSOS();
        }
    }

    private void ForgetEmergencies()
    {
        (_timeCusSOS, _timeInitSos, isInitSos) = (0, GameSetting.TimeStartSOS, false);
    }
}
