namespace Lumaren.Game;

/// <summary>Somebody asks for something: how much has come already, and a button for whoever can help.</summary>
public abstract class ItemRequest : MessageItemBase
{
    public const float Height = 124;

    private const float WidthOfOthers = 762;
    private const float OwnWidth = 680;

    private readonly Caption txtUsername;
    private readonly ProgressBar helpProgress;
    private readonly Caption _count;
    private readonly PushButton btnHelp;
    private readonly RoundButton btnInfo;

    /// <param name="isMine">The player asks.</param>
    /// <param name="card">The paper.</param>
    /// <param name="picture">What is asked for.</param>
    /// <param name="icon">What a help gives.</param>
    /// <param name="fill">How the bar fills up.</param>
    protected ItemRequest(bool isMine, string card, string picture, string icon, string fill) : base(isMine)
    {
        txtUsername = new("", Lettering.Body with { Weight = Weight.Heavy }, (isMine ? 400 : 366, 42), at: (138, 22), anchor: Anchor.Left, align: Anchor.Left);
        txtUsername.Label.LeastSize = LeastNameSize;
        var bar = isMine ? 246 : 196;
        var afterBar = 138 + bar + 10;
        helpProgress = new(bar, at: (138, -20), anchor: Anchor.Left, fill);
        _count = new("", Lettering.Body with { Weight = Weight.Heavy }, (124, 40), at: (afterBar + 46, -20), anchor: Anchor.Left, align: Anchor.Left);
        btnHelp = new PushButton("Social/Help", icon: icon, size: (216, 88), at: (-16, 0), anchor: Anchor.Right) { Name = "HelpTeam", Tapped = Help };
        btnInfo = new RoundButton("ui/mail", at: (-16, 0), anchor: Anchor.Right) { Name = "TeamMail", Tapped = ShowLetters };
        Add(new Box("Card", (isMine ? OwnWidth : WidthOfOthers, 108), at: (Inset - (isMine ? -4 : 4), -6), anchor: Side)
        {
            new Frame(card, (200, 112)),
            AskPanel.PictureOf(picture, 84, (16, 0), Anchor.Left),
            txtUsername,
            helpProgress,
            new Icon(icon, 40, at: (afterBar, -20), anchor: Anchor.Left),
            _count,
            btnHelp,
            btnInfo,
        });
    }

    /// <summary>Hides the button, since each player helps once.</summary>
    protected void HideHelp() => btnHelp.Active = false;

    protected PushButton HelpButton => btnHelp;

    protected abstract void Help();

    /// <summary>What others have given comes by letter.</summary>
    private static void ShowLetters() => UIController.Instance.InitUISetting(static settings => settings.SetUITabMail());

    /// <param name="term">Who asks for what.</param>
    /// <param name="come">How much has come.</param>
    /// <param name="all">How much can come.</param>
    protected void Show(string term, int come, int all)
    {
        txtUsername.Label.SetTextI18n(term, I18nExtension.Text(data.Name));
        helpProgress.Value = all > 0 ? (float)come / all : 0;
        _count.Label.Text = $"{Words.Digits(come)}/{Words.Digits(all)}";
        btnHelp.Active = data.CanHelp;
        btnInfo.Active = IsMine && data.accepted_number > 0;
    }
}
