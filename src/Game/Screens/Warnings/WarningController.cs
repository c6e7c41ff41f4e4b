/*
 * Puts a warning into words and reacts to its OK button. SetTextContent remembers the type, looks
 * up its term with TermOf, hands it to Say and adapts the button; OnClickBtnOK later reads the
 * remembered type. Say alone changes only the text, so the type and the button stay as they were.
 */
namespace Lumaren.Game;

/// <summary>Tells the player what went wrong or what is still missing.</summary>
public sealed partial class WarningController : PopWindowsBase
{
    public PushButton btnOK = null!;
    public Label txtContent = null!;

    /// <summary>
    /// Read again when OK is tapped. Until SetTextContent runs it is 0, which is no member of
    /// WARNING_TYPE, so OK then merely closes the popup.
    /// </summary>
    private WARNING_TYPE _type;

    /// <param name="warningType">What to say.</param>
    /// <param name="number">The number that some warnings name: a level, a length.</param>
    public void SetTextContent(WARNING_TYPE warningType, int number)
    {
        _type = warningType;
        // The number goes along with every type, also where the warning names none. UNLOCK_AT with
        // 12 becomes the term "Unlock_at" with the number 12.
        Say(TermOf(warningType), number);
        btnOK.Colour = warningType == WARNING_TYPE.NAME_LENGHT ? ButtonColour.Coral : ButtonColour.Green;
        // The two mailbox warnings have no OK button, so OnClickBtnOK cannot be reached from them.
        btnOK.Active = warningType is not (WARNING_TYPE.WARNING_MAILBOX_COIN or WARNING_TYPE.WARNING_MAILBOX_HEART);
    }

    /// <summary>Says something else, which may name a number.</summary>
    public void Say(string term, int number = 0) => txtContent.SetTextI18n(term, I18nExtension.Number(number));

    /// <summary>Whoever has to decorate first finds the decorations behind the warning.</summary>
    private void OnClickBtnOK()
    {
        if (_type == WARNING_TYPE.WARNING_DECOR)
        {
            // Without a map controller this step is skipped, and the popup still closes.
            MapButtonController.Instance?.ClickBtnDevice();
        }
        OnHide(true);
    }

    /// <summary>
    /// NO_INTERNET_PURCHASE has no arm of its own and gets its term from the last one. So does a
    /// new member that is added without an arm: it would speak of the internet.
    /// </summary>
    private static string TermOf(WARNING_TYPE type) => type switch
    {
        WARNING_TYPE.NO_INTERNET => "No_internet_content2",
        WARNING_TYPE.UNLOCK_AT => "Unlock_at",
        WARNING_TYPE.NAME_LENGHT => "EditProfile/Name_lenght",
        WARNING_TYPE.PURCHASE_CANCELED => "Warning/Purchase_failed",
        WARNING_TYPE.NO_MAIL => "Social/no_message",
        WARNING_TYPE.SERVER_ERROR => "Social/Server_error",
        WARNING_TYPE.CANT_CLAIM_GIFT_EVENT => "EventRacing/Notice",
        WARNING_TYPE.SERVER_ERROR_EVENTRACING => "EventRacing/Server_error_Racing",
        WARNING_TYPE.WARNING_DECOR => "TutorialGamePlay/Complete_deco",
        WARNING_TYPE.WARNING_LOGOUTFB => "Content_Notice_Facebook",
        WARNING_TYPE.WARNING_SOCKET => "Social/UNEXPECTED_ERROR_MSG",
        WARNING_TYPE.Chat_Msg_Input => "Social/TipText_Chat_Msg_Input",
        WARNING_TYPE.Chat_Msg_Long => "Social/TipText_Chat_Msg_Long",
        WARNING_TYPE.Member_Notice => "Social/Member_Notice",
        WARNING_TYPE.TeamName_Notice1 => "Social/TeamName_Notice1",
        WARNING_TYPE.TeamName_Notice2 => "Social/TeamName_Notice2",
        WARNING_TYPE.Name_Notice => "Social/Name_Notice",
        WARNING_TYPE.Try_Again1 => "Social/Try_Again1",
        WARNING_TYPE.SERVER_ERROR_EmergencyRush => "EmergencyRush/Server_error_Racing",
        WARNING_TYPE.CANT_CLAIM_GIFT_EmergencyRush => "EmergencyRush/Notice",
        WARNING_TYPE.WARNING_MAILBOX_COIN => "Social/Infor_BtnCoin",
        WARNING_TYPE.WARNING_MAILBOX_HEART => "Social/Infor_BtnHeart",
        _ => "No_internet_content1",
    };
}
