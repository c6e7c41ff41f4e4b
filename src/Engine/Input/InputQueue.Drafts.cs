namespace Lumaren.Engine;

// A draft is kept by the system and not by a field: left alone, it would go on in the next one.
public sealed partial class InputQueue
{
    private string _draft = "";
    private string _kept = "";

    /// <summary>Makes the system forget a draft that has become text.</summary>
    public Action? ForgetDraft { get; set; }

    /// <summary>The player turns to something else, and means the draft as it stands.</summary>
    public void KeepDraft()
    {
        if (_draft.Length > 0)
        {
            _waiting.Enqueue(new TextEvent(_draft));
            (_kept, _draft) = (_draft, "");
            ForgetDraft?.Invoke();
        }
    }

    /// <summary>Whichever key went down, what is written from now on is new.</summary>
    public void HearKey() => _kept = "";

    /// <summary>Some systems send the draft that they forget once more as text, a long one in pieces.</summary>
    private bool IsEcho(InputEvent input)
    {
        if (input is not TextEvent { Text: var text } || !_kept.StartsWith(text, StringComparison.Ordinal))
        {
            return false;
        }
        _kept = _kept[text.Length..];
        return true;
    }

    private void FollowDraft(InputEvent input)
    {
        switch (input)
        {
            case DraftEvent { Text: var draft }:
                _draft = draft;
                _kept = draft.Length > 0 ? "" : _kept;
                break;
            case TextEvent:
                _draft = "";
                break;
            case PointerEvent { Action: PointerAction.Press }:
                KeepDraft();
                break;
        }
    }
}
