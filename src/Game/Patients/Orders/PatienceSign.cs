namespace Lumaren.Game;

/// <summary>
/// What shows beside the head of whoever waits: how long it will still be borne, what the sickness is, and what makes the
/// waiting harder or easier.
/// </summary>
public sealed class PatienceSign : Box
{
    private const float RingSize = 56 / 66f;
    private const float UrgentSize = 1.05f;
    private const float BadgeSize = 30;
    private const float SicknessSize = 36;

    private readonly Ring _ring = new("ui/face-calm", Palette.Blue);
    private readonly Icon _sickness = new((Picture?)null, SicknessSize, at: (31, 32));
    private readonly Box _shiver = new("Shiver", (20, 36), at: (48, 0)) { new Image("orders/shiver") };
    private readonly TapArea _taps = new();
    private Mood? _mood;

    public PatienceSign() : base("Waiting", (56, 56))
    {
        _ring.LocalScale = new(RingSize);
        Smile = new Icon("ui/smile", BadgeSize, at: (-24, -29));
        Cold = AsDrawn(Weather.Sign, at: (31, -32));
        Song = AsDrawn(Pictures.Get("orders/song"), at: (31, -32));
        Thirst = AsDrawn(Pictures.Get("orders/thirst"), at: (-24, 29));
        foreach (var part in (ReadOnlySpan<Box>)[_shiver, _ring, _sickness, Smile, Cold, Song, Thirst])
        {
            Add(part);
        }
        Add(_taps);
        foreach (var badge in (ReadOnlySpan<Box>)[_sickness, Smile, Cold, Song, Thirst])
        {
            badge.Add(new TapArea { Of = _taps });
        }
        _sickness.Active = Smile.Active = Cold.Active = Song.Active = Thirst.Active = _shiver.Active = false;
    }

    /// <summary>Hears taps on the ring and on what stands out beyond it.</summary>
    public Action Pressed
    {
        set => _taps.Pressed = value;
    }

    /// <summary>The patient is still glad to be here, and will leave a smile.</summary>
    public Box Smile { get; }

    public Box Cold { get; }

    /// <summary>Music makes the waiting easy.</summary>
    public Box Song { get; }

    /// <summary>The patient drinks, or would like to.</summary>
    public Icon Thirst { get; }

    /// <summary>Tells by its colour and picture which doctor can help.</summary>
    public Box Badge => _sickness;

    /// <summary>Emergencies say it only in their wish for a doctor.</summary>
    public Picture Sickness
    {
        set
        {
            _sickness.Image.Picture = value;
            _sickness.Active = true;
        }
    }

    public static Picture FaceOf(Mood mood) =>
        Pictures.Get(mood switch { Mood.Calm => "ui/face-calm", Mood.Uneasy => "ui/face-uneasy", _ => "ui/face-upset" });

    /// <param name="mood">How the patient bears the waiting.</param>
    /// <param name="left">What is left of the patience, from 0 to 1.</param>
    public void Show(Mood mood, float left)
    {
        _ring.Amount = left;
        if (_mood == mood)
        {
            return;
        }
        _mood = mood;
        _ring.Icon.Image.Picture = FaceOf(mood);
        _ring.Colour = mood switch { Mood.Calm => Palette.Blue, Mood.Uneasy => Palette.Butter, _ => Palette.Coral };
    }

    /// <summary>A badge that was drawn in its own size, and takes no more room for taps than is seen of it.</summary>
    private static Icon AsDrawn(Picture picture, (float X, float Y) at) =>
        new(picture, BadgeSize, at) { Image = { DrawnFor = new(BadgeSize) } };

    /// <summary>Shakes its head. The badge swings too: of the round ring alone, hardly anything would be seen.</summary>
    public void Refuse()
    {
        this.StopTweens(atEnd: true);
        this.ShakeAngle(12, 0.4f, 5);
    }

    /// <summary>Whoever will leave first catches the eye; the ring itself keeps still, since it is to be tapped.</summary>
    public void SetUrgent(bool isUrgent)
    {
        if (_shiver.Active == isUrgent)
        {
            return;
        }
        _shiver.Active = isUrgent;
        _ring.ScaleTo(isUrgent ? UrgentSize : RingSize, 0.3f).With(Ease.OutBack);
        _shiver.StopTweens();
        if (isUrgent)
        {
            _shiver.LocalScale = Vector2.One;
            _shiver.ScaleTo(1.4f, 0.3f).With(Ease.InOutQuad).Swing();
        }
    }
}
