namespace Lumaren.Game;

/// <summary>
/// What a mission counts: 1 to 5 treatments by one of the doctors, 6 orders, 7 clean beds, 8 stays in bed that are over, 9 patients
/// put to bed. The first hospital numbers its doctors in another way than the others.
/// </summary>
public static class MissionKind
{
    /// <summary>There are so many.</summary>
    public const int Count = 9;

    private static readonly string[] s_icons =
    [
        "missions/mission-bone", "missions/mission-stomach", "missions/mission-ear", "missions/mission-heart", "missions/mission-liver",
        "missions/mission-order", "missions/mission-clean", "missions/mission-healed", "missions/mission-bed",
    ];

    private static readonly string[] s_explanations =
    [
        "mission-bone/how-bone", "mission-stomach/how-stomach", "mission-ear/how-ear", "mission-heart/how-heart", "mission-liver/how-liver",
        "mission-order/how-order", "mission-clean/how-clean", "mission-healed/how-healed", "mission-bed/how-bed",
    ];

    // The missions of bones, liver, heart, stomach and ears.
    private static readonly int[] s_inFirstWard = [1, 5, 4, 2, 3];
    private static readonly int[] s_inOthers = [3, 2, 5, 1, 4];

    private static int[] Doctors => GameSetting.IDHospital == 1 ? s_inFirstWard : s_inOthers;

    /// <summary>The mission for which it counts here to treat this sickness; none for what is no sickness.</summary>
    public static int? OfSickness(int sickness) => sickness >= 1 && sickness <= Doctors.Length ? Doctors[sickness - 1] : null;

    /// <summary>A small picture of what this mission counts here.</summary>
    public static string Icon(int mission) => s_icons[Subject(mission) - 1];

    /// <summary>A large picture that explains it.</summary>
    public static Picture Explanation(int mission) => Pictures.Get(s_explanations[Subject(mission) - 1]);

    /// <summary>The term that tells it.</summary>
    public static string Term(int mission) => "EventWeekLy/Info_Mission_" + Words.Digits(Subject(mission));

    /// <summary>Pictures and words are numbered as the first hospital does.</summary>
    private static int Subject(int mission) => Array.IndexOf(Doctors, mission) is >= 0 and var doctor ? s_inFirstWard[doctor] : Math.Clamp(mission, 1, Count);
}
