namespace Lumaren.Game;

/// <summary>
/// How loud the music or the sounds are: a switch, and below it a slider with a step at each end. Switched on again, it is as
/// loud as the player chose last.
/// </summary>
public sealed class VolumeRows : Box
{
    private const float changeAmount = 0.1f;
    private const float Width = 500;

    private readonly Volume _volume;
    private readonly Toggle _switch;
    private readonly Slider _slider;

    /// <param name="icon">Name of the picture.</param>
    /// <param name="term">What is heard.</param>
    /// <param name="volume">Where it is kept.</param>
    /// <param name="at">Where the rows stand.</param>
    public VolumeRows(string icon, string term, Volume volume, (float X, float Y) at) : base(term, (Width, 152), at, Anchor.Top)
    {
        _volume = volume;
        Add(new FormRow(icon, term, new Switch { Name = term }.Into(out _switch), Width, anchor: Anchor.Top));
        Add(Step("ui/minus-white", -changeAmount, Anchor.BottomLeft));
        Add(new SliderBar(width: 300, at: (0, 33), anchor: Anchor.Bottom).Into(out _slider));
        Add(Step("ui/plus-white", changeAmount, Anchor.BottomRight));
        _switch.Changed = Turn;
        _slider.Changed = Choose;
        _slider.Released = AudioManager.PlaySoundClickBtn;
    }

    /// <summary>Shows how loud it is now.</summary>
    public void Refresh()
    {
        var value = _volume.Get();
        _switch.Show(value > 0);
        _slider.Show(value);
    }

    private RoundButton Step(string icon, float amount, Anchor anchor) => new(icon, anchor: anchor)
    {
        Name = $"{Name}{(amount < 0 ? '-' : '+')}",
        Tapped = () => Choose(Math.Clamp(_slider.Value + amount, 0, 1)),
    };

    private void Turn(bool isOn)
    {
        Set(isOn ? _volume.WhenOn : 0);
        AudioManager.PlaySoundClickBtn();
    }

    private void Choose(float value)
    {
        value = value < Volume.Faintest ? 0 : value;
        _volume.Choose(value);
        Set(value);
    }

    private void Set(float value)
    {
        _volume.Set(value);
        Refresh();
    }
}
