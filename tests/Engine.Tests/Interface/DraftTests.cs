/*
 * Checks what becomes of a draft, text that an input method is still composing, when it is shown,
 * taken, or cut short by leaving the field. The constructor places a name and a password field,
 * counts calls of ForgetDraft in _forgotten and starts writing in the name. Drafts go in through
 * Draft, chosen text through _finger.Write, and the tests compare both fields with the count.
 */
namespace Lumaren.Engine.Tests;

public sealed class DraftTests : EngineTests
{
    private readonly Finger _finger;
    private readonly TextField _name = new(new Label { Align = Anchor.Left }) { MaxLength = 4 };
    private readonly TextField _password = new(new Label()) { IsSecret = true };
    private int _forgotten;

    public DraftTests()
    {
        _finger = new Finger(_world);
        _world.Input.ForgetDraft = () => _forgotten++;
        World.Place(new ScreenCanvas("Sign in")
        {
            new Box("Name", size: (300, 60), at: (0, 100)) { _name },
            new Box("Password", size: (300, 60)) { _password },
        });
        _name.StartWriting();
    }

    [Fact]
    public void The_system_learns_where_a_draft_begins()
    {
        _finger.Write("ab");
        var (top, foot) = _world.WritingPlace!.Value;
        var edge = _world.Camera.ToWindow(Vector2.Transform(new(-150, 0), _name.Object.Matrix));
        Assert.InRange(edge.Y, top.Y, foot.Y);
        // The place must lie just inside the left edge, and a draft must not push it along: it
        // marks the draft's beginning, not its end.
        Assert.InRange(top.X, edge.X + 1, edge.X + 100);
        Draft("さくら");
        Assert.Equal(top.X, _world.WritingPlace!.Value.Top.X, 3f);
    }

    [Theory]
    [InlineData]
    [InlineData("さくら")]
    [InlineData("さく", "ら")]
    public void A_field_that_is_left_keeps_its_draft_once_whatever_the_system_sends_late(params string[] late)
    {
        Draft("さ", "さくら");
        // Leaving the field writes the draft into it and calls ForgetDraft once. Text that still
        // arrives for that draft, whole or in pieces, must not land in the password.
        _finger.Tap(_password.Object);
        Draft("");
        Array.ForEach(late, _finger.Write);
        Assert.Equal(("さくら", "", 1), (_name.Text, _password.Text, _forgotten));

        // Now she means the same word once more, and takes it herself.
        Draft("さ", "さくら");
        _finger.Write("さくら");
        Draft("");
        _finger.Tap(_name.Object);
        Assert.Equal(("さくら", "さくら", 1), (_name.Text, _password.Text, _forgotten));

        // Another window takes the keyboard, and there is room for one more sign.
        _finger.Press(Key.End);
        // Three of the name's four places are taken, so only the first sign of this draft is kept.
        Draft("んぼ");
        _world.Input.KeepDraft();
        Draft("");
        Assert.Equal(("さくらん", "さくら", 2), (_name.Text, _password.Text, _forgotten));
    }

    [Fact]
    public void A_letter_typed_after_a_draft_of_the_same_letter_counts()
    {
        Draft("a");
        _finger.Tap(_password.Object);
        // HearKey tells of a real key, so the same letter is no longer taken for late text of the
        // draft.
        _world.Input.HearKey();
        _finger.Write("a");
        Assert.Equal(("a", "a"), (_name.Text, _password.Text));
    }

    [Fact]
    public void A_password_shows_its_draft_until_it_is_taken()
    {
        var seen = _password.Object.Find<Label>()!;
        _finger.Tap(_password.Object);
        _finger.Write("ab");
        _finger.Press(Key.Left);
        Draft("ねこ");
        // The draft stays readable between the dots for a and b. Once taken, it is hidden as well.
        Assert.Equal("•ねこ•", seen.Text);
        _finger.Write("ねこ");
        Assert.Equal(("aねこb", "••••"), (_password.Text, seen.Text));
    }

    private void Draft(params string[] drafts)
    {
        foreach (var draft in drafts)
        {
            _world.Input.Post(new DraftEvent(draft));
            _finger.Rest(0.02f);
        }
    }
}
