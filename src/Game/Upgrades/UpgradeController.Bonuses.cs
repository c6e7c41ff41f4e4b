namespace Lumaren.Game;

// Ads that help for one level. While one of them waits for its level, the others are not offered.
public sealed partial class UpgradeController
{
    /// <summary>Shows what can be had, or what waits.</summary>
    public void CheckShowBtnAds()
    {
        var isOpen = GameSetting.IsHospitalLevel;
        var hasOne = UpgradeBonus.All.Any(static bonus => bonus.IsOwned);
        for (var i = 0; i < bonuses.Length; i++)
        {
            var bonus = UpgradeBonus.All[i];
            bonuses[i].Active = isOpen && (hasOne ? bonus.IsOwned : bonus.IsOffered);
            bonuses[i].Colour = bonus.IsOwned ? ButtonColour.Green : ButtonColour.Blue;
            adSigns[i].Active = !bonus.IsOwned;
            gifts[i].OnButton.Label.Text = gifts[i].Explained.Label.Text = bonus.Text;
        }
        btnInforAds.Active = bonuses.Any(static button => button.Active);
        objInforAds.Active = false;
    }

    private void Watch(UpgradeBonus bonus)
    {
        if (!bonus.IsOwned)
        {
            Ads.Watch(this, bonus.Place, "Click_" + bonus.Place, () =>
            {
                bonus.Take();
                CheckShowBtnAds();
            });
        }
    }

    private void ShowInforAds()
    {
        objInforAds.Active = true;
        MarkUnread();
    }
}
