/*
 * Offers a pack on the lose screen and keeps track of whether it was bought. ShowPack adds the
 * panel if SaveMePackManager allows it, and Bought records the purchase and refreshes the ways on.
 * If the screen is disabled with a pack shown but not bought, OnDisable calls StepDown.
 */
namespace Lumaren.Game;

// A pack beside the ways on, for whoever wants to pass the level.
public sealed partial class GameLoseController
{
    private PackPanel? objIAPPack;
    private bool isBuySaveMe;

    protected override void OnDisable()
    {
        base.OnDisable();
        if (objIAPPack is not null && !isBuySaveMe)
        {
            SaveMePackManager.StepDown();
        }
    }

    private void ShowPack()
    {
        if (!SaveMePackManager.CheckShowIAP() || SaveMePackManager.data is not { } item)
        {
            return;
        }
        var isNarrow = WindowFit.Share < 0.9f;
        if (isNarrow)
        {
            // The ways on come first.
            nurse.Active = false;
            card.At = card.At with { X = -170 };
        }
        objIAPPack = new("Product/SaveMe", new(item, "SaveMepack", "SaveMepack", "SaveMepack") { Bought = Bought }, isNarrow ? (430, 40) : (718, 40));
        root!.Add(objIAPPack);
    }

    private void Bought()
    {
        SaveMePackManager.SaveData();
        isBuySaveMe = true;
        // The purchase may be confirmed after the screen is gone; it is recorded either way, but
        // only a living screen is redrawn.
        if (Object.Exists())
        {
            objIAPPack!.Active = false;
            ShowWays();
        }
    }
}
