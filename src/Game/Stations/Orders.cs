namespace Lumaren.Game;

/// <summary>All that patients can ask for, in all hospitals.</summary>
public static class Orders
{
    private const int Steriliser = 8;

    /// <summary>Stations whose work nobody orders have a number beyond all orders.</summary>
    private const int Nothing = 1000;

    private static readonly Order[] s_all =
    [
        new(1, Station: 1, Pays: 1),
        new(2, Station: 2, Pays: 2) { IsVisit = true, Sign = "orders/ultrasound" },
        new(3, Station: 3, Pays: 3),
        new(4, Station: 4, Pays: 4),
        new(5, Station: 5, Pays: 5),
        new(6, Station: 6, Pays: 6),
        new(7, Station: 7, Pays: 7) { IsVisit = true, VisitOnlyIn = 1, Sign = "orders/x-ray" },
        new(8, Station: Steriliser, Pays: Steriliser) { MadeAt = 4 },
        new(9, Station: 9, Pays: 9),
        new(10, Station: 10, Pays: 10) { IsVisit = true, VisitOnlyIn = 1, Sign = "orders/heart-scan" },
        new(11, Station: 11, Pays: 11) { IsVisit = true, Sign = "orders/scan" },
        new(12, Station: 25, Pays: 25),
        new(13, Station: 24, Pays: 24),
        new(14, Station: Steriliser, Pays: Steriliser) { MadeAt = 9 },
        new(15, Station: Steriliser, Pays: Steriliser) { MadeAt = 24 },
        new(16, Station: 23, Pays: 23),
        new(17, Station: 28, Pays: 0) { MadeAt = 6 },
        new(18, Station: 29, Pays: 0) { IsVisit = true, Sign = "orders/massage" },
        new(22, Station: 27, Pays: 0),
        new(23, Station: 30, Pays: 0) { IsVisit = true, Sign = "orders/exercise" },
        new(71, Station: 7, Pays: 7) { Last = 75 },
        new(101, Station: 10, Pays: 10) { Last = 105, IsResult = true },
        new(111, Station: 11, Pays: 11) { Last = 115 },
        new(351, Station: 0, Pays: 31) { Last = 355 },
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
        Find(tool) is { Station: > 0 and var table } ? Array.Find(s_all, row => row.Station == Steriliser && row.MadeAt == table)?.Number ?? 0 : 0;

    /// <summary>The thing that is put into a machine to get this one; 0 if it lies ready somewhere.</summary>
    public static int MadeFrom(int order) => Find(order) is { MadeAt: > 0 and var source } ? OfStation(source) : 0;

    /// <summary>What a station is there for.</summary>
    public static int OfStation(int station) => Array.Find(s_all, row => row.Station == station)?.Number ?? Nothing + station;
}
