namespace Lumaren.Game;

/// <summary>A bubble that says what is new, and leads there with a tap. Nothing in the chat calls for it yet.</summary>
public sealed class MsgIndicatorController : Box
{
    private readonly Button _button;
    private readonly Action? _hidden;
    private Routine? _time;

    /// <param name="term">What it says: a term, or a text that is none.</param>
    /// <param name="tapped">Leads to what is new.</param>
    /// <param name="hidden">Hears when its time is over.</param>
    public MsgIndicatorController(string term, Action tapped, Action? hidden = null) : base("MsgIndicator", (400, 96))
    {
        _hidden = hidden;
        var tip = new Tip(term, (400, 96));
        txtMsg = tip.Label;
        _button = new Button { Tapped = tapped }.Grows(tip);
        Add(_button);
        Add(tip);
    }

    /// <summary>For a term with numbers or names in it.</summary>
    public Label txtMsg { get; }

    /// <summary>Shows it for so many seconds.</summary>
    public void OnShow(float time)
    {
        Active = true;
        _time?.Stop();
        _time = _button.InvokeSafe(Hide, time);
    }

    private void Hide()
    {
        _hidden?.Invoke();
        Active = false;
    }
}
