/*
 * Builds the letter box and can fill it with three letters for show. Page stores the list, the
 * open letter and the sign for an empty box in a new MailManage, and RefreshData later decides
 * which of them are seen. ShowSample goes the same way as real letters do: it replaces the shared
 * datas and has the box list them.
 */
namespace Lumaren.Game;

public sealed partial class MailManage
{
    /// <summary>The letter box as a page, for every screen that has one.</summary>
    public static Box Page((float X, float Y) at = default)
    {
        // The box itself is a child of the page as well, beside the parts that it looks after.
        var box = new MailManage();
        return new Box("Mailbox", (1340, 640), at)
        {
            box,
            new ScrollList((606, 640), new Column(16) { Padding = new(10, 10, 0, 10) }, anchor: Anchor.Left).Into(out box._target),
            EmailDetail.Page(at: (0, 0), Anchor.Right).Into(out box._mailDetail),
            new Box("Nothing")
            {
                new Halo(220, at: (0, 60)),
                new Icon("offers/mail", 150, at: (0, 60)),
                new Caption("Social/no_message", Lettering.Heading, (800, 60), at: (0, -110)),
            }.Into(out box._nothing),
        };
    }

    /// <summary>Some letters as they come from the server.</summary>
    internal static void ShowSample()
    {
        // Covers three cases: two gifts and an end, one gift without an end, and a letter already
        // read that brings nothing.
        datas =
        [
            new() { id = 1, email_type = 1, sent_by = Word("Mail/from_villagers"), title = Word("Mail/winter"), content = Word("Mail/winter_text"), time_send = "2026/12/20", expire_time = DateTimeUtils.ToStringFormatExact(DateTimeUtils.After(TimeUtils.StableServerTime, 800_000)), gift = """[{ "type": 2, "quantity": 5 }, { "type": 4, "quantity": 1800 }]""" },
            new() { id = 2, email_type = 1, sent_by = Word("MapNavigation/gym_name2"), title = Word("Mail/ward2"), content = Word("Mail/ward2_text"), time_send = "2026/12/02", gift = """[{ "type": 1, "quantity": 300 }]""" },
            new() { id = 3, is_read = 1, sent_by = Word("MapNavigation/gym_name1"), title = Word("Mail/welcome"), content = Word("Mail/welcome_text"), time_send = "2026/11/30" },
        ];
        // Comes after datas is set, because RefreshData lists what it finds there. A box must be
        // enabled by now: OnEnable sets instance, and OnDisable clears it.
        instance!.RefreshData();

        static string Word(string term) => I18nExtension.GetTextI18n(term);
    }
}
