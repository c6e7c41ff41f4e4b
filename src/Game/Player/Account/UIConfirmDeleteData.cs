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
        if (!enterYes.Text.Trim().Equals(Words.Find("Settings/Confirm"), StringComparison.InvariantCultureIgnoreCase))
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.Try_Again1);
        }
        else if (Connection.IsThereOrWarn())
        {
            APIServerManager.Instance.Ask<APIResultBase>(
                new APIUserDeleteData { Name = "API Delete User" }, Hear, static () => UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR));
        }
    }

    private void Hear(APIResultBase reply)
    {
        if (!reply.IsSucessRequest())
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR);
            return;
        }
        APIServerManager.Instance.DoDeleteData();
        UIController.Instance.InitUIAccountDeleted();
        Hide();
    }
}
