/*
 * Shows the questions, writes the chosen answer and looks up what the player asks. The service
 * opens the book and enters itself as _service before anything is shown. Ask empties the list and
 * passes the question to LookUp, which replies after a pause: into the book if one is open, or
 * else into _reply, where it waits for ShowConversation.
 */
namespace Lumaren.Game;

/// <summary>
/// Questions on the left page, the answer on the right one. Whoever asks in his own words gets the answers that fit, and hears
/// that nobody sits behind the book.
/// </summary>
public sealed partial class HelpBook : OneScreen<HelpBook>
{
    /// <summary>
    /// Shared by all questions; List only reads what it gets, so nothing may be added to it.
    /// </summary>
    private static readonly List<HelpEntry> s_none = [];

    private Service _service = null!;

    protected override bool CoversMap => true;

    private static List<HelpEntry> Entries => TableReader.Read<List<HelpEntry>>("HelpBook");

    /// <summary>Whoever opens it to ask something writes at once.</summary>
    public override void Show()
    {
        base.Show();
        field.StartWriting();
    }

    private void ShowAll()
    {
        List(Entries);
        Write("Help/Welcome", "Help/Hint");
    }

    /// <summary>Whoever has found nothing tries other words.</summary>
    private void Ask()
    {
        var question = field.Text.Trim();
        // Blanks alone ask nothing; the field just takes the cursor again.
        if (question.Length > 0)
        {
            field.Text = "";
            txtHeading.Text = question;
            txtAnswer.Text = "…";
            List(s_none);
            _service.LookUp(question);
        }
        field.StartWriting();
    }

    private void ShowReply(string question, List<HelpEntry> found)
    {
        List(found);
        // The player's own words go in as Text, while the line below sets a Term, which is a key
        // to be translated.
        txtHeading.Text = question;
        txtAnswer.Term = found.Count > 0 ? "Help/Found" : "Help/Nothing";
    }

    private void List(List<HelpEntry> entries)
    {
        // Offers the way back only when something is missing: with 12 entries in the table, 4
        // found ones show the button and all 12 hide it.
        btnAll.Active = entries.Count < Entries.Count;
        UIUtils.Destroy(list.Items);
        foreach (var entry in entries)
        {
            list.Items.Add(new HelpRow(entry, () => Write(entry)));
        }
        list.View.VerticalPosition = 1;
    }

    private void Write(HelpEntry entry) => Write("Help/" + entry.Question, "Help/" + entry.Answer);

    private void Write(string heading, string text) => (txtHeading.Term, txtAnswer.Term) = (heading, text);

    /// <summary>The service behind the book. It takes a moment to look something up; an answer waits for whoever has left.</summary>
    public sealed class Service : ISupportChat
    {
        private const float Pause = 0.8f;

        private Action<int>? _counted;
        /// <summary>
        /// Holds one reply, null if none waits; a later one replaces it.
        /// </summary>
        private (string Question, List<HelpEntry> Found)? _reply;

        public SupportUser? User { get; private set; }

        public void Start(Action<int> counted)
        {
            _counted = counted;
            // Reports a reply that is already waiting, since LookUp may have stored it before
            // anybody listened.
            counted(_reply is null ? 0 : 1);
        }

        public void SetUser(SupportUser user) => User = user;

        public void ShowAnswers() => Open(static book => book.ShowAll());

        public void ShowAnswer(int question) => Open(book =>
        {
            // Comes first, so that an unknown ID still leaves the full list and the welcome.
            book.ShowAll();
            if (Entries.Find(each => each.ID == question) is { } entry)
            {
                book.Write(entry);
            }
        });

        public void ShowConversation(string welcome) => Open(book =>
        {
            book.ShowAll();
            book.Write("Help/Welcome", welcome);
            // This pattern does not match null, so without a waiting reply the welcome stays.
            if (_reply is var (question, found))
            {
                book.ShowReply(question, found);
                // Cleared once shown, or the same reply would come up again and Start would still
                // count it.
                _reply = null;
            }
        });

        internal void LookUp(string question) => UIController.Instance.InvokeSafe(() =>
        {
            var found = HelpIndex.Find(Entries, question);
            // Checked after the pause, not when the question was asked, as the book may have been
            // closed or opened again meanwhile.
            if (Instance is { } book)
            {
                book.ShowReply(question, found);
            }
            else
            {
                _reply = (question, found);
                _counted?.Invoke(1);
            }
        }, Pause);

        private void Open(Action<HelpBook> show) => UIController.Instance.Open<HelpBook>("Prefabs/UI/Map/UIHelpBook", book =>
        {
            // Must precede show, and any question, because Ask uses the service without a check.
            book._service = this;
            book.txtUserID.SetTextI18n("Settings/YourID", I18nExtension.Text(User?.Id ?? ""));
            show(book);
        });
    }
}
