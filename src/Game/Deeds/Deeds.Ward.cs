namespace Lumaren.Game;

// What is done for patients during a level.
public static partial class Deeds
{
    /// <summary>A patient got a bed.</summary>
    /// <param name="isCalm">The patient did not have to wait long.</param>
    public static void PatientPutToBed(bool isCalm)
    {
        Note(isCalm ? 1 : 0);
        Mission(9);
        Achievements.TakeCareOfPatients(1);
        if (isCalm)
        {
            Achievements.TreatmentStartsInGreenPatientMeter(1);
            GameSetting.countPlacePatientGreen++;
        }
    }

    /// <summary>A doctor begins to treat somebody in bed.</summary>
    public static void TreatmentBegun(int sickness)
    {
        Note(sickness);
        if (MissionKind.OfSickness(sickness) is { } mission)
        {
            Mission(mission);
        }
    }

    /// <summary>An emergency got its doctor in time.</summary>
    public static void EmergencyTreated()
    {
        Note();
        Achievements.StartAmbulanceTreatment(1);
    }

    /// <summary>One thing that somebody asked for has been done.</summary>
    public static void WishGranted()
    {
        Note();
        Mission(6);
    }

    /// <summary>One thing that somebody asked for has been brought.</summary>
    public static void ThingBrought(int item)
    {
        Note(item);
        Mission(6);
        if (item is 1 or 3 or 6 or 16)
        {
            Race(1);
        }
    }

    /// <summary>All that a patient asked for at one time has been done.</summary>
    public static void OrderServed()
    {
        Note();
        GameSetting.countServedOrder++;
        GameSetting.pointWcbTask3++;
    }

    /// <summary>It took no longer than a second; comes on top of <see cref="OrderServed"/>.</summary>
    public static void OrderServedAtOnce()
    {
        Note();
        GameSetting.countServedOrder1s++;
    }

    /// <summary>A checkup has found out what a patient has.</summary>
    public static void PatientDiagnosed()
    {
        Note();
        Achievements.CompleteDiagnosticOrders(1);
    }

    /// <summary>Somebody had to stand at a checkup for long.</summary>
    public static void CheckupDelayed()
    {
        Note();
        Achievements.LeaveAPatientAtDiagnostic(1);
    }

    /// <summary>The stay in bed is over, and the patient goes home.</summary>
    public static void PatientHealed()
    {
        Note();
        Mission(8);
        CountServed();
    }

    /// <summary>A customer of the pharmacy has all that was asked for; that counts like a patient who was healed.</summary>
    public static void CustomerServed()
    {
        Note();
        CountServed();
    }

    public static void BedCleaned()
    {
        Note();
        Mission(7);
        GameSetting.countCleanBed++;
        GameSetting.pointWcbTask2++;
        Race(2);
    }

    /// <summary>The bad weather has to stay outside again.</summary>
    public static void WeatherStopped()
    {
        Note();
        Achievements.PreventWeatherEffects(1);
        GameSetting.countStopWeather++;
    }

    /// <summary>The boost against impatience has reached one more patient.</summary>
    public static void PatientSoothed()
    {
        Note();
        GameSetting.countCusFreeze++;
    }

    /// <summary>That boost was used for the only one who was left.</summary>
    public static void LastPatientSoothed()
    {
        Note();
        Achievements.UseFreezeOnTheLastPatient(1);
    }

    /// <summary>The nurse has set off for another station.</summary>
    public static void NurseSetOff()
    {
        Note();
        Achievements.TheNurseWalk(1);
    }

    private static void CountServed()
    {
        Achievements.HealPatients(1);
        TaskInLevel(7);
        GameSetting.countTreatPatient++;
        Race(3);
    }
}
