/*
 * Decides whether the words of a lesson step fit what is happening now. AreTrue looks up the
 * step's conversation term in s_rows and runs its function; it gives null when there is no
 * conversation, no term or no row. The rows for the ward read patients, beds and the nurse's tray
 * without null checks on the controllers, so they may only be asked while the ward exists.
 */
namespace Lumaren.Game;

/// <summary>When the words of lessons are true, by their term. What has no row here can be said at any time.</summary>
internal static class LessonWords
{
    private static readonly int s_pills = Orders.OfStation(StationNumber.Pills);

    /// <summary>
    /// Conditions are read from left to right, and the later ones rely on it: in Lessons/Bring,
    /// Wants has already ruled out a missing patient before First! is used. Lessons/Pills and
    /// Lessons/Bring take turns through HasPills: the first ends when the nurse is sent for pills,
    /// and the second holds until she is sent to the bed.
    /// </summary>
    private static readonly Dictionary<string, Func<bool>> s_rows = new()
    {
        // These are about the first patient, or the first bed.
        ["Lessons/FirstPatient"] = static () => First is { isInBar: true, IsWaiting: true },
        ["Lessons/Doctor"] = static () => First is { _CusOrder: { isOderDoctor: true, isClickOderDoctor: false } },
        ["Lessons/Pills"] = static () => Wants(First, s_pills) && !HasPills,
        ["Lessons/Bring"] = static () => Wants(First, s_pills) && HasPills && !IsSentTo(Beds[First!.id_Bed]!.Id_Devices),
        ["Lessons/CleanBed"] = static () => Beds[1] is { isBedClean: true, iscleaning: false },
        ["Lessons/Ultrasound"] = static () => Wants(First, OrderNumber.Ultrasound),
        ["Lessons/Sample"] = static () => Wants(First, OrderNumber.BloodTest),
        ["Lessons/Scanner"] = static () => Wants(First, OrderNumber.HeartTest),
        ["Lessons/Massage"] = static () => Wants(First, Orders.OfStation(StationNumber.MassageChair)),

        ["Lessons/Bin"] = static () => Array.TrueForAll(Tray, IsInTheWay) && !IsSentTo(StationNumber.Bin),
        ["Lessons/Lab"] = static () => Array.Exists(Tray, DevicesController.Instance.Get<DevicesLab>(StationNumber.Lab)!.IsSample),
        ["Lessons/Sterilizers"] = static () => Array.Exists(Tray, DevicesSterilizer.Accepts),
        ["Lessons/HerbMill"] = static () => Carries(Orders.MadeFrom(Orders.OfStation(StationNumber.Mill))),
        ["Lessons/Scan"] = static () => DevicesController.Instance._Devices_All[StationNumber.HeartTest] is { _isFinish: true },
        ["Lessons/CleanBeds"] = static () => Array.Exists(Beds, static bed => bed is { isBedClean: true }),

        ["Lessons/Cold"] = HasWeather,
        ["Lessons/Heat"] = HasWeather,
        ["Lessons/Rain"] = HasWeather,

        // On the map.
        ["Lessons/Care"] = static () => MapButtonController.Instance is { isPlayMiniGame: true } && !UIInfoMinigame.Instance.Exists(),
        ["Lessons/TeamChat"] = static () => ChatController.instance is not null,
        ["Lessons/DoctorGift"] = static () => UpgradeController.Instance is { HasFreeDoctor: true },
    };

    private static CusObject? First => CusController.Instance._ListCus.FirstOrDefault();

    /// <summary>
    /// Places can be null, so the rows test them with patterns.
    /// </summary>
    private static DevicesBed?[] Beds => DevicesController.Instance._Devices_Bed;

    /// <summary>
    /// A 0 in any place makes Lessons/Bin untrue, because IsInTheWay fails for 0; the tray has to
    /// be full.
    /// </summary>
    private static int[] Tray => NurseController.Instance.nurseMovement._lstIDMedicine_Tray;

    /// <summary>
    /// Counts pills that are still being fetched, so the player is not told again to get them.
    /// </summary>
    private static bool HasPills => Carries(s_pills) || IsSentTo(StationNumber.Pills);

    /// <summary>Whether what a step says is true now; null if that never changes.</summary>
    public static bool? AreTrue(ItemStepTutorial step) =>
        step.conversation is { I2KeyConversation: { } term } && s_rows.TryGetValue(term, out var isTrue) ? isTrue() : null;

    /// <summary>
    /// Before the patient has asked, the order does not count, even if it is already in
    /// Lst_IdOrder.
    /// </summary>
    private static bool Wants(CusObject? patient, int order) => patient is { isCheckOrder: true } && patient.Lst_IdOrder.Contains(order);

    /// <summary>Everybody in bed has asked for something else.</summary>
    private static bool IsInTheWay(int item) =>
        item != 0 && Array.TrueForAll(Beds, bed => bed?._cus2 is not { } patient || patient.isCheckOrder && !Wants(patient, item));

    private static bool Carries(int item) => NurseController.Instance.GetHaveOrder(item);

    /// <summary>The nurse is on her way there, or at work.</summary>
    private static bool IsSentTo(int station) =>
        NurseController.Instance is var nurse && (nurse._l_End.Contains(station) || nurse.intStart == station && !nurse.nurseMovement.isNurseReady);

    private static bool HasWeather() => DevicesController.Instance.Get<DevicesHarmonic>(StationNumber.Heater) is { isWeather: true };
}
