namespace Lumaren.Game;

/// <summary>A page of the patient album.</summary>
public sealed class PatientItemData
{
    public int ID;
    public string Content = "";
    public List<int> ListPatient = [];
    public List<int> ListRewardType = [];
    public List<int> ListQuantity = [];

    /// <summary>How many of its patients have been met; -1 once its reward was taken.</summary>
    public int percentDone;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListRewardType, ListQuantity);
}
