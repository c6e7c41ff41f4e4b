/*
 * Builds the two looks of the confirmation popup: a message with a figure, and a card with a field
 * in which a yes is written. Both must fill txtContent, txtName, btnNo and btnCancel, since SetUI
 * writes to them without a null check. The field exists in the hand-over card alone, so enterYes
 * stays null in the other. The text and the meaning of a yes come later, through SetUI.
 */
namespace Lumaren.Game;

public sealed partial class NoticeSocial
{
    public Label txtContent = null!;

    /// <summary>Whom it is about, above the question.</summary>
    public Label txtName = null!;
    /// <summary>
    /// Despite its name this is the button that agrees: Yes() stores it here, and SetUI labels it
    /// "Common/Yes" or "Common/OK".
    /// </summary>
    public PushButton btnCancel = null!;
    public PushButton btnNo = null!;

    /// <summary>Here the player writes his yes, where one is needed.</summary>
    public TextField? enterYes;

    [Template("Prefabs/UI/Social/NoticeSocial")]
    internal static SceneObject Template() => new NoticeSocial().Screen("think");

    [Template("Prefabs/UI/Social/HandOverPopup")]
    internal static SceneObject HandOverTemplate()
    {
        var popup = new NoticeSocial();
        return new PopupScreen(popup, new Card("Social/Notice", (660, 480))
        {
            popup.Name(152),
            new Caption("", Lettering.Heading, (580, 130), at: (0, 80)).Into(out popup.txtContent),
            new InputField(400, 12, at: (0, -40)) { Name = "EnterYes" }.Into(out popup.enterYes),
            new Box("Buttons", (560, 84), at: (0, 34), anchor: Anchor.Bottom)
            {
                new Row(20) { Align = Anchor.Centre },
                popup.No(),
                popup.Yes(),
            },
        });
    }

    [Sample("Prefabs/UI/Social/NoticeSocial")]
    internal static void Sample(NoticeSocial popup) => popup.SetUI("Social/LeaveTeam2", TypeNotice.LeaveTeam, 0);

    [Sample("Prefabs/UI/Social/HandOverPopup")]
    internal static void HandOverSample(NoticeSocial popup) => popup.SetUI("Social/Assign_target", TypeNotice.HandOver, 2, TeamSamples.Players[0].name);

    private Caption Name(float height)
    {
        var name = new Caption("", Lettering.Heading with { Colour = Palette.DeepTeal }, (480, 44), at: (0, height)).Into(out txtName);
        txtName.LeastSize = EmailItem.Least;
        return name;
    }

    /// <summary>
    /// SetUI calls this for KickMember, where the name stands above the question. The sizes are set
    /// outright and not added to, so a second call changes nothing more. The casts need the text to
    /// sit in a Box whose direct parent is the card.
    /// </summary>
    private void MakeRoomForName()
    {
        var question = (Box)txtContent.Object;
        (question.Size, question.At) = (new(480, 80), new(0, -66));
        var card = (Box)question.Parent!;
        card.Size = card.Size with { Y = 490 };
    }

    private PushButton No() => new PushButton("Common/No", ButtonColour.Blue) { Name = "TeamNo", Tapped = () => OnHide(true) }.Into(out btnNo);

    /// <summary>
    /// The lambda looks up _yes when tapped. Handing over _yes itself would bind the empty action
    /// that it holds while the popup is being built, before SetUI has chosen one.
    /// </summary>
    private PushButton Yes() => new PushButton("Common/OK") { Name = "TeamYes", Tapped = () => _yes() }.Into(out btnCancel);

    private PopupScreen Screen(string pose)
    {
        var message = new Message("Social/Notice", "ui/team", "", pose)
        {
            Buttons =
            {
                No(),
                Yes(),
            },
        };
        // The message makes its own text, so the label is taken from it here, while the hand-over
        // card creates a caption for it.
        txtContent = message.Text;
        message.Card.Add(Name(2));
        return new PopupScreen(this, message);
    }
}
