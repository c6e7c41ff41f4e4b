namespace Lumaren.Game;

/// <summary>
/// The numbers of the stations, as <see cref="Devices.Id_Devices"/>, the nurse's list, tables and the drawings of wards hold them.
/// A hospital may have something else of the same kind there: herbs for bandages, gloves for tools.
/// </summary>
public static class StationNumber
{
    // The nurse takes something from them.
    public const int Pills = 1;
    public const int Syrup = 3;
    public const int Tools = 4;
    public const int Water = 5;
    public const int Bandages = 6;
    public const int Clamps = 9;
    public const int Balm = 23;
    public const int Scalpels = 24;

    // Patients visit them from their beds.
    public const int Ultrasound = 2;
    public const int XRay = 7;
    public const int HeartScanner = 10;
    public const int HeartTest = 11;
    public const int MassageChair = 29;
    public const int OrderMachine = 30;

    // Only the first hospital has x-ray and heart scanner. In all others these stand there.
    public const int RecordsDesk = 7;
    public const int Lab = 10;

    // They make something from what the nurse brings.
    public const int Steriliser = 8;
    public const int Oxygen = 27;
    public const int Mill = 28;
    public const int Evaluation = 31;

    public const int Bin = 12;
    public const int CheckupCounter = 13;

    /// <summary>Stove, fan or dryer: what keeps the weather out.</summary>
    public const int Heater = 14;

    public const int FirstBed = 15;
    public const int LastBed = 22;

    public const int Pharmacy = 25;
    public const int WaterRack = 26;
    public const int FirstRobot = 32;
    public const int SecondRobot = 33;

    /// <summary>The number of a bed among beds, which are counted from 1.</summary>
    public static int BedOf(int station) => station - FirstBed + 1;
}
