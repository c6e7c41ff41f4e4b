/*
 * Shows a request to join the team, with a button to refuse and one to accept. Both buttons lead
 * to Answer, which asks the server through ChatController rather than over the team's channel.
 * When the server agrees, the request's number goes to OnTeamHasRemoveEvent; otherwise the card
 * stays as it is.
 */
namespace Lumaren.Game;

/// <summary>Somebody wants to come in. Only the leader sees it, and decides.</summary>
public sealed class ItemMsgAcceptTeam : MessageItemBase
{
    /// <summary>
    /// Fixed, as no text here changes the card's size: 6 above, the card's 108 and 10 below.
    /// </summary>
    public const float Height = 124;

    private readonly Label txtName;

    public ItemMsgAcceptTeam() : base(isMine: false)
    {
        var name = new Caption("", Lettering.Small with { Colour = Palette.DeepTeal }, (340, 36), at: (138, 20), anchor: Anchor.Left, align: Anchor.Left);
        txtName = name.Label;
        txtName.LeastSize = LeastNameSize;
        Add(new Box("Card", (800, 108), at: (FaceRoom - 4, -6), anchor: Anchor.TopLeft)
        {
            new Frame("chat/card-join", (200, 112)),
            AskPanel.PictureOf("chat/ask-join", 84, (16, 0), Anchor.Left),
            name,
            new Caption("Social/Wants_in", Lettering.Body, (356, 40), at: (138, -16), anchor: Anchor.Left, align: Anchor.Left),
            new PushButton("", ButtonColour.Coral, "ui/close-white", (136, 88), at: (-164, 0), anchor: Anchor.Right) { Name = "TurnAway", Buys = () => Answer("team_request_reject", "APITeamRequestReject") },
            new PushButton("", ButtonColour.Green, "ui/check-white", (136, 88), at: (-16, 0), anchor: Anchor.Right) { Name = "LetIn", Buys = () => Answer("team_request_accept", "APITeamRequestAccept") },
        });
    }

    protected override void UpdateUi() => txtName.Text = data.Who;

    /// <summary>The request goes when the server agrees. Until then, and if it does not, the leader goes on.</summary>
    private void Answer(string protocol, string reportedAs)
    {
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        // Both are kept before asking, because ChatList may give this box another line before the
        // reply comes. If the leader answered request 12 and the box now shows 15, 12 is still the
        // one removed.
        var (line, chat) = (data.request_id, ChatController.instance);
        chat?.Ask<APIResultBase>(
            new Question(protocol, ("user_id_request", data.user_id), ("team_id", DataManager.Instance.m_DataSocial.TeamID)) { Name = reportedAs },
            reply =>
            {
                if (reply.IsSucessRequest())
                {
                    chat.OnTeamHasRemoveEvent([line]);
                }
            },
            static () => Log.Info("Nobody has heard what the leader says to the newcomer."));
    }
}
