using System.Globalization;

namespace Lumaren.Engine;

/// <summary>
/// One line that the player writes. It stands on the box that the text may fill and shows it with the label it is given.
/// </summary>
public sealed partial class TextField(Label label) : TapArea
{
    private Caret? _caret;
    private readonly Colour _colour = label.Colour;
    private string _text = "";

    /// <summary>What stood here when the player came.</summary>
    private string _before = "";

    /// <summary>More is not taken; 0: any length.</summary>
    public int MaxLength { get; set; }

    /// <summary>What stands at the caret until the player has decided on its signs.</summary>
    internal string Draft { get; private set; } = "";

    /// <summary>Shown while nothing is written.</summary>
    public string Hint { get; set; } = "";

    /// <summary>Shows dots instead of letters, and lets nobody copy them.</summary>
    public bool IsSecret { get; set; }

    /// <summary>Hears each change that the player makes.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The player pressed Enter, which leaves the field. Whoever hears it may let him write on.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>Whether a text is only there to be replaced. All of it is marked then, whichever way the player comes to it.</summary>
    public Predicate<string> IsToReplace { get; set; } = static _ => false;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            _caret?.Put(value.Length, value.Length);
            Show();
        }
    }

    internal (Vector2 Top, Vector2 Foot) Place => _caret!.InWindow;

    /// <summary>The keyboard writes here.</summary>
    public bool IsWriting => World.IsRunning && World.Current.Writing == this;

    /// <summary>Takes the keyboard; the caret stands behind what is written.</summary>
    public void StartWriting()
    {
        World.Current.StopWriting();
        Mark(_text.Length, _text.Length);
        GoOn();
    }

    /// <summary>Takes the keyboard if nobody else has it and it is still there; the caret and what is marked stay where they were.</summary>
    public void GoOn()
    {
        if (IsOn && World.Current.Writing is null)
        {
            World.Current.Writing = this;
            _before = _text;
            Show();
        }
    }

    /// <summary>What is written next takes the place of everything here.</summary>
    public void MarkAll() => _caret!.Put(0, _text.Length);

    public void StopWriting()
    {
        if (IsWriting)
        {
            World.Current.Writing = null;
            Draft = "";
            Show();
        }
    }

    /// <summary>The player presses somewhere. If that is here, he writes on, also where a hint lies over it.</summary>
    internal void LeaveUnlessAt(Vector2 place)
    {
        if (!Covers(place))
        {
            StopWriting();
        }
    }

    protected internal override void OnCreate()
    {
        Object.Add(new Clipping());
        _caret = new Caret(label, this);
        Object.Add(new Box("Line") { label, _caret });
        Text = _text;
    }

    protected internal override void OnDisable() => StopWriting();

    protected internal override bool TakesDrag(Vector2 way) => IsPressed;

    protected internal override void OnDrag() => Mark(_caret!.From, IndexUnderPointer());

    protected override void OnPress()
    {
        StartWriting();
        var place = IndexUnderPointer();
        Mark(place, place);
    }

    /// <summary>The player chooses some letters, or comes to a place between them.</summary>
    private void Mark(int from, int to)
    {
        if (IsToReplace(_text))
        {
            MarkAll();
        }
        else
        {
            _caret!.Put(from, to);
        }
    }

    private int IndexUnderPointer() =>
        _text.Length == 0 ? 0 : label.IndexAt(((Box)label.Object).ToLocal(Pointer.WorldPosition));

    private void Show()
    {
        var isHint = _text.Length == 0 && !IsWriting;
        var text = IsSecret ? new string('•', _text.Length) : _text;
        // A draft is seen even in a password: "neko" may be becoming "ねこ", which is another one.
        label.Text = isHint ? Hint : Draft.Length == 0 ? text : text.Insert(_caret!.To, Draft);
        label.Colour = isHint ? _colour.WithOpacity(0.5f) : _colour;
        _caret?.KeepInSight();
    }

    /// <summary>The place one letter further on, as a reader counts letters.</summary>
    private int Next(int index) =>
        index >= _text.Length ? index : index + StringInfo.GetNextTextElementLength(_text, index);

    private int Previous(int index)
    {
        var previous = 0;
        for (var at = 0; at < index; at = Next(at))
        {
            previous = at;
        }
        return previous;
    }
}
