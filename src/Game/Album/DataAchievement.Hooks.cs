/*
 * Turns events of the game into scores. Most hooks add their amount to one fixed achievement
 * through AddScore, which stores the sum and lets CheckShowNoti queue a notice if the next goal is
 * reached. The numbers are the keys of the player's records and the IDs of the table's rows, so a
 * changed number would count towards another achievement.
 */
namespace Lumaren.Game;

// The things that count, each for its achievement.
public sealed partial class DataAchievement
{
    public void TakeCareOfPatients(int amount) => AddScore(1, amount);

    public void CollectKey(int amount) => AddScore(2, amount);

    public void TheNurseWalk(int amount) => AddScore(3, amount);

    public void HealPatients(int amount) => AddScore(4, amount);

    public void CompleteDiagnosticOrders(int amount) => AddScore(5, amount);

    public void EarnCoins(int amount) => AddScore(6, amount);

    public void SpendCoinOnUpgrade(int amount) => AddScore(7, amount);

    public void PreventWeatherEffects(int amount) => AddScore(8, amount);

    public void LeaveAPatientAtDiagnostic(int amount) => AddScore(9, amount);

    /// <summary>The longest time the nurse was never without a task counts, not the sum.</summary>
    public void DoNotLetTheNusreStop(int amount)
    {
        const int Id = 10;
        // With 40 stored, 35 changes nothing and 52 replaces it. An equal time is not written
        // again.
        if (amount > GetAchievementData(Id).Score)
        {
            SetScore(Id, amount);
        }
    }

    public void UnlockDevices(int amount) => AddScore(11, amount);

    public void UseFreezeOnTheLastPatient(int amount) => AddScore(12, amount);

    public void CompleteLevelWithoutLosingPatient(int amount) => AddScore(16, amount);

    public void TreatmentStartsInGreenPatientMeter(int amount) => AddScore(17, amount);

    public void CompleteOrders(int amount) => AddScore(18, amount);

    public void CompleteLevels(int amount) => AddScore(19, amount);

    /// <summary>
    /// The amount is in seconds, whatever the name says: album and notice divide score and goal by
    /// 3600.
    /// </summary>
    public void PlayForXHour(int amount) => AddScore(20, amount);

    public void FreezePatientAndWinLevel(int amount) => AddScore(21, amount);

    public void UsingBoostFastTravel(int amount) => AddScore(22, amount);

    public void CompleteAnOrderWithinASecond(int amount) => AddScore(23, amount);

    public void ColectSmile(int amount) => AddScore(24, amount);

    public void StartAmbulanceTreatment(int amount) => AddScore(25, amount);

    public void CollectKeysInEndlessMode(int amount) => AddScore(26, amount);

    /// <summary>Levels of the present hospital; each has an achievement of its own.</summary>
    public void CompleteLevelsInWorld(int amount)
    {
        // Place in the list is the hospital's number less one. The IDs have a gap after 15, so
        // they can't be calculated from it.
        ReadOnlySpan<int> ids = [13, 14, 15, 27, 28, 29];
        // Hospital 4 counts for 27; 0 or 7 counts for nothing. CompleteLevels is separate, and
        // neither calls the other.
        if (GameSetting.IDHospital is >= 1 and var hospital && hospital <= ids.Length)
        {
            AddScore(ids[hospital - 1], amount);
        }
    }
}
