namespace Lumaren.Game;

/// <summary>What is seen of a place that is treated: it gets better with each work.</summary>
public sealed class CareLook(CareSpot spot) : Component
{
    private const float Pop = 0.25f;

    private readonly Sprite _sprite = new() { Order = 10 };
    private readonly Particles _shine = new("care/shine") { Auto = false, Duration = 0.1f, Burst = 5, Life = (0.4f, 0.7f), Speed = (90, 200), Sizes = [0.2f, 0.45f, 0], Order = 40 };

    private int _step;

    private float Size => spot.Looks[_step]?.Size ?? 1;

    /// <summary>Shows what comes next.</summary>
    /// <returns>What was there until now.</returns>
    public Picture? Next()
    {
        var last = _sprite.Picture;
        _step = Math.Min(_step + 1, spot.Looks.Length - 1);
        Show();
        _shine.Play();
        Object.LocalScale = new(0.7f * Size);
        Object.ScaleTo(Size, Pop).With(Ease.OutBack);
        return last;
    }

    protected override void OnCreate()
    {
        Object.Add(_sprite);
        Object.Add(_shine);
        Object.LocalScale = new(Size);
        Show();
    }

    private void Show() => _sprite.Picture = spot.Looks[_step] is { } look ? Pictures.Get("care/" + look.Name) : null;
}
