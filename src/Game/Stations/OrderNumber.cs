namespace Lumaren.Game;

/// <summary>
/// What patients ask for and what the nurse carries, where a rule is about that one thing. All that there is stands in
/// <see cref="Orders"/>.
/// </summary>
public static class OrderNumber
{
    public const int Ultrasound = 2;
    public const int Tool = 4;
    public const int Records = 7;
    public const int CleanTool = 8;
    public const int BloodTest = 10;
    public const int HeartTest = 11;
    public const int Oxygen = 22;
    public const int OrderMachine = 23;

    /// <summary>A test whose sample goes through the lab first, and then through the evaluation.</summary>
    public const int CloserTest = 25;

    /// <summary>An empty bottle of oxygen, which has to be brought back.</summary>
    public const int UsedBottle = 220;

    // Each sickness has one of its own: add the sickness.
    public const int Record = 70;
    public const int HeartCurve = 110;
    public const int CloserResult = 350;

    /// <summary>What the nurse takes at the bed; with the sickness added, the result.</summary>
    public const int BloodSample = 100;

    /// <summary>What the nurse takes at the bed; with the sickness added, what the lab makes of it for the evaluation.</summary>
    public const int CloserSample = 250;
}
