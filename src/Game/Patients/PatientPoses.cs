namespace Lumaren.Game;

/// <summary>
/// How patients are seen in a hospital: some lie in beds there, others sit in tubs or on chairs. Without a pose of its own they stay
/// as they were.
/// </summary>
internal sealed record PatientPoses
{
    private static readonly PatientPoses s_snowbell = new()
    {
        Rests = "IdleDown",
        Tired = "Action1_tired",
        Treated = "Action1",
        BackFromTest = "IdleDown",
        AtUltrasound = "Action2",
    };

    private static readonly PatientPoses s_sunnyBay = s_snowbell with { AtUltrasound = "Action2_gym2" };

    private static readonly PatientPoses s_rainford = new()
    {
        LiesDown = "SitWait",
        Treated = "Action2",
        BackFromTest = "Action2",
        AtUltrasound = "Action2_gym3",
        Examined = "IdleLeft",
    };

    private static readonly PatientPoses s_fernwood = new()
    {
        LiesDown = "Action4_idle",
        Rests = "Action4_idle",
        Tired = "Action4_tired",
        Treated = "Action4",
        BackFromTest = "Action4_idle",
        AtUltrasound = "Action1",
    };

    private static readonly PatientPoses s_elsewhere = new();

    /// <summary>Those of the open hospital.</summary>
    public static PatientPoses Here => GameSetting.IDHospital switch
    {
        1 => s_snowbell,
        2 => s_sunnyBay,
        3 => s_rainford,
        4 => s_fernwood,
        _ => s_elsewhere,
    };

    /// <summary>Has just got a bed.</summary>
    public string LiesDown { get; private init; } = "IdleDown";

    /// <summary>Waits in bed for a machine or a test.</summary>
    public string? Rests { get; private init; }

    /// <summary>Asks for something, and not for the first time.</summary>
    public string? Tired { get; private init; }

    public string? Treated { get; private init; }

    /// <summary>Is back from the heart test.</summary>
    public string? BackFromTest { get; private init; }

    /// <summary>Visits the ultrasound, or what stands there.</summary>
    public string? AtUltrasound { get; private init; }

    /// <summary>Stands at the checkup counter.</summary>
    public string Examined { get; private init; } = "IdleUp";
}
