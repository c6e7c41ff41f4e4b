/*
 * Tells the player why no run can begin, in one of two ways chosen by
 * EventEmergencyRushManager.IsUnlocked. If rushes are unlocked, only the ward is missing, and its
 * picture and name are shown; otherwise the text names the level to reach. Template builds the
 * popup around its own fields, and UpdateUI fills them later.
 */
namespace Lumaren.Game;

/// <summary>The rush has not opened for the player yet, or not in the hospital in which it takes place.</summary>
public sealed class EventEmergencyRushWarning : PopWindowsBase
{
    private readonly Image iconEventEmergencyRush = new() { KeepShape = true };
    private readonly Note txtHos = new("", 300, at: (0, -42));
    private readonly Caption txtEventEmergencyRush = new("", Lettering.Heading, (680, 110), at: (0, -124));

    [Template("Prefabs/UI/Map/UIEventEmergencyRushWarning")]
    internal static SceneObject Template()
    {
        var popup = new EventEmergencyRushWarning();
        return new PopupScreen(popup, new Card("EmergencyRush/Event_name1", (780, 660))
        {
            new Box("Picture", (560, 290), at: (0, 104)) { popup.iconEventEmergencyRush },
            popup.txtHos,
            popup.txtEventEmergencyRush,
            new PushButton("Common/OK", at: (0, 34), anchor: Anchor.Bottom) { Name = "NotYet", Tapped = () => popup.OnHide(true) },
        });
    }

    protected override void UpdateUI()
    {
        var isOpen = EventEmergencyRushManager.IsUnlocked;
        iconEventEmergencyRush.Picture = isOpen ? EventEmergencyRushManager.WardPicture : Pictures.Get("rush/rush-header");
        txtHos.Active = isOpen;
        txtHos.Label.Term = EventEmergencyRushManager.WardTerm;
        if (isOpen)
        {
            txtEventEmergencyRush.Label.Term = "EmergencyRush/Hos_locked";
        }
        else
        {
            // The level shown is one below the threshold: 20 in the table reads as 19. The
            // hospital named is the first one, whatever IDEvent says, because the general unlock
            // is meant here and not that of the ward.
            txtEventEmergencyRush.Label.SetTextI18n("EmergencyRush/Popupnotice_content", new Dictionary<string, string?>
            {
                ["0"] = Words.Number(GameConfigManager.Instance.tableGameConfig.LevelShowEventEmergencyRush - 1),
                ["1"] = I18nExtension.GetTextI18n("MapNavigation/gym_name1"),
            });
        }
    }
}
