namespace Lumaren.Game;

/// <summary>One of several cards of which the player chooses one.</summary>
public abstract class ChoiceCard : Box
{
    private readonly Frame _paper = new("upgrades/card", (80, 80));
    private readonly Icon _tick = new("ui/check", 72, at: (8, 8), anchor: Anchor.TopRight);

    protected ChoiceCard(string name, (float X, float Y) size, Action chosen) : base(name, size)
    {
        Add(_paper);
        Add(new Button
        {
            Clicked = () =>
            {
                AudioManager.Sound_Click_Confirm();
                chosen();
            },
        });
        Add(new ClickZoomButton());
    }

    public bool IsChosen
    {
        set
        {
            _paper.Picture = Pictures.Get(value ? "upgrades/card-best" : "upgrades/card");
            _tick.Active = value;
        }
    }

    /// <summary>The tick lies above all that the card shows.</summary>
    protected void AddTick() => Add(_tick);
}
