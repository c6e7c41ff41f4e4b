namespace Lumaren.Game;

/// <summary>Shows how far the player has come here and elsewhere, and lets him keep one of both.</summary>
public sealed partial class ConfirmLogin : OneScreen<ConfirmLogin>
{
    private readonly ProgressSide _server = new("KeepServer");
    private readonly ProgressSide _local = new("KeepLocal");

    private Caption _question = null!;
    private Action? _unanswered;

    /// <summary>Each action follows when its side is kept, and the last one if the card goes before that.</summary>
    /// <param name="canLeave">The player may close it without an answer.</param>
    /// <param name="stays">By this name the other one stays; empty if it is gone.</param>
    public void ShowInfo(
        Action keepServer, StorageData server, Action keepLocal, StorageData local, Action unanswered, bool canLeave = false, string stays = "")
    {
        _unanswered = unanswered;
        btnClose!.Object.Active = canLeave;
        // "mia 2" stands in one line.
        _question.Label.SetTextI18n(
            stays.Length > 0 ? "ConfirmLogin/Stays" : canLeave ? "ConfirmLogin/Both" : "ConfirmLogin/Content", I18nExtension.Text(stays.Replace(' ', '\u00a0')));
        _server.Show(server, TimeOf(server), () => Keep(keepServer));
        // A copy that came late looks newer than it is. Beside it, this one must not look older.
        _local.Show(local, server.isArrival ? TimeUtils.StableLocalTime : TimeOf(local) ?? TimeUtils.StableLocalTime, () => Keep(keepLocal));
        if (local.IsFarBehind(server))
        {
            Run(_local.HoldBack());
        }
        else if (stays.Length == 0 && server.IsFarBehind(local))
        {
            Run(_server.HoldBack());
        }
        TutorialManage.Instance?.StopOnTutorials();
    }

    /// <summary>Without a button that closes it, it can only be answered.</summary>
    public override void OnBackKey()
    {
        if (btnClose!.Object.Active)
        {
            base.OnBackKey();
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        var unanswered = _unanswered;
        _unanswered = null;
        unanswered?.Invoke();
    }

    private static DateTime? TimeOf(StorageData side) =>
        DateTimeUtils.TryParseExactFormat(side.lastTimeSync, out var time) ? TimeUtils.ToLocal(time) : null;

    private void Keep(Action side)
    {
        if (!IsRead)
        {
            // A hand that clicks on and on has not stopped to read what it would give up.
            MarkUnread();
            return;
        }
        _unanswered = null;
        OnHide(false);
        side();
    }
}
