namespace Lumaren.Game;

/// <summary>Tells where the player must have been before a patient can be cared for, and leads on to the ward.</summary>
public sealed class FinkeyMinigame : PopWindowsBase
{
    private readonly Caption txtContent = new("", Lettering.Heading, (480, 84), at: (0, -46));

    [Template("Prefabs/UI/Map/UIFinkeyMinigame")]
    internal static SceneObject Template()
    {
        var popup = new FinkeyMinigame();
        return new PopupScreen(popup, new Card("MiniGame/Locked", (560, 510))
        {
            new Halo(170, at: (0, 98)),
            new Icon("ui/lock", 110, at: (0, 98)),
            popup.txtContent,
            new PushButton("Common/Play", icon: "ui/play-white", size: PushButton.Large, at: (0, 36), anchor: Anchor.Bottom) { Name = "FindKey", PopsIn = true, Tapped = popup.FindKey },
        });
    }

    [Sample("Prefabs/UI/Map/UIFinkeyMinigame")]
    internal static void Sample(FinkeyMinigame popup) => popup.SetData(45);

    /// <param name="unlock">The player's level at which it opens.</param>
    public void SetData(int unlock) => txtContent.Label.SetTextI18n("MiniGame/UnlockAt", MiniGameCard.PlaceOf(unlock));

    /// <summary>The next level brings the player nearer.</summary>
    private void FindKey()
    {
        OnHide(false);
        SelectMiniGameController.Instance?.OnClickBtnClose();
        MapButtonController.Instance?.PlayNumberedLevel();
    }
}
