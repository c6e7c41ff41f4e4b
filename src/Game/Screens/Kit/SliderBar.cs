namespace Lumaren.Game;

/// <summary>Chooses how much of something there is, such as how loud the music plays.</summary>
public sealed class SliderBar : Box
{
    public SliderBar(float value = 0, float width = 230, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Slider", (width, 18), at, anchor)
    {
        var bar = new Frame("ui/fill-teal", (60, 24)) { Fill = ImageFill.FromLeft };
        var knob = new Box("Knob", (44, 44)) { new Frame("ui/knob", (44, 44)) };
        Slider = new Slider(value) { Margin = 31, Bar = bar, Knob = knob };
        Add(Slider);
        Add(new Frame("ui/track", (60, 24)));
        Add(bar);
        Add(knob);
    }

    public Slider Slider { get; }
}
