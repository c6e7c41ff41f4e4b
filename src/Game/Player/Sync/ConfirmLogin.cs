namespace Lumaren.Game;

/// <summary>Shows how far the player has come here and elsewhere, and lets him keep one of both.</summary>
public sealed partial class ConfirmLogin : OneScreen<ConfirmLogin>
{
    private readonly ProgressSide _server = new("KeepServer");
    private readonly ProgressSide _local = new("KeepLocal");

    /// <summary>Each action follows when its side is kept.</summary>
    public void ShowInfo(Action keepServer, StorageData server, Action keepLocal, StorageData local)
    {
        _server.Show(server, server.lastTimeSync, () => Keep(keepServer));
        _local.Show(local, DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime), () => Keep(keepLocal));
        TutorialManage.Instance?.StopOnTutorials();
    }

    private void Keep(Action side)
    {
        OnHide(false);
        side();
    }
}
