namespace Lumaren.Game;

/// <summary>A pointer that swings over a row of numbers. Where it stops, the coins are multiplied by that number.</summary>
public sealed class MoveLuckyGameWin : Box
{
    private const float FieldWidth = 108;
    private const float Height = 76;

    private readonly List<Box> weightedValues = [];
    private readonly IReadOnlyList<float> _numbers;
    private readonly float _speed;
    private readonly Box _pointer = new("Pointer", (36, 40), at: (0, 48)) { new Image("ui/tip-arrow") { Colour = Palette.Butter } };
    private Tween? _swing;

    /// <param name="numbers">The numbers from left to right.</param>
    /// <param name="speed">How often a second it crosses them.</param>
    /// <param name="at">Where it stands.</param>
    public MoveLuckyGameWin(IReadOnlyList<float> numbers, float speed, (float X, float Y) at = default) : base("Lucky", (5 * FieldWidth, Height), at)
    {
        (_numbers, _speed) = (numbers, speed);
        for (var i = 0; i < _numbers.Count; i++)
        {
            var field = new Box("Field", (FieldWidth - 8, Height), at: ((i - (_numbers.Count - 1) / 2f) * FieldWidth, 0))
            {
                new Frame("ui/tile", (80, 80)),
                new Caption("x" + Words.Fraction(_numbers[i]), Lettering.Number, (FieldWidth - 20, 50)),
            };
            weightedValues.Add(field);
            Add(field);
        }
        Add(_pointer);
        Add(new Starter());
    }

    /// <summary>That of the ward, with the numbers that are tried out at present.</summary>
    public static MoveLuckyGameWin OfWard((float X, float Y) at)
    {
        var config = GameConfigManager.Instance.tableGameConfig;
        return new(config.ControlGameWin_ABTest == 2 ? config.ListBonusReward2 : config.ListBonusReward1, config.SpeedLucky, at);
    }

    /// <summary>The number under the pointer.</summary>
    public float Value => _numbers.Count == 0 ? 1 : _numbers[Field];

    private int Field => Math.Clamp((int)MathF.Round(_pointer.At.X / FieldWidth + (_numbers.Count - 1) / 2f), 0, _numbers.Count - 1);

    /// <summary>The pointer stands still.</summary>
    public void Stop() => _swing?.Stop();

    /// <summary>Nothing was taken: the pointer begins anew.</summary>
    public void GoOn()
    {
        if (_swing is { HasEnded: true })
        {
            Swing();
        }
    }

    /// <summary>Stops the pointer; only the field that it has chosen stays.</summary>
    public void StarRandomvalue()
    {
        Stop();
        for (var i = 0; i < weightedValues.Count; i++)
        {
            weightedValues[i].Active = i == Field;
        }
    }

    private void Swing()
    {
        var reach = Math.Max(0, _numbers.Count - 1) / 2f * FieldWidth;
        _pointer.At = _pointer.At with { X = -reach };
        _swing = _pointer.MoveTo(_pointer.LocalPosition + new Vector2(2 * reach, 0), 1 / Math.Max(0.1f, _speed))
            .With(Ease.InOutSine).Swing();
    }

    private sealed class Starter : Component
    {
        protected override void OnEnable() => ((MoveLuckyGameWin)Object).Swing();
    }
}
