namespace Lumaren.Game;

/// <summary>A pin that things lie on. A tap pulls it out for good, or turns it if it is a toggle.</summary>
public sealed class PullPinCrossbar(Scenery.Line line) : Component
{
    public const string Tag = "CroosBar";

    public const int Pin = 1;
    public const int OpenToggle = 2;

    private const float PullTime = 0.3f;
    private const float TurnTime = 0.25f;

    /// <summary>Out of sight beyond the wall that it sat in.</summary>
    private const float Beyond = 0.8f;

    /// <summary>A beginner who has tapped nothing for so long is shown this pin.</summary>
    private const float HintEvery = 2;

    private readonly float _turn = line.Number("turn");
    private float _time = -1;
    private SceneObject? hand;

    /// <summary>One of the kinds above.</summary>
    public int id { get; } = (int)line.Number("kind", Pin);

    /// <summary>A toggle stands open.</summary>
    public bool isOpen { get; private set; }

    /// <summary>The pin has been pulled.</summary>
    public bool isStart { get; private set; }

    public bool isShowhand { get; private set; }

    /// <summary>Nobody has finished a mini-game yet: the right pin may be pointed out.</summary>
    private static bool IsBeginner => DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin == 1;

    protected override void OnStart()
    {
        isOpen = id == OpenToggle;
        // Some drag a pin out instead of tapping it.
        Object.Get<TapShape>()!.Pressed = Tap;
    }

    protected override void OnFrame()
    {
        if (isStart || isShowhand)
        {
            return;
        }
        if (_time < HintEvery)
        {
            _time += Clock.Delta;
            return;
        }
        _time = 0;
        if (IsBeginner && line.Data.ContainsKey("hand"))
        {
            isShowhand = true;
            var pointing = new PointingHand();
            hand = pointing;
            World.Place(pointing, Object.Parent);
            pointing.PointAt(Object.Position);
        }
    }

    private void Tap()
    {
        var game = PullPinGameController.Instance!;
        if (isStart || game is not { isPLay: true, isPause: false, isLose: false, isWin: false })
        {
            return;
        }
        AudioManager.PlaySoundPin();
        hand?.Destroy();
        if (id == Pin)
        {
            isStart = true;
            Run(Pull());
        }
        else
        {
            isOpen = !isOpen;
            Object.RotateTo(line.Angle() + (isOpen == (id == OpenToggle) ? 0 : _turn), TurnTime).With(Ease.OutBack);
        }
        PullPinBase.Instance!.SetClick();
        game.LoadGameNoPin();
    }

    private IEnumerator<Wait> Pull()
    {
        var way = Vector2.Normalize(line.To - line.From);
        var length = Vector2.Distance(line.To, line.From) + Beyond;
        Object.Find<Group>()!.FadeTo(0, PullTime).With(Ease.InQuad);
        yield return Wait.Until(Object.MoveToWorld(line.From - way * length, PullTime).With(Ease.InQuad));
        Object.Destroy();
    }
}
