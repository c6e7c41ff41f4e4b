/*
 * Shows warnings of every type and checks their words, their size in three languages and their
 * buttons. UIController opens them, and Popup then reads the current one, so it must be called
 * while a warning is open.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class WarningTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_warning_says_something_and_a_second_one_takes_its_place()
    {
        foreach (var type in Enum.GetValues<WARNING_TYPE>())
        {
            // None is closed in between, so the single popup at the end proves that each one
            // replaced the last.
            UIController.Instance.ShowWarning(type);
            Assert.True(Words.Knows(Popup().txtContent.Term), type.ToString());
        }
        Assert.Single(UIController.Instance.OpenPopups);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Every_warning_has_room_in_every_language(string language)
    {
        Words.Language = language;
        foreach (var type in Enum.GetValues<WARNING_TYPE>())
        {
            UIController.Instance.ShowWarning(type);
            // A short run lets the new text be laid out before it is measured.
            _game.Run(0.02);
            foreach (var label in Popup().Object.FindAll<Label>().Where(static label => label.IsOn))
            {
                var (text, room) = (label.ContentSize, ((Box)label.Object).Size);
                // One unit of tolerance: in a box 200 wide, a text of 201 passes and one of 202
                // fails.
                Assert.True(text.X <= room.X + 1 && text.Y <= room.Y + 1, $"\"{label.Text}\" takes {text} of {room}");
            }
        }
    }

    [Fact]
    public void A_warning_names_its_number_and_one_from_the_mailbox_closes_without_a_button()
    {
        UIController.Instance.InitUIWarning(popup => popup.SetTextContent(WARNING_TYPE.UNLOCK_AT, 12));
        Assert.Contains("12", Popup().txtContent.Text, StringComparison.Ordinal);
        // The same popup gets another text, so its OK button has to disappear after it was opened.
        // The wait below is for the cross, which does not respond while a popup is opening.
        Popup().SetTextContent(WARNING_TYPE.WARNING_MAILBOX_COIN, 0);
        Assert.False(Popup().btnOK.Active);
        _game.Run(0.4);
        _game.Tap("ui/close-white");
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    private static WarningController Popup() => UIController.Instance.currentPopup!.Get<WarningController>()!;
}
