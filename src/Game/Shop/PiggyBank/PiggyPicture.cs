namespace Lumaren.Game;

/// <summary>The piggy bank itself: the more gems it holds, the rounder it is, until it can hardly hold them.</summary>
public sealed class PiggyPicture : Box
{
    private const int Sizes = 5;

    /// <summary>How much it swells before it takes its next size.</summary>
    private const float Swelling = 0.1f;

    private static readonly (float X, float Y) s_size = (240, 210);

    private readonly Box _body = new("Body");
    private readonly Image _picture = new("gifts/piggy-1") { DrawnFor = new(s_size.X, s_size.Y) };

    public PiggyPicture((float X, float Y) at = default, Anchor? anchor = null) : base("Piggy", s_size, at, anchor)
    {
        // It stands on its feet, however much it grows.
        _body.Pivot = new(0.5f, 0.06f);
        _body.Add(_picture);
        Add(_body);
    }

    /// <summary>Shows it with so many gems.</summary>
    public void Show(int gems)
    {
        var filled = Math.Clamp(gems / (float)Math.Max(1, PiggyBankManager.data.Rank2), 0, 1) * (Sizes - 1);
        var size = (int)filled;
        _picture.Picture = Pictures.Get($"gifts/piggy-{size + 1}");
        _body.StopTweens();
        _body.LocalAngle = 0;
        _body.LocalScale = new(1 + Swelling * (filled - size));
    }

    /// <summary>Gems drop in: it swallows them, and is fuller.</summary>
    public void Swallow(int gems)
    {
        Show(gems);
        var rest = _body.LocalScale;
        new Sequence(_body)
            .Append(_body.ScaleTo(rest * new Vector2(1.14f, 0.86f), 0.1f))
            .Append(_body.ScaleTo(rest * new Vector2(0.94f, 1.1f), 0.12f))
            .Append(_body.ScaleTo(rest, 0.2f).With(Ease.OutBack))
            .OnRealTime();
    }

    /// <summary>It trembles, swells, and bursts.</summary>
    public IEnumerator<Wait> Burst()
    {
        _body.ShakeAngle(7, 0.6f, swings: 8);
        _body.ScaleTo(_body.LocalScale * 1.2f, 0.6f).With(Ease.InQuad);
        yield return Wait.Seconds(0.6f);
        AudioManager.Sound_BoxReward();
        _picture.Picture = Pictures.Get("gifts/piggy-open");
        _body.StopTweens();
        _body.LocalAngle = 0;
        _body.LocalScale = new(1.25f, 0.85f);
        _body.ScaleTo(1, 0.35f).With(Ease.OutBack);
        Add(new Box("Gems", (0, 0), at: (0, 30))
        {
            new Particles("ui/gem", "ui/spark")
            {
                Duration = 0.1f, Burst = 26, Life = (0.6f, 1), Speed = (380, 820), Direction = (40, 140), Gravity = 1300, Size = (0.4f, 0.8f), Spin = (-200, 200),
            },
        });
        yield return Wait.Seconds(0.7f);
    }
}
