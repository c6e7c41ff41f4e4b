namespace Lumaren.Game;

public sealed partial class UIAccountDeleted
{
    [Template("Prefabs/UI/Social/UIAccountDeleted")]
    internal static SceneObject Template() =>
        new PopupScreen(new UIAccountDeleted { closeOutSide = false }, new Message("Account/Deleted", "ui/home", "Account/Anew", "hi", closes: false)
        {
            Buttons =
            {
                new PushButton("Account/Leave", ButtonColour.Blue) { Tapped = static () => World.Current.Close() },
                new PushButton("Account/NewGame") { Tapped = OnClickNewGame },
            },
        });
}
