namespace Lumaren.Game;

/// <summary>All that patients can ask for, in all hospitals.</summary>
public static class Orders
{
    /// <summary>Stations whose work nobody orders have a number beyond all orders.</summary>
    private const int Nothing = 1000;

    private static readonly Order[] s_all =
    [
        new(1, StationNumber.Pills),
        new(2, StationNumber.Ultrasound) { IsVisit = true, Sign = "orders/ultrasound" },
        new(3, StationNumber.Syrup),
        new(4, StationNumber.Tools),
        new(5, StationNumber.Water),
        new(6, StationNumber.Bandages),
        new(7, StationNumber.XRay) { IsVisit = true, VisitOnlyIn = 1, Sign = "orders/x-ray" },
        new(8, StationNumber.Steriliser) { MadeAt = StationNumber.Tools },
        new(9, StationNumber.Clamps),
        new(10, StationNumber.HeartScanner) { IsVisit = true, VisitOnlyIn = 1, Sign = "orders/heart-scan" },
        new(11, StationNumber.HeartTest) { IsVisit = true, Sign = "orders/scan" },
        new(12, StationNumber.Pharmacy),
        new(13, StationNumber.Scalpels),
        new(14, StationNumber.Steriliser) { MadeAt = StationNumber.Clamps },
        new(15, StationNumber.Steriliser) { MadeAt = StationNumber.Scalpels },
        new(16, StationNumber.Balm),
        new(17, StationNumber.Mill) { Pays = 0, MadeAt = StationNumber.Bandages },
        new(18, StationNumber.MassageChair) { Pays = 0, IsVisit = true, Sign = "orders/massage" },
        new(22, StationNumber.Oxygen) { Pays = 0 },
        new(23, StationNumber.OrderMachine) { Pays = 0, IsVisit = true, Sign = "orders/exercise" },
        new(71, StationNumber.RecordsDesk) { Last = 75 },
        new(101, StationNumber.Lab) { Last = 105, IsResult = true },
        new(111, StationNumber.HeartTest) { Last = 115 },
        new(351, 0) { Pays = StationNumber.Evaluation, Last = 355 },
    ];

    public static Order? Find(int order)
    {
        foreach (var row in s_all)
        {
            if (order >= row.Number && order <= row.Last)
            {
                return row;
            }
        }
        return null;
    }

    /// <summary>The machine that the patient has to visit for this order; 0 if the nurse brings it.</summary>
    public static int VisitOf(int order) =>
        Find(order) is { IsVisit: true } row && (row.VisitOnlyIn == 0 || row.VisitOnlyIn == GameSetting.IDHospital) ? row.Station : 0;

    /// <summary>The order that a tool serves once it is clean; 0 if it cannot be cleaned.</summary>
    public static int CleanOf(int tool) =>
        Find(tool) is { Station: > 0 and var table }
            ? Array.Find(s_all, row => row.Station == StationNumber.Steriliser && row.MadeAt == table)?.Number ?? 0
            : 0;

    /// <summary>The thing that is put into a machine to get this one; 0 if it lies ready somewhere.</summary>
    public static int MadeFrom(int order) => Find(order) is { MadeAt: > 0 and var source } ? OfStation(source) : 0;

    /// <summary>What a station is there for.</summary>
    public static int OfStation(int station) => Array.Find(s_all, row => row.Station == station)?.Number ?? Nothing + station;
}
