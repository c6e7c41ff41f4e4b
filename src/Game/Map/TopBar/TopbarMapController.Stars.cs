namespace Lumaren.Game;

// The stars of the present hospital.
public sealed partial class TopbarMapController
{
    /// <summary>Shows how far the hospital's decoration has come.</summary>
    public void UpdateStars()
    {
        boxRewardStars.Active = DataManager.Instance.GetDataHospital(GameSetting.IDHospital).TotalStars > 0;
        for (var i = 0; i < imgStar.Count; i++)
        {
            imgStar[i].Amount = StarGoals.FillOf(i);
        }
    }
}
