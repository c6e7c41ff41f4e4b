/*
 * Draws a bubble with one picture in it; NurseSuggest has it pop up, asks whether a picture is
 * already shown, and hides it through Active when its time is up.
 */
namespace Lumaren.Game;

/// <summary>The bubble over the nurse's head.</summary>
public sealed class NurseThought : WorldCanvas
{
    private const float Width = 84;

    private readonly Icon _icon = new((Picture?)null);

    public NurseThought() : base("thought", (Width, Width), at: (0, 1.95f), Anchor.Bottom, Layer.Gameplay)
    {
        Pivot = new(0.5f, 0);
        Add(new Frame("ui/tip", (80, 80)));
        Add(new Box("Arrow", (44, 48), anchor: Anchor.Bottom, at: (0, -46)) { new Frame("ui/tip-arrow", (44, 48)) });
        Add(_icon);
        Active = false;
    }

    /// <summary>
    /// A hidden bubble keeps its last picture, so the name alone would not tell whether it is seen.
    /// </summary>
    public bool Shows(string picture) => Active && _icon.Image.Picture?.Name == picture;

    /// <summary>Pops up with this in it.</summary>
    public void Show(string picture)
    {
        _icon.Image.Picture = Pictures.Get(picture);
        Active = true;
        this.StopTweens();
        LocalScale = new(0.3f);
        this.ScaleTo(1, 0.25f).With(Ease.OutBack);
    }
}
