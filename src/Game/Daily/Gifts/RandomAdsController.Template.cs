/*
 * Builds the popup around three boxes that all report to Open. ReloadUI gives the free button to
 * boxes[0] only, and UpdateUI shuffles that box's Place, not the array, so the index stays valid.
 */
namespace Lumaren.Game;

public sealed partial class RandomAdsController
{
    /// <summary>The first can be opened for nothing.</summary>
    private readonly LuckyBox[] boxes;

    /// <summary>
    /// Set here because a field initializer cannot refer to the instance method Open.
    /// </summary>
    private RandomAdsController() => boxes = [new(Open), new(Open), new(Open)];

    [Template("Prefabs/UI/Map/UIAdsRandom")]
    internal static SceneObject Template()
    {
        var popup = new RandomAdsController();
        return new PopupScreen(popup, new Card("LuckyBox/Title", (980, 640))
        {
            new Box("Boxes", (3 * LuckyBox.Width + 40, 400), at: (0, -50)) { new Row(20) { Align = Anchor.Centre }, popup.boxes[0], popup.boxes[1], popup.boxes[2] },
            // Over the light of open boxes.
            new Caption("LuckyBox/Content", Lettering.Heading, (880, 50), at: (0, -66), anchor: Anchor.Top),
            new RoundButton("ui/help-white", at: (24, -56), anchor: Anchor.TopLeft)
            {
                Name = "LuckyBoxInfo", Tapped = UIController.Instance.InitUIInfoAdsMap,
            },
        });
    }

    [Sample("Prefabs/UI/Map/UIAdsRandom")]
    internal static void Sample(RandomAdsController popup)
    {
        DailyRewardManager.ResetData();
        // Settle marks the box as opened, so ReloadUI must follow to turn its button off; UpdateUI
        // would also move the free box at random.
        popup.boxes[2].Settle(wasFree: false);
        popup.boxes[2].Open();
        popup.ReloadUI();
    }
}
