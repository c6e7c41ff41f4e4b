namespace Lumaren.Game;

/// <summary>A language in the list, called by its own name.</summary>
public sealed class LanguageItemController : Box
{
    private readonly PushButton btnSelect;
    private readonly Icon objTick;

    /// <param name="data">The language.</param>
    /// <param name="select">Called when it is tapped.</param>
    public LanguageItemController(LanguageItemData data, Action<LanguageItemController> select) : base(data.Name, (356, 92))
    {
        this.data = data;
        btnSelect = new PushButton($"Settings/Languages_{data.Name}", size: (356, 84)) { Tapped = () => select(this) };
        objTick = new Icon("ui/check-white", Icon.OnButton, at: (-20, 0), anchor: Anchor.Right);
        btnSelect.Face.Add(objTick);
        Add(btnSelect);
    }

    public LanguageItemData data { get; }

    /// <summary>Marks the language that the player has chosen.</summary>
    public void Tick(bool isChosen)
    {
        objTick.Active = isChosen;
        btnSelect.Colour = isChosen ? ButtonColour.Green : ButtonColour.Blue;
    }
}
