/*
 * Checks that taps land where a player aims, in all four hospitals, and that the ward fits windows
 * of many shapes. The tests fill a ward with patients in beds, at the counter and in the waiting
 * places, then ask Under which object a pointer at a given place would hit. Under moves the real
 * pointer and steps the world, so each question also advances the game a little. The patients'
 * long patience keeps them in place meanwhile.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class ReachTests
{
    [Theory]
    [InlineData(1, 38)]
    [InlineData(2, 98)]
    [InlineData(3, 158)]
    [InlineData(4, 218)]
    public void In_a_full_ward_a_tap_at_the_middle_of_a_thing_reaches_it(int hospital, int level)
    {
        using var ward = new Ward(level, hospital: hospital, change: static () =>
        {
            GameSetting.ListCusSos = [0];
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeWait) = (LevelMode.Patients, 40, 1, 1000);
            // The array is a copy, but the items in it are the shared ones, so raising them
            // changes the upgrades the ward uses.
            Array.ForEach([.. GameConfigManager.Instance.upgradeData.Device], RaiseToTheTop);
        });
        UIController.Instance.InitUIGameplay();
        // The beds must be full first; the patients who come afterwards stay in the waiting places
        // until there are four of them.
        FillBeds(ward);
        ward.RunUntil(() => ward.Patients._ListCus.FindAll(static cus => cus.isInBar).Count == 4);
        var stations = DevicesController.Instance;
        ward.Tap(stations._Devices_All[1]!);
        ward.Tap(stations._Devices_All[12]!);

        // Empty slots and stations whose tap shape is switched off are left out.
        foreach (var station in stations._Devices_All.OfType<Devices>().Where(static station => station.Object.Get<TapShape>()!.IsOn))
        {
            Assert.Same(station.Object, Under(station.Look.Middle));
        }
        foreach (var cus in ward.Patients._ListCus)
        {
            // For a patient in bed the order sign is what must be hit, at the middle of its area.
            // For the others it is the body, 0.8 above the point where they stand.
            var target = cus.isSleep ? cus._CusOrder.Object.Find("Order")! : cus.Object;
            Assert.Same(target, Under(target is Box sign ? Vector2.Transform(sign.Area.Centre, sign.Matrix) : target.Position + new Vector2(0, 0.8f)));
        }
    }

    [Theory]
    [InlineData(1, 38)]
    [InlineData(2, 98)]
    [InlineData(3, 158)]
    [InlineData(4, 218)]
    public void A_tap_on_what_stands_out_from_a_thing_reaches_it(int hospital, int level)
    {
        using var ward = new Ward(level, hospital: hospital, change: static () =>
        {
            GameSetting.ListCusSos = [0];
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeWait) = (LevelMode.Patients, 40, 1, 1000);
            // The pharmacy has customers, too.
            (GameSetting.ListCusWays, GameSetting.ListTimeInitWay, GameSetting.TimeStartSOS, GameSetting.Sos_time_init) = ([1], [1], 1, [2]);
        });
        // Only the beds numbered below 3 are filled, one patient at most per tenth of a second, so
        // that some patients are left waiting.
        while (DevicesController.Instance.FreeBed is { Id_Bed: < 3 })
        {
            ward.Run(0.1);
            ward.Patients._ListCus.Find(static cus => cus is { isInBar: true, isStartCusTimeWait: true })?.SetCusOnBed(isCusTut: false);
        }
        ward.RunUntil(() => ward.Patients._ListCus.FindAll(static cus => cus.isInBar).Count == 4);
        var guest = ward.Patients._ListCus.Find(static cus => cus.isInBar)!;
        // Made healthy before the tap, the guest goes to the checkup counter instead of a bed.
        // There the head covers the counter, and a tap on it must count for the counter.
        guest.isNotSick = true;
        guest.SetOnMouseDown();
        ward.Run(2);

        var stations = DevicesController.Instance;
        Assert.Same(stations._Devices_All[StationNumber.CheckupCounter]!.Object, Under(HeadOf(guest.Object)));
        // Not each hospital has a pharmacy; without one this check is passed over.
        if (DevicesMedicineStore.Instance is { } pharmacy)
        {
            ward.RunUntil(() => pharmacy._isCusOrder);
            Assert.Same(pharmacy.Object, Under(HeadOf(pharmacy._ListCus[0].Object)));
        }
        Assert.Same(stations._Devices_All[StationNumber.Bin]!.Object, Under(stations._Devices_All[StationNumber.Bin]!.Look.Part("lid")!.Position));
        foreach (var cus in ward.Patients._ListCus.FindAll(static cus => cus.isSleep))
        {
            var bed = stations._Devices_Bed[cus.id_Bed]!;
            Assert.Same(bed.Object, Under(HeadOf(cus.Object)));
            // The sign is brought up first, so that the screen is tested while it is showing.
            cus._CusOrder.SetShowObj();
            Assert.Same(bed.Object, Under(bed.Look.Part("screen")!.Position));
        }
        foreach (var cus in ward.Patients._ListCus.FindAll(static cus => cus.isInBar && !cus.isCheckup))
        {
            Assert.Equal("Waiting", Under(cus._CusOrder.Badge.Position)?.Name);
        }

        // The head's place is in pixels of the drawing. It is turned into units and raised by 0.2
        // before the person's matrix is applied, so that scale and direction affect the offset
        // too.
        static Vector2 HeadOf(SceneObject person) => Vector2.Transform(
            person.Get<Figure>()!.PlaceOf("head").Translation * Picture.UnitsPerPixel + new Vector2(0, 0.2f), person.Matrix);
    }

    /// <summary>The thing that would hear a tap at this place.</summary>
    private static SceneObject? Under(Vector2 place)
    {
        World.Current.Input.Post(new PointerEvent(PointerAction.Move, World.Current.Camera.ToWindow(place)));
        // The pointer event takes effect only in a step of the world. SingleOrDefault then gives
        // null if nothing is hit and throws if two targets claim the pointer at once.
        World.Current.Step(1 / 60.0);
        return World.Current.Roots.SelectMany(static root => root.FindAll<TapTarget>()).SingleOrDefault(static target => target.IsUnderPointer)?.Object;
    }

    [Theory]
    [InlineData(1920, 800)]
    [InlineData(1280, 720)]
    [InlineData(1280, 770)]
    [InlineData(1024, 768)]
    [InlineData(960, 1080)]
    [InlineData(540, 960)]
    public void Whatever_the_shape_of_the_window_all_who_wait_and_all_stations_are_in_it(int width, int height)
    {
        using var ward = Ward.Full();
        World.Current.Resize(width, height);
        ward.Run(0.1);

        var things = ward.Patients._ListCus.Select(static cus => cus.Object.Position)
            .Concat(DevicesController.Instance._Devices_All.OfType<Devices>().Select(static station => station.Look.Middle));

        Assert.All(things, thing =>
        {
            var pixel = World.Current.Camera.ToWindow(thing);
            // A margin of 2 percent is kept at the left and right: in a window 1280 wide, x must
            // lie between 25.6 and 1254.4. Above and below, the edge itself is the limit.
            Assert.InRange(pixel.X, 0.02f * width, 0.98f * width);
            Assert.InRange(pixel.Y, 0, height);
        });
    }

    /// <summary>Six patients lie in bed, and each asks for three things.</summary>
    private static void FillBeds(Ward ward)
    {
        // Only sick patients are tapped, since healthy ones would not take a bed. The loop has no
        // time limit and ends when no bed is free, so the level must supply enough sick patients.
        while (DevicesController.Instance.FreeBed is not null)
        {
            ward.Run(0.1);
            ward.Patients._ListCus.Find(static cus => cus is { isInBar: true, isStartCusTimeWait: true, isNotSick: false })?.SetOnMouseDown();
        }
        // Those tapped last need time to reach their beds; without it they would not be asleep yet
        // and would get no orders.
        ward.Run(3);
        foreach (var cus in ward.Patients._ListCus.FindAll(static cus => cus.isSleep))
        {
            cus.Lst_IdOrder = [1, 5, 6];
            cus._CusOrder.OrderService(0);
        }
    }

    private static void RaiseToTheTop(UpgradeItemData item)
    {
        // Ends only because each Raise brings the item nearer to its highest rank; an item already
        // there is left alone.
        while (UpgradeValues.RankOf(item) < item.MaxRank)
        {
            UpgradeValues.Raise(item);
        }
    }
}
