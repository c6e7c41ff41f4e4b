/*
 * Holds the tables of where goods lie at a station, and builds the stock, the pharmacist and the
 * weather at the stove. In each table a row has one place more than the row before it, so row 0 is
 * for one thing and row 3 for four. AddStations reaches MakeStock and MakeStove while it sets up
 * the stations, and MakePharmacy runs after it, since it reads the finished list of stations.
 */
namespace Lumaren.Game;

// What lies at the stations for the nurse, who brings more, and what keeps the weather out.
internal sealed partial class HospitalLayout
{
    /// <summary>
    /// Heights grow upwards from the foot, so Up is the upper board and Down the lower one.
    /// </summary>
    private const float Up = 75;
    private const float Down = 24;
    private const float RackUp = 67;
    private const float RackDown = 19;
    private const float OnDesk = 57;

    /// <summary>Two boards, of which each holds two things.</summary>
    private static readonly Vector2[][] s_shelf =
    [
        [new(0, Up)],
        [new(0, Up), new(0, Down)],
        [new(-24, Up), new(24, Up), new(0, Down)],
        [new(-24, Up), new(24, Up), new(-24, Down), new(24, Down)],
    ];

    private static readonly Vector2[][] s_dispenser = [[new(0, 35)], [new(-14, 35), new(14, 35)]];

    private static readonly Vector2[][] s_steriliser = [[new(0, 50)]];

    private static readonly Vector2[][] s_recordsDesk = [[new(30, OnDesk)]];

    /// <summary>From right to left, so that none hides for whom another is.</summary>
    private static readonly Vector2[][] s_testCounter =
    [
        [new(0, OnDesk)],
        [new(18, OnDesk), new(-18, OnDesk)],
        [new(35, OnDesk), new(0, OnDesk), new(-35, OnDesk)],
        [new(42, OnDesk), new(14, OnDesk), new(-14, OnDesk), new(-42, OnDesk)],
    ];

    /// <summary>Two boards for bottles, as deep as the machine's level needs them.</summary>
    private static readonly Vector2[][] s_rack =
    [
        [new(0, RackUp)],
        [new(-10, RackUp), new(10, RackUp)],
        [new(-20, RackUp), new(0, RackUp), new(20, RackUp)],
        [new(-10, RackUp), new(10, RackUp), new(-10, RackDown), new(10, RackDown)],
        [new(-20, RackUp), new(0, RackUp), new(20, RackUp), new(-10, RackDown), new(10, RackDown)],
        [new(-20, RackUp), new(0, RackUp), new(20, RackUp), new(-20, RackDown), new(0, RackDown), new(20, RackDown)],
    ];

    /// <summary>Where things lie on a shelf with room for all of them, in art pixels from its foot.</summary>
    public static IEnumerable<Vector2> FullShelf => s_shelf[^1];

    /// <summary>
    /// ID_Order has to be set before this is called, because a medicine shelf names its picture by
    /// it. Null means that the station keeps no goods, and AddStations then adds nothing.
    /// </summary>
    private static Stock? MakeStock(Devices station) => station switch
    {
        TypeMedicine => new(LocalPictures.Get($"items/{station.ID_Order}-carried"), s_shelf),
        DevicesWater => new(LocalPictures.Get("items/5-carried"), s_dispenser),
        DevicesWaterVending => new(Pictures.Get("stations4/water-bottle"), s_rack),
        DevicesNeedlesPasteurize => new(LocalPictures.Get("items/8-carried"), s_steriliser),
        DevicesMedicalRecord => new(null, s_recordsDesk),
        DevicesCounterTest => new(null, s_testCounter),
        _ => null,
    };

    private SceneObject MakePharmacy(DevicesController stations)
    {
        var shelves = stations._Devices_All.OfType<TypeMedicine>()
            .Select(shelf => (Shelf: shelf, Place: Place($"pharmacist-{shelf.Id_Devices}"))).ToArray();
        // The pharmacist begins at the first medicine shelf in the controller's order, so a ward
        // without such a shelf fails here.
        var pharmacist = new Assistant("pharmacist", shelves[0].Place);
        return new SceneObject("Pharmacy") { new DevicesDrugstores(pharmacist, shelves), pharmacist };
    }

    private DevicesHarmonic MakeStove()
    {
        var windows = _room.Marks.Where(static mark => mark.Name.StartsWith("window-", StringComparison.Ordinal))
            .Select(static mark => mark.Position).ToList();
        // Heat takes only the second window in the drawing's order, so a hot ward needs at least
        // two marks that begin with "window-". Snow and rain take the whole list.
        Weather weather = Weather.KindOf(_hospital) switch
        {
            WeatherKind.Snow => new Snow(windows),
            WeatherKind.Heat => new Heat(windows[1]),
            _ => new Rain(windows),
        };
        // The weather hangs under _places, which Build puts into the tree after the stations are
        // made.
        _places.Add(weather);
        // The frost takes the draw order of the fire, so a ward with a stove must have a piece of
        // that name.
        var fire = _room.Pieces.First(static piece => piece.Name == "heater-fire");
        return new()
        {
            Weather = weather,
            Frost = new Sprite(LocalPictures.Get("stations/heater-frost")) { Order = fire.Order, Stands = true },
            SignPlace = PositionOf("weather-sign"),
            RingPlace = PositionOf("weather-ring"),
        };
    }
}
