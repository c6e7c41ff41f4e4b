using System.Runtime.CompilerServices;

namespace Lumaren.Game;

// What happens in a ward can be written down, and happen again where nobody has time to play.
public static partial class Deeds
{
    private static readonly Dictionary<string, Action<int>> s_inWard = new()
    {
        [nameof(PatientPutToBed)] = static isCalm => PatientPutToBed(isCalm == 1),
        [nameof(TreatmentBegun)] = TreatmentBegun,
        [nameof(EmergencyTreated)] = static _ => EmergencyTreated(),
        [nameof(WishGranted)] = static _ => WishGranted(),
        [nameof(ThingBrought)] = ThingBrought,
        [nameof(OrderServed)] = static _ => OrderServed(),
        [nameof(OrderServedAtOnce)] = static _ => OrderServedAtOnce(),
        [nameof(PatientDiagnosed)] = static _ => PatientDiagnosed(),
        [nameof(CheckupDelayed)] = static _ => CheckupDelayed(),
        [nameof(PatientHealed)] = static _ => PatientHealed(),
        [nameof(CustomerServed)] = static _ => CustomerServed(),
        [nameof(BedCleaned)] = static _ => BedCleaned(),
        [nameof(WeatherStopped)] = static _ => WeatherStopped(),
        [nameof(PatientSoothed)] = static _ => PatientSoothed(),
        [nameof(LastPatientSoothed)] = static _ => LastPatientSoothed(),
        [nameof(NurseSetOff)] = static _ => NurseSetOff(),
    };

    /// <summary>
    /// Whoever wants to know what is done in the ward puts an empty one here. It counts each deed, by its name and by what was
    /// brought or treated.
    /// </summary>
    public static Dictionary<(string Deed, int What), int>? Diary;

    /// <summary>Does once more what a diary tells.</summary>
    public static void Repeat(string deed, int what) => s_inWard[deed](what);

    private static void Note(int what = 0, [CallerMemberName] string deed = "")
    {
        if (Diary is { } diary)
        {
            diary[(deed, what)] = diary.GetValueOrDefault((deed, what)) + 1;
        }
    }
}
