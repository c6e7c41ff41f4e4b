namespace Lumaren.Game;

/// <summary>Asks once before an account goes. No way leads here: <see cref="AboutUser"/> lets nobody do that in haste.</summary>
public sealed partial class WarningDeleteData : OneScreen<WarningDeleteData>
{
    private void OnClickBtnOK()
    {
        OnHide(true);
        APIServerManager.Instance.DeleteAccount(static _ => { });
    }
}
