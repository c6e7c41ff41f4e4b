/*
 * Takes a written word and then has the account deleted. OnFrame enables the button once anything
 * is written; OnDeleteConfirm compares the word, checks the connection and calls DeleteAccount,
 * which answers to Hear.
 */
namespace Lumaren.Game;

/// <summary>Whoever writes the word of the button means it.</summary>
public sealed partial class UIConfirmDeleteData : PopWindowsBase
{
    public TextField enterYes = null!;
    public PushButton btnDelete = null!;

    protected override void OnFrame()
    {
        var isWritten = enterYes.Text.Length > 0;
        btnDelete.Button.Enabled = isWritten;
        btnDelete.Colour = isWritten ? ButtonColour.Coral : ButtonColour.Off;
    }

    private void OnDeleteConfirm()
    {
        // The word is the translated Settings/Confirm, whatever its case and the spaces around it.
        // If that is "Confirm", then " confirm" passes.
        if (!enterYes.Text.Trim().Equals(Words.Find("Settings/Confirm"), StringComparison.InvariantCultureIgnoreCase))
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.Try_Again1, enterYes.GoOn);
        }
        else if (Connection.IsThereOrWarn())
        {
            // Whatever is played meanwhile would be deleted, too.
            UIController.Instance.InitUILoading(APIServerManager.LongestWait);
            APIServerManager.Instance.DeleteAccount(Hear);
        }
    }

    /// <summary>
    /// The loading screen goes first, whatever the answer. After a failure this popup stays open,
    /// so the player can try again.
    /// </summary>
    private void Hear(bool isDeleted)
    {
        UIController.DestroyLoading();
        if (isDeleted)
        {
            Hide();
        }
        else
        {
            UIController.Instance.InitUIWarning(static popup => popup.Say(SyncMemory.Now.isLeaving ? "Account/Later" : "Social/Server_error"));
        }
    }
}
