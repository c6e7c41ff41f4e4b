/*
 * Builds a popup with a hidden input and leaves the judging to CheatQA. The button and sending the
 * field both call Unlock, which closes the popup on success and otherwise leaves it as it is.
 */
namespace Lumaren.Game;

/// <summary>Asks testers for their code, once in a run. A wrong one is not answered.</summary>
public sealed class ComfirmCheat : OneScreen<ComfirmCheat>
{
    private const int LongestCode = 40;

    private TextField txtCode = null!;

    [Template("Prefabs/UI/Map/UIComfirmCheat")]
    internal static SceneObject Template()
    {
        var popup = new ComfirmCheat();
        var field = new InputField(420, LongestCode, at: (0, 30)) { Name = "TesterCode" };
        (popup.txtCode, field.Field.IsSecret, field.Field.Submitted) = (field.Field, true, _ => popup.Unlock());
        return new PopupScreen(popup, new Card("Testers/Code", (560, 360))
        {
            field,
            new PushButton("Testers/Unlock", size: (240, 92), at: (0, 34), anchor: Anchor.Bottom) { Name = "UnlockCode", Tapped = popup.Unlock },
        });
    }

    private void Unlock()
    {
        // Verify returns the state it keeps, not just the result for this text.
        if (CheatQA.Verify(txtCode.Text))
        {
            OnHide(true);
        }
    }
}
