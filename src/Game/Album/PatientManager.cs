namespace Lumaren.Game;

/// <summary>The pages of the patient album, and which of them are full.</summary>
public static class PatientManager
{
    private static DataAchievement Store => DataManager.GetDataModel().achievement;

    private static List<PatientItemData> Pages => GameConfigManager.Instance.tablePatient.datas;

    /// <summary>All pages: those with the most patients first, those whose gift was taken last.</summary>
    public static List<PatientItemData> SortListPatient()
    {
        var met = PatientData.GetListUnlockedPatient();
        foreach (var page in Pages)
        {
            page.percentDone = IsClaimed(page) ? -1 : page.ListPatient.Count(met.Contains);
        }
        return [.. Pages.OrderByDescending(static page => page.percentDone)];
    }

    public static bool CanClaimPatient() => Pages.Exists(CanClaim);

    public static bool IsClaimed(PatientItemData page) => Store.GetInt("progress_patient" + page.ID, 0) == 1;

    /// <summary>All its patients have been met, and its gift is still there.</summary>
    public static bool CanClaim(PatientItemData page) => !IsClaimed(page) && page.ListPatient.TrueForAll(PatientData.GetListUnlockedPatient().Contains);

    /// <summary>Gives the gift of a page.</summary>
    public static void Claim(PatientItemData page) => SyncMemory.Give(() =>
    {
        GameUtils.SaveListGameRewardItem(page.Rewards, "Reward_PatientItem", TYPE_ECONOMY.EARN, "Reward_PatientItem", false);
        Store.SetInt("progress_patient" + page.ID, 1);
    });
}
