namespace Lumaren.Game;

/// <summary>What a patient asks for, over the ring that shows for how long.</summary>
public sealed class OrderBubble : Box
{
    private const float Pitch = 76;
    private const float Edge = 12;

    private readonly Frame _paper = new("ui/bubble-calm", (164, 84));
    private readonly Ring _ring = new("ui/face-calm", Palette.Blue, at: (0, -49), anchor: Anchor.Bottom);
    private readonly Box _shiver = new("Shiver") { new Frame("ui/shiver", (164, 84)) };

    /// <summary>Its middle lies between paper and ring's lower end: stand it on the patient's head.</summary>
    public OrderBubble(IReadOnlyList<Picture> items, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Order", (items.Count * Pitch + Edge, 84), at, anchor)
    {
        Add(_shiver);
        Add(_paper);
        for (var i = 0; i < items.Count; i++)
        {
            Add(new Icon(items[i], at: ((i - (items.Count - 1) / 2f) * Pitch, -1)));
        }
        Add(_ring);
        Show(Mood.Calm, 1);
    }

    /// <param name="mood">The patient's mood.</param>
    /// <param name="patience">What is left of the patience, from 0 to 1.</param>
    public void Show(Mood mood, float patience)
    {
        var (paper, face, colour) = mood switch
        {
            Mood.Calm => ("ui/bubble-calm", "ui/face-calm", Palette.Blue),
            Mood.Uneasy => ("ui/bubble-uneasy", "ui/face-uneasy", Palette.Butter),
            _ => ("ui/bubble-upset", "ui/face-upset", Palette.Coral),
        };
        _paper.Picture = Pictures.Get(paper);
        _ring.Icon.Image.Picture = Pictures.Get(face);
        _ring.Colour = colour;
        _ring.Amount = patience;
        _shiver.Active = mood == Mood.Upset;
    }
}
