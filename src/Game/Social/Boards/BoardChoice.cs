namespace Lumaren.Game;

/// <summary>One of several boards to look at; the open one is golden.</summary>
public sealed class BoardChoice : Box
{
    private readonly Frame _paper = new("boards/row", (100, 84));
    private readonly Button _button;

    /// <param name="term">Its name.</param>
    /// <param name="icon">The name of its picture.</param>
    /// <param name="chosen">The player wants to see it.</param>
    public BoardChoice(string term, string icon, Action chosen) : base(term, (376, 104))
    {
        var text = new Caption(term, Lettering.Heading, (260, 84), at: (100, 0), anchor: Anchor.Left, align: Anchor.Left);
        Label = text.Label;
        var face = new Box("Face") { _paper, new Icon(icon, 64, at: (20, 0), anchor: Anchor.Left), text };
        _button = new Button { Tapped = chosen }.Grows(face);
        Add(_button);
        Add(face);
    }

    public Label Label { get; }

    public bool IsOpen
    {
        set
        {
            _paper.Picture = Pictures.Get(value ? "boards/row-own" : "boards/row");
            _button.Interactable = !value;
        }
    }
}
