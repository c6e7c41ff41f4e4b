/*
 * Builds the object tree of the chooser and fills it with cards for its samples. Template hands
 * the box for the cards and the tap shield to the controller's fields; SetData, called afterwards,
 * puts the cards into that box.
 */
namespace Lumaren.Game;

public sealed partial class MapNavigationController
{
    [Template("Prefabs/UI/Map/UIMapNavigation")]
    internal static SceneObject Template()
    {
        var popup = new MapNavigationController();
        return new PopupScreen(popup, new Card("MapNavigation/Title", (1480, 560))
        {
            new HelpButton((-20, 34), Anchor.TopLeft),
            new Box("Hospitals", (1440, 470), at: (0, -18)) { new Row(12) }.Into(out popup.contentlstitem),
            new Box("Wait", (1440, 470), at: (0, -18)) { new TapArea() }.Later().Into(out popup.objLock),
        });
    }

    [Sample("Prefabs/UI/Map/UIMapNavigation")]
    internal static void Sample(MapNavigationController popup) => popup.SetData(0);

    /// <summary>The same when the server has newer art for the next hospital.</summary>
    [Template("Gallery/VillageHospitalArt")]
    internal static SceneObject TemplateOfArt() => Template();

    [Sample("Gallery/VillageHospitalArt")]
    internal static void SampleArt(MapNavigationController popup)
    {
        // Index 3 is the row of hospital 4. With HospitalUnlocked at 3, 4 <= 3 + 1 holds, so its
        // card can offer the download though it is still locked. Both values must be set before
        // SetData, because each card reads them in its constructor.
        GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap][3].flagDownload = "new";
        (DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level, DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).HospitalUnlocked) = (145, 3);
        popup.SetData(0);
    }
}
