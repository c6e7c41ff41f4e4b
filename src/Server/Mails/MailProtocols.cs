/*
 * Answers the game's questions about mail from the player's box. Listing and counting both look
 * through BoxOf, which first stores the mails that are due, so even counting can write to the box.
 * Marking as read and claiming look for a stored mail only, and find a due one once the box has
 * been opened.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Lumaren.Server.Protocols;
using Lumaren.Server.Village;

namespace Lumaren.Server.Mails;

/// <summary>How players read their mail, and take what it brings.</summary>
internal sealed class MailProtocols(IMails mails, Occasions occasions, Translations texts, VillageNames names)
{
    public IEnumerable<Protocol> All =>
    [
        new("email_user_get", [], List) { TellsSaves = true },
        new("email_user_check_has_mail", [], Count),
        new("email_user_read", ["email_id"], call => Say(mails.MarkRead(call.Account, call.Number("email_id")))),
        new("email_user_claim_gift", ["email_id"], call => Say(mails.Claim(call.Account, call.Number("email_id")))),
    ];

    /// <summary>
    /// False means that no mail of this account fitted the id, or that its gift could not be taken.
    /// </summary>
    private static Answer Say(bool isDone) => isDone ? Answer.Yes() : Answer.No("mail");

    private Answer List(Call call)
    {
        var language = call.Header("Accept-Language");
        return Answer.Yes() with { Rows = new([.. BoxOf(call.Account).Select(mail => Write(mail, language))]) };
    }

    private Answer Count(Call call) => Answer.Yes(new()
    {
        ["has_email"] = BoxOf(call.Account).Count(static mail => !mail.IsRead),
        ["has_show_button"] = 1,
    });

    /// <summary>Whoever looks into the box finds everything there for which it was time.</summary>
    private IReadOnlyList<Mail> BoxOf(long account)
    {
        var box = mails.Read(account);
        // Compares by id alone and takes each id once: with 5 in the box and 5, 7, 7 due, only one
        // 7 is missing.
        var missing = occasions.DueFor(account).ExceptBy(box.Select(static mail => mail.Id), static mail => mail.Id).ToList();
        if (missing.Count == 0)
        {
            return box;
        }
        mails.Put(account, missing);
        // Read anew, since storing may leave out or remove mails, and the newest must come first.
        return mails.Read(account);
    }

    private JsonNode Write(Mail mail, string language)
    {
        var who = names.Read(mail.Letter.Who, language);
        var row = new JsonObject
        {
            ["id"] = mail.Id,
            ["email_type"] = mail.Letter.Kind,
            ["sent_by"] = texts.Say(language, mail.Letter.SentBy),
            ["title"] = Words.Fill(texts.Say(language, mail.Letter.Title), "0", who),
            ["content"] = Words.Fill(texts.Say(language, mail.Letter.Content), "0", who),
            ["time_send"] = mail.Sent.ToString(texts.Say(language, "Mail/DateFormat"), CultureInfo.InvariantCulture),
            ["is_read"] = mail.IsRead ? 1 : 0,
        };
        // The gift goes out as a string that holds JSON, not as a nested object; without one the
        // field is absent.
        if (mail.Letter.Gift is { } gift)
        {
            row["gift"] = gift;
        }
        // Whoever has asked in time may ask again.
        if (mail is { End: { } end, IsClaimed: false })
        {
            row["expire_time"] = end.Exact();
        }
        return row;
    }
}
