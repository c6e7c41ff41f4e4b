namespace Lumaren.Game;

/// <summary>
/// The round button of a feature at the side of the map. Its icon moves now and then, and it can carry a wait, a dot for
/// something new, and a rank or sale.
/// </summary>
public sealed class MapButtonBase : Box
{
    public const float Height = 83;

    private const float MotionTime = 0.8f;

    /// <summary>What stands on the button must leave its picture free, and the next button too.</summary>
    private const float Small = 0.84f;

    private readonly Note _wait = new Note("", 128, at: (0, -53)).Times(Small);
    private readonly Note _rank = new Note("", 104, at: (0, 51)).Times(Small);

    /// <summary>In a colour of its own, as it stands close to the time of the button above.</summary>
    private readonly Note _sale = new Note("", 104, at: (0, 51), paper: "ui/label-rose").Times(Small);

    private readonly Dot _dot = new();
    private readonly ProgressBar _way = new(96);

    /// <summary>Sets the way off from snow and sand.</summary>
    private readonly Box _ground = new Box("Way", (108, 36), at: (-6, 51)).Times(Small);
    private readonly Icon _gift = new((Picture?)null, 42, at: (40, 53));
    private readonly RoundButton _round;
    private readonly Group _tint = new();

    public MapButtonBase(string name, string icon, ButtonColour colour, Action tapped) : base(name, (76, Height))
    {
        _round = new RoundButton(icon, colour) { Name = name, Tapped = tapped };
        Add(_tint);
        Add(_round);
        Add(_wait);
        Add(_rank);
        Add(_sale);
        _ground.Add(new Frame("ui/label", (80, 36)));
        _ground.Add(_way);
        Add(_ground);
        Add(_gift);
        Add(_dot);
        Add(new Motion(this));
        foreach (var sign in (ReadOnlySpan<Box>)[_wait, _rank, _sale, _ground, _gift, _dot])
        {
            sign.PartOf(button);
        }
        SetTextTimeCountdown(null);
        SetTextRank(null);
        SetActiveGoNoti(false);
        ShowProgress(null);
    }

    public Button button => _round.Button;

    /// <summary>What nods to the player.</summary>
    private Box Moving => _round.Icon.Active ? _round.Icon : _round;

    /// <summary>A button of its own takes the place of colour and icon; nothing brings them back.</summary>
    public void SetLook(string? look)
    {
        _round.Icon.Active = look is null;
        _round.Look = look;
    }

    /// <summary>Lets it answer, or stand there grey and silent. So far, whatever has a button on the map answers.</summary>
    public void SetEnableButton(bool enabled) => (button.Interactable, _tint.Colour) = (enabled, enabled ? Colour.White : Palette.Grey);

    /// <summary>What its picture is.</summary>
    public void SetSign(string icon) => _round.Icon.Image.Picture = Pictures.Get(icon);

    /// <summary>Something has arrived: it grows for a moment.</summary>
    public void Zoom()
    {
        _round.StopTweens(atEnd: true);
        new Sequence(_round).Append(_round.ScaleTo(1.3f, 0.12f)).Append(_round.ScaleTo(1, 0.25f).With(Ease.OutBack));
    }

    /// <summary>How long the feature still lasts; nothing hides it.</summary>
    public void SetTextTimeCountdown(string? text) => Show(_wait, text, 128);

    /// <summary>It shows how long the feature still lasts.</summary>
    public bool IsCounting => _wait.Active;

    /// <summary>Shows the seconds that are left, the last one until it is over; nothing when they are negative.</summary>
    public void ShowTimeLeft(int seconds) => SetTextTimeCountdown(seconds < 0 ? null : GameUtils.GetTimeStringUIMap(Math.Max(1, seconds)));

    /// <summary>"#3" or "-40%"; nothing hides it, nor does a count that has not begun.</summary>
    public void SetTextRank(string? text)
    {
        text = text == "0" ? null : text;
        var isSale = text?.EndsWith('%') is true;
        Show(_rank, isSale ? null : text);
        Show(_sale, isSale ? text : null);
    }

    /// <summary>The way to the next gift, and what it is; nothing hides both.</summary>
    public void ShowProgress((float Way, Picture? Gift)? progress)
    {
        _ground.Active = progress is not null;
        _way.Value = progress?.Way ?? 0;
        _gift.Active = progress?.Gift is not null;
        _gift.Image.Picture = progress?.Gift;
    }

    /// <summary>Something new waits behind the button.</summary>
    public void SetActiveGoNoti(bool isActive) => _dot.Active = isActive;

    public bool HasNews => _dot.Active;

    private static void Show(Note note, string? text, float width = 104)
    {
        note.Active = !string.IsNullOrEmpty(text);
        note.Label.Text = text ?? "";
        note.Fit(width);
    }

    /// <summary>Lets the icon nod, each button in its own time.</summary>
    private sealed class Motion(MapButtonBase button) : Component
    {
        protected override void OnEnable() => Run(Nod());

        private IEnumerator<Wait> Nod()
        {
            var pause = GameSetting.TimeLoop_AnimButton_Map + MotionTime + Chance.Range(1, 3);
            while (true)
            {
                button.Moving.StopTweens(atEnd: true);
                button.Moving.ShakeAngle(14, MotionTime, swings: 4);
                yield return Wait.Seconds(pause);
            }
        }
    }
}
