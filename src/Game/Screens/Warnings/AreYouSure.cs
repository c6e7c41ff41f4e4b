namespace Lumaren.Game;

/// <summary>Asks once more before the player gives something up.</summary>
public sealed partial class AreYouSure : PopWindowsBase
{
    public Button btnYes = null!;
    public Button btnNo = null!;

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        btnYes.Clicked += OnClickBtnYes;
        btnNo.Clicked += OnClickBtnNo;
    }

    protected override void RemoveButtonEvents()
    {
        base.RemoveButtonEvents();
        btnYes.Clicked = null;
        btnNo.Clicked = null;
    }

    /// <summary>Nothing follows: whoever asked waits for a no.</summary>
    private void OnClickBtnYes()
    {
        AudioManager.PlaySoundClickBtn();
        OnHide(false);
    }

    private void OnClickBtnNo()
    {
        AudioManager.PlaySoundClickBtn();
        OnClickBtnClose();
    }
}
