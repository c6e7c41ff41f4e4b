namespace Lumaren.Game;

/// <summary>A letter in the list: who has written, what about, and whether it has been read.</summary>
public sealed class EmailItem : Box
{
    private const float Height = 104;
    private const float Width = 548;

    /// <summary>Titles can be long, and shrink to this size.</summary>
    internal const float Least = 14;

    private readonly Frame _paper = new("upgrades/card", (80, 80));
    private readonly Dot _new = new();

    /// <param name="mail">The letter.</param>
    /// <param name="chosen">The player wants to read it.</param>
    public EmailItem(EmailData mail, Action<EmailItem> chosen) : base("Mail" + Words.Digits(mail.id), (Width, Height))
    {
        emailData = mail;
        var words = new Box("Words", (414, Height - 12), at: (104, 0), anchor: Anchor.Left)
        {
            Line("", Lettering.Body with { Weight = Weight.Heavy }, mail.title, (414, 44), (0, 20), Anchor.Left),
            Line("", Lettering.Small with { Colour = Palette.Quiet }, mail.Sender, (270, 34), (0, -24), Anchor.Left),
            Line("", Lettering.Small with { Colour = Palette.Quiet }, mail.time_send, (150, 34), (0, -24), Anchor.Right),
        };
        Add(new Button { Tapped = () => chosen(this) }.Grows(words));
        Add(_paper);
        Add(new Icon(PictureOf(mail.Type), 68, at: (20, 0), anchor: Anchor.Left));
        Add(words);
        Add(_new);
        UpdateUI();
    }

    public EmailData emailData { get; }

    /// <summary>Lies open beside the list.</summary>
    public bool IsChosen { get; private set; }

    public void Select()
    {
        IsChosen = true;
        UpdateUI();
    }

    public void Unselect()
    {
        IsChosen = false;
        UpdateUI();
    }

    public void UpdateUI()
    {
        _paper.Picture = Pictures.Get(IsChosen ? "upgrades/card-best" : "upgrades/card");
        _new.Active = !IsChosen && emailData.is_read != 1;
    }

    private static string PictureOf(EMAIL_TYPE type) => type switch
    {
        EMAIL_TYPE.GIFT => "ui/gift",
        EMAIL_TYPE.IMPORTANT => "ui/info",
        EMAIL_TYPE.FORCESET => "ui/gear",
        _ => "ui/mail",
    };

    /// <summary>What people write is no term.</summary>
    private static Caption Line(string term, Lettering look, string text, (float, float) size, (float, float) at, Anchor side)
    {
        var line = new Caption(term, look, size, at, side, side);
        line.Label.Text = text;
        (line.Label.LeastSize, line.Label.Wrap) = (Least, true);
        return line;
    }
}
