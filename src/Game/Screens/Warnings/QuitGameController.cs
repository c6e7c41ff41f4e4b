namespace Lumaren.Game;

/// <summary>Asks whether the player wants to leave the game.</summary>
public sealed partial class QuitGameController : PopWindowsBase
{
    public Button btnCancel = null!;
    public Button btnQuit = null!;

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        btnCancel.Clicked += OnClickBtnCancel;
        btnQuit.Clicked += OnClickBtnQuit;
    }

    protected override void RemoveButtonEvents()
    {
        base.RemoveButtonEvents();
        btnCancel.Clicked = null;
        btnQuit.Clicked = null;
    }

    private void OnClickBtnCancel()
    {
        AudioManager.PlaySoundClickBtn();
        OnHide(false);
    }

    private static void OnClickBtnQuit()
    {
        AudioManager.PlaySoundClickBtn();
        World.Current.Close();
    }
}
