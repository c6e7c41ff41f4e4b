/*
 * Gives a waiting patient more patience from the water rack: GetThirsty counts down _untilThirsty,
 * which LoadInfoOrder sets, and once it runs out adds TimeMachineWaterAuto to timeCus.
 */
namespace Lumaren.Game;

// Where a rack with water stands, whoever waits takes a bottle now and then and has more patience again.
public sealed partial class CusObject
{
    private static readonly Vector2 s_hands = new(0, 0.7f);

    private float _untilThirsty;

    private void GetThirsty()
    {
        if (GameSetting.StateWaterAuto != 1 || Stations.Get<DevicesWaterVending>(StationNumber.WaterRack) is not { isUnlock: true } rack)
        {
            return;
        }
        _untilThirsty -= Clock.Delta;
        if (_untilThirsty > 0)
        {
            return;
        }
        _CusOrder._ShowOrderWater.Active = true;
        _CusOrder._ShowOrderWater.Image.Picture = Pictures.Get(rack._isReady ? "orders/thirst" : "orders/thirst-dry");
        // While the rack is not ready the timer stays at or below zero, so each further call shows
        // the dry picture and tries again.
        if (rack._isReady)
        {
            _untilThirsty = GameSetting.TimeWaterAutor[1];
            timeCus += GameSetting.TimeMachineWaterAuto;
            rack.ServerCus(Object.Position + s_hands);
            CallLater(nameof(GetThirsty), 1, () => _CusOrder._ShowOrderWater.Active = false);
        }
    }
}
