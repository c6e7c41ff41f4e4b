/*
 * Plays level 219 of hospital 4 and follows three stations: the mill that turns herbs into flasks,
 * the oxygen bottle that travels between its station and a bed, and the rack whose water gives
 * patients more time. Fernwood builds the ward with quiet settings and applies a test's own change
 * last. Most tests set the two slots of the tray, send the nurse with Visit, and compare the tray
 * with the station's _Min, its stock, and _isReady, which is true while it works.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Staff;

namespace Lumaren.Game.Tests.Stations;

/// <summary>What only the forest has: extract of herbs, one bottle of oxygen for everybody, and water for whoever waits.</summary>
public sealed class BathHouseTests
{
    private const int Herbs = 6;
    private const int Flask = 17;
    private const int Full = 22;
    private const int Empty = 220;
    private const int OxygenStation = 27;
    private const int MillStation = 28;
    private const int RackStation = 26;

    private static DevicesSepara Mill => DevicesController.Instance.Get<DevicesSepara>(MillStation)!;

    private static DevicesOxi Oxygen => DevicesController.Instance.Get<DevicesOxi>(OxygenStation)!;

    private static DevicesWaterVending Rack => DevicesController.Instance.Get<DevicesWaterVending>(RackStation)!;

    private static DevicesBed Bed => DevicesController.Instance._Devices_Bed[1]!;

    private static int[] Tray => Rounds.Nurse._lstIDMedicine_Tray;

    [Fact]
    public void One_bunch_of_herbs_makes_three_flasks_and_the_next_goes_in_when_they_are_gone()
    {
        using var ward = Fernwood();
        Assert.False(ward.Visit(MillStation));
        Rounds.Carry(Herbs, Herbs);
        Assert.True(ward.Visit(MillStation));
        // Only one bunch goes into the mill. The other stays on the tray for the refill further
        // down.
        Assert.Equal([0, Herbs], Tray);
        ward.Run(Mill._wordTime);
        Assert.Equal(3, Mill._Min);

        Assert.True(ward.Visit(MillStation));
        Assert.Equal([Flask, Herbs], Tray);
        // Both slots are taken, so no second flask fits, and the herbs are refused as long as
        // flasks are left: the stock stays at 2.
        Assert.False(ward.Visit(MillStation));
        Assert.Equal(2, Mill._Min);
        // Emptying the first slot before each visit makes room for one flask, so the stock goes
        // from 2 to 1 to 0.
        for (var left = 1; left >= 0; left--)
        {
            Rounds.Carry(0, Herbs);
            ward.Visit(MillStation);
            Assert.Equal(left, Mill._Min);
        }
        Rounds.Carry(Flask, Herbs);
        // With the stock at 0 the same kind of visit hands in the herbs instead, and the mill
        // works again.
        Assert.True(ward.Visit(MillStation));
        Assert.True(Mill._isReady);
    }

    [Fact]
    public void The_bottle_of_oxygen_has_to_come_back_from_one_patient_before_the_next_can_have_it()
    {
        using var ward = Fernwood(static () =>
        {
            (GameSetting.TimeFirstCus, GameSetting.ListCusWays) = (0.1f, [1]);
            GameData.SetDataDoctor(1, 1);
        });
        ward.RunUntil(() => ward.Patients._ListCus is [{ isInBar: true }, ..]);
        var cus = ward[0];
        (cus.id_Sick, cus.Type_Cus, cus.Cus_NumOrder, cus.TimeHospitalBed_Cus) = (1, 0, 1, 3);
        cus.LoadOrder();
        // Set after LoadOrder, so that the full bottle is the one thing this patient asks for.
        cus.LstOrder1 = [Full];
        ward.Tap(cus);
        ward.Run(0.5);
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);

        Assert.True(ward.Visit(OxygenStation));
        Assert.Equal((Full, 0), (Tray[0], Oxygen._Min));
        Assert.True(ward.Visit(Bed.Id_Devices));
        Assert.Equal(0, Tray[0]);
        ward.RunUntil(() => cus.isOutBed);
        Assert.True(Bed.isCheckOxiFinish);
        // The only bottle is still at the bed, so the station has none to give and the nurse none
        // to return.
        Assert.False(ward.Visit(OxygenStation));

        // Cleaning the bed frees it only together with the bottle.
        ward.Visit(Bed.Id_Devices);
        Assert.Equal((true, false, Empty), (Bed.isReady_Bed, Bed.isCheckOxiFinish, Tray[0]));
        Assert.True(ward.Visit(OxygenStation));
        // An empty bottle is not stock yet. _Min stays 0 while the station refills it, and becomes
        // 1 after _wordTime.
        Assert.Equal((0, 0, true), (Tray[0], Oxygen._Min, Oxygen._isReady));
        ward.Run(Oxygen._wordTime);
        Assert.Equal(1, Oxygen._Min);
    }

    [Fact]
    public void A_bottle_that_nobody_needs_after_all_is_brought_back_full()
    {
        using var ward = Fernwood();
        ward.Visit(OxygenStation);
        Assert.True(ward.Visit(OxygenStation));
        // A full bottle, unlike an empty one, counts as stock at once and starts no refill.
        Assert.Equal((0, 1, false), (Tray[0], Oxygen._Min, Oxygen._isReady));
    }

    [Fact]
    public void A_full_tray_leaves_the_empty_bottle_at_the_bed()
    {
        using var ward = Fernwood();
        // Puts a used bottle at the bed without playing a whole stay.
        Bed.isCheckOxi = true;
        Bed.LoadTubeOxi(true);
        Rounds.Carry(1, 3);
        Assert.False(ward.Visit(Bed.Id_Devices));
        Assert.True(Bed.isCheckOxiFinish);
        // One free slot is enough for the bottle, and the medicine in the other is left alone.
        Rounds.Carry(1, 0);
        Assert.True(ward.Visit(Bed.Id_Devices));
        Assert.Equal([1, Empty], Tray);
    }

    [Fact]
    public void A_tap_on_a_sign_is_one_on_its_station()
    {
        using var ward = Fernwood(static () => GameSetting.Weather = [1, 99]);
        ward.Run(2);
        Bed.LoadTubeOxi(true);
        Oxygen.IsBottleMissed = true;
        Devices[] stations = [Bed, Oxygen, DevicesController.Instance._Devices_All[14]!];
        // The taps go to the signs, yet the nurse's list must hold the ids of their stations, in
        // the order of the taps.
        Array.ForEach(stations, station => ward.Tap(station.Object.Find("Notice")!));
        Assert.Equal(stations.Select(static station => station.Id_Devices), NurseController.Instance._l_End);
    }

    [Fact]
    public void Whoever_waits_drinks_and_has_more_patience_until_the_rack_is_empty()
    {
        using var ward = Fernwood(static () =>
        {
            (GameSetting.TimeFirstCus, GameSetting.ListCusWays, GameSetting.TimeWait) = (0.1f, [1], 500);
            (GameSetting.StateWaterAuto, GameSetting.TimeMachineWaterAuto, GameSetting.TimeWaterAutor) = (1, 10, [1, 2]);
        });
        ward.RunUntil(() => Rack._Min == Rack._Max - 1);
        var cus = ward[0];
        var left = cus.timeCus;
        ward.RunUntil(() => Rack._Min == Rack._Max - 2);
        // Two seconds of waiting cost 2 and the drink gives back the 10 of TimeMachineWaterAuto:
        // 480 would become 488.
        Assert.Equal(left - 2 + 10, cus.timeCus, 0.1f);

        ward.RunUntil(static () => !Rack._isReady);
        left = cus.timeCus;
        ward.Run(5);
        // Once the rack is dry, patience only runs down and the stock stays at 0 instead of going
        // below.
        Assert.Equal((true, 0), (cus.timeCus < left, Rack._Min));
        Assert.Equal((true, Pictures.Get("orders/thirst-dry")), (cus._CusOrder._ShowOrderWater.Active, cus._CusOrder._ShowOrderWater.Image.Picture));

        ward.Send(RackStation);
        ward.RunUntil(static () => !Rack._isFinish);
        ward.Run(Rack._wordTime - 0.2);
        // Filling the rack keeps the nurse for the whole of _wordTime, so shortly before its end
        // she is still busy.
        Assert.True(Rounds.Nurse.isNurseBusy);
        ward.Run(0.5);
        // The patient may drink again as soon as the rack is full, so one cup less is accepted
        // too.
        Assert.True(Rack._Min >= Rack._Max - 1);
    }

    [Fact]
    public void In_a_level_without_thirst_the_rack_only_stands_there()
    {
        using var ward = Fernwood(static () => GameSetting.StateWaterAuto = 0);
        ward.Send(RackStation);
        Assert.Empty(NurseController.Instance._l_End);
    }

    /// <summary>
    /// Patience and the time to the first patient are 900, so nobody turns up or gives up during a
    /// short test. Since the change runs after these values, a test that needs a patient can set
    /// TimeFirstCus to 0.1.
    /// </summary>
    private static Ward Fernwood(Action? change = null) => new(level: 219, hospital: 4, change: () =>
    {
        (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeFirstCus) = (LevelMode.Patients, 20, 900, 900);
        (GameSetting.Condition1, GameSetting.Condition2, GameSetting.Weather, GameSetting.TimeWait) = (0, 0, [0, 0], 900);
        change?.Invoke();
    });
}
