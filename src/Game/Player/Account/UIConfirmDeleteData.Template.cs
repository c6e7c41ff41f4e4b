/*
 * Builds the step at which the deletion is really asked for: a field for the confirming word, a
 * button that closes and one that leads to OnDeleteConfirm. The popup keeps the text field and the
 * delete button, because OnFrame reads the one to enable and colour the other.
 */
namespace Lumaren.Game;

public sealed partial class UIConfirmDeleteData
{
    private const int LongestWord = 20;

    [Template("Prefabs/UI/Social/UIConfirmDelete")]
    internal static SceneObject Template()
    {
        var popup = new UIConfirmDeleteData();
        var field = new InputField(420, LongestWord, at: (0, -10)) { Name = "DeleteWord" };
        popup.enterYes = field.Field;
        return new PopupScreen(popup, new Card("Account/Delete", (640, 440))
        {
            new Caption("Account/Write", Lettering.Body, (560, 80), at: (0, -66), anchor: Anchor.Top),
            field,
            new PushButton("Common/No", ButtonColour.Blue, size: (240, 92), at: (-135, 34), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
            new PushButton("Account/DeleteNow", ButtonColour.Off, size: (240, 92), at: (135, 34), anchor: Anchor.Bottom) { Name = "Account/DeleteNow", Tapped = popup.OnDeleteConfirm }.Into(out popup.btnDelete),
        });
    }
}
