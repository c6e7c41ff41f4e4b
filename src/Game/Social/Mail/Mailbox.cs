namespace Lumaren.Game;

/// <summary>The letter box as a screen of its own.</summary>
public sealed class Mailbox : PopWindowsBase
{
    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Social/UIMailbox")]
    internal static SceneObject Template() => new PopupScreen(new Mailbox(), new Card("Mail/Title", (1440, 760), at: (0, -40))
    {
        MailManage.Page(at: (0, -24)),
    });

    [Sample("Prefabs/UI/Social/UIMailbox")]
    internal static void Sample(Mailbox popup) => MailManage.ShowSample();

    /// <summary>What has been read or taken meanwhile counts on the map too.</summary>
    public override void Hide()
    {
        base.Hide();
        MapController.Instance?.GetListMail();
    }
}
