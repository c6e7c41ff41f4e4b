namespace Lumaren.Game;

// From the map to the wardrobe.
public sealed partial class MapButtonController
{
    public RoundButton btnFashion = null!;

    /// <summary>Opens the wardrobe. The first time, the nurse brings her uniform along.</summary>
    /// <param name="action">Called when it has closed again.</param>
    public void ClickEditFashion(Action? action = null)
    {
        const string Owned = "fashion_s";
        if (!Preferences.Has(Owned))
        {
            foreach (var kind in FashionKind.All)
            {
                DataSyncUtils.ByItself(() => DataManager.GetDataModel().fashion.AddFashion(0, kind.Type));
            }
        }
        UIController.Instance.InitUIFashion(action);
    }

    private void CheckShowBtnFashion()
    {
        var table = GameConfigManager.Instance.tableGameConfig;
        btnFashion.Active = table.Open_Fashion == 1 && GameUtils.CheckUnlockFeature(table.LevelUnlock_Fashion);
    }
}
