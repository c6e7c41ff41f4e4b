namespace Lumaren.Game;

// What lies at the stations for the nurse, and who brings more.
internal sealed partial class HospitalLayout
{
    private const float Up = 75;
    private const float Down = 24;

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

    private static Stock? MakeStock(Devices station) => station switch
    {
        TypeMedicine => new(Pictures.Get($"items/{station.ID_Order}-carried"), s_shelf),
        DevicesWater => new(Pictures.Get("items/5-carried"), s_dispenser),
        DevicesNeedlesPasteurize => new(Pictures.Get("items/8-carried"), s_steriliser),
        _ => null,
    };

    private SceneObject MakePharmacy(DevicesController stations)
    {
        var shelves = stations._Devices_All.OfType<TypeMedicine>()
            .Select(shelf => (shelf, Place($"pharmacist-{shelf.Id_Devices}"))).ToArray();
        var pharmacist = new Assistant("pharmacist", shelves[0].Item2);
        return new SceneObject("Pharmacy") { new DevicesDrugstores(pharmacist, shelves), pharmacist };
    }
}
