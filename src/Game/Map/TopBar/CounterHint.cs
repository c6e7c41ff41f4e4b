namespace Lumaren.Game;

/// <summary>A counter that is tapped says in a bubble what it counts; tapped again, it is silent.</summary>
internal sealed class CounterHint(string term) : Component
{
    private static readonly Vector2 s_size = new(420, 120);
    private static readonly Vector2 s_large = new(480, 190);

    private bool _isOpen;
    private bool _wasOpen;
    private long _closedAt = -1;

    public bool Answers
    {
        set => Taps.Interactable = value;
    }

    /// <summary>Shows a bubble of its own below a point, and calls when that is gone.</summary>
    public Action<SceneObject, Vector2, Action>? Bubble { get; init; }

    /// <summary>What stands in the text's place for a value.</summary>
    public Func<string>? Value { get; init; }

    /// <summary>Another sentence, if there is something to add.</summary>
    public Func<string?>? More { get; init; }

    private Button Taps => Object.Get<Button>()!;

    protected override void OnCreate()
    {
        // The press itself closes the bubble.
        Taps.Pressed = () => _wasOpen = _isOpen || _closedAt == Clock.Frame;
        Taps.Clicked += Tell;
    }

    private void Tell()
    {
        if (_wasOpen || UIController.Instance.showingBubbleReward)
        {
            return;
        }
        AudioManager.PlaySoundClickBtn();
        _isOpen = true;
        var below = Vector2.Transform(new(0, -((Box)Object).Size.Y / 2), Object.Matrix);
        if (Bubble is not null)
        {
            Bubble(Object, below, Close);
            return;
        }
        var text = Value is null ? term : I18nExtension.GetTextI18n(term, I18nExtension.Text(Value()));
        var more = More?.Invoke();
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.TOP, BR_CONTENT_TYPE.TEXT, Object, below,
            strContent: more is null ? text : $"{I18nExtension.GetTextI18n(text)}\n{more}", onHideCallBack: Close, sizeBubble: more is null ? s_size : s_large);
    }

    private void Close() => (_isOpen, _closedAt) = (false, Clock.Frame);
}
