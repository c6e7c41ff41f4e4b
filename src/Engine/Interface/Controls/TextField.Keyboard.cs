/*
 * Turns the input events that reach a text field into changes of its text, caret and draft. Hear
 * sorts each event and returns whether it is used up; most keys go on to Press, which moves the
 * caret, edits or leaves the field. Typing, pasting, cutting and erasing all end in Replace, which
 * cleans and shortens what comes in, sets the caret and reports a real change. All of this needs
 * the caret that OnCreate makes.
 */
using System.Globalization;

namespace Lumaren.Engine;

// What the keyboard does while the player writes.
public sealed partial class TextField
{
    /// <summary>Takes what is meant for the text; false leaves it to the game.</summary>
    internal bool Hear(InputEvent input)
    {
        switch (input)
        {
            case TextEvent typed:
                Sketch("");
                Write(typed.Text);
                return true;
            case DraftEvent draft:
                Sketch(draft.Text);
                return true;
            // Comes before the other keys, so Enter or Back during a draft neither submits nor
            // leaves.
            case KeyEvent when Draft.Length > 0:
                // It chooses among the signs.
                return true;
            case KeyEvent { Key: Key.Back } when _text == _before:
                // Nothing is written that could be meant, so it closes the screen.
                StopWriting();
                return false;
            case KeyEvent pressed:
                Press(pressed.Key);
                return true;
            default:
                return false;
        }
    }

    private void Sketch(string draft)
    {
        // A draft takes the place of what is marked, which must go first because Show inserts the
        // draft at the caret.
        if (draft.Length > 0)
        {
            Write("");
        }
        Draft = draft;
        Show();
    }

    private void Press(Key key)
    {
        var caret = _caret!;
        var clipboard = World.Current.Input.Clipboard;
        switch (key)
        {
            case Key.Back:
                StopWriting();
                break;
            case Key.Enter:
                // Writing ends before the call, since GoOn takes the keyboard only when nobody has
                // it.
                StopWriting();
                Submitted?.Invoke(_text);
                break;
            case Key.Tab:
                NextField().StartWriting();
                break;
            case Key.Left:
                Go(caret.HasSelection ? caret.First : Previous(caret.To));
                break;
            case Key.Right:
                Go(caret.HasSelection ? caret.Last : Next(caret.To));
                break;
            case Key.Home or Key.Up:
                Go(0);
                break;
            case Key.End or Key.Down:
                Go(_text.Length);
                break;
            case Key.SelectAll:
                MarkAll();
                break;
            case Key.Erase:
                // At the start Previous gives 0, so nothing is erased.
                Replace(caret.HasSelection ? caret.First : Previous(caret.To), caret.Last, "");
                break;
            case Key.Delete:
                Replace(caret.First, caret.HasSelection ? caret.Last : Next(caret.To), "");
                break;
            case Key.Copy or Key.Cut when caret.HasSelection && !IsSecret:
                clipboard.Text = _text[caret.First..caret.Last];
                if (key == Key.Cut)
                {
                    Write("");
                }
                break;
            case Key.Paste:
                Write(clipboard.Text);
                break;
        }
        caret.KeepInSight();
    }

    /// <summary>The next field of this screen, in the order in which they were placed; after the last one comes the first.</summary>
    private TextField NextField()
    {
        var screen = Object;
        while (screen.Get<Canvas>() is null && screen.Parent is { } above)
        {
            screen = above;
        }
        var fields = screen.FindAll<TextField>().Where(static each => each.IsOn).ToList();
        // Of three fields, the last has index 2, and (2 + 1) % 3 leads to 0; a lone field gets
        // itself.
        return fields[(fields.IndexOf(this) + 1) % fields.Count];
    }

    private void Go(int index) => _caret!.Put(index, index);

    private void Write(string text) => Replace(_caret!.First, _caret.Last, text);

    private void Replace(int from, int to, string text)
    {
        // Line breaks become spaces before control characters are dropped, or "a\nb" would end as
        // "ab".
        text = string.Concat(text.ReplaceLineEndings(" ").Where(static letter => !char.IsControl(letter)));
        if (MaxLength > 0)
        {
            // What is replaced frees its room: with MaxLength 10, 8 chars written and 3 of them
            // marked, 10 - (8 - 3) leaves 5.
            text = Begin(text, Math.Max(0, MaxLength - (_text.Length - (to - from))));
        }
        var changed = string.Concat(_text.AsSpan(0, from), text, _text.AsSpan(to));
        // Done even if the text stays the same, so that the marking still ends.
        Go(from + text.Length);
        if (changed != _text)
        {
            _text = changed;
            Show();
            Changed?.Invoke(changed);
        }
    }

    /// <summary>As much of a text as has room. Half a letter is none.</summary>
    private static string Begin(string text, int room)
    {
        // Goes by whole text elements: with room 3, "ab" and an emoji of two chars would reach 4,
        // so "ab" is kept.
        var end = 0;
        while (end < text.Length && end + StringInfo.GetNextTextElementLength(text, end) is var next && next <= room)
        {
            end = next;
        }
        return text[..end];
    }
}
