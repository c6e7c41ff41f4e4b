/*
 * Shows the face from GameSetting.idNewAvatar in frame 1, on a card that its OK button closes.
 * CanAutoShowPopup answers whether the card is due and uses up the sign for it in the same call,
 * so whoever gets a yes has to open it.
 */
namespace Lumaren.Game;

/// <summary>Tells of a face that the player may choose from now on.</summary>
public sealed class NewAvatarController : PopWindowsBase
{
    public Portrait imgAvatar = null!;

    /// <summary>A won level has brought one. Asked once.</summary>
    public static bool CanAutoShowPopup()
    {
        var isNew = GameSetting.unlockNewAvatar && GameSetting.Open_Avatar != 0;
        // Only a yes clears it. If Open_Avatar is 0, the answer is no and unlockNewAvatar stays
        // true for a later call.
        GameSetting.unlockNewAvatar &= !isNew;
        return isNew;
    }

    [Template("Prefabs/UI/Map/UINewAvatar")]
    internal static SceneObject Template()
    {
        var popup = new NewAvatarController { closeOutSide = false };
        return new PopupScreen(popup, new Card("EditProfile/New", (580, 570))
        {
            new Halo(300, at: (0, 76)),
            new Portrait(size: 220, at: (0, 76)).Into(out popup.imgAvatar),
            new Caption("EditProfile/NewText", Lettering.Body, (500, 76), at: (0, -122)),
            new PushButton("Common/OK", at: (0, 30), anchor: Anchor.Bottom) { Name = "NewAvatarOK", Buys = () => popup.OnHide(true) },
        });
    }

    [Sample("Prefabs/UI/Map/UINewAvatar")]
    internal static void Sample(NewAvatarController popup) => popup.imgAvatar.Show(8, 1);

    protected override void UpdateUI() => imgAvatar.Show(GameSetting.idNewAvatar, 1);
}
