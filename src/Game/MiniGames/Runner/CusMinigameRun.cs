namespace Lumaren.Game;

/// <summary>The sledge on its road: it meets what lies there, and fetches whoever waits at the end.</summary>
public sealed class CusMinigameRun : OneInScene<CusMinigameRun>
{
    /// <summary>From the middle of a lane down to where the sledge stands.</summary>
    private const float Ground = 0.42f;

    private const float UntilLost = 0.75f;
    private const float ZoomTime = 1.75f;
    private const float ArrivalTime = 2;
    private const float DepartureTime = 1.5f;

    private static readonly Vector2 s_size = new(2.4f, 0.5f);

    /// <summary>Where it stops at the end, beside whoever waits there, and where it drives off to.</summary>
    private static readonly Vector2 pointend = new(-2.9f, RunnerRoad.Lane(1) - Ground);
    private static readonly Vector2 pointWin = new(13, RunnerRoad.Lane(1) - Ground);

    private readonly Body _body = new(Outline.Box(s_size.X, s_size.Y, new(0, Ground))) { IsZone = true };
    private readonly RunnerSledge _look = new();

    /// <summary>It has hit something, and the run is over unless the player pays for going on.</summary>
    public bool IsCrashed { get; private set; }

    /// <summary>Half its length, as others feel it.</summary>
    public static float Reach => s_size.X / 2;

    private static MiniGameRunController Game => MiniGameRunController.Instance!;

    private static RunnerScene Scene => RunnerScene.Instance!;

    /// <summary>Narrow windows show it nearer to the middle.</summary>
    private static float Column => GameUtils.IsScreenIpad() ? -4.5f : -5.5f;

    public static SceneObject Make()
    {
        var sledge = new CusMinigameRun();
        return new SceneObject("Sledge")
        {
            sledge, sledge._body, sledge._look.Wake, sledge._look.Whole,
        }.At(Place(2) - new Vector2(6, 0));
    }

    /// <summary>Where it drives on a lane.</summary>
    public static Vector2 Place(int lane) => new(Column, RunnerRoad.Lane(lane) - Ground);

    public void Drive() => _look.Drive();

    public void Stand() => _look.Stand();

    public void Lean(int lane, float time) => _look.Lean(Place(lane).Y > Object.Position.Y, time);

    public void ShowShield(bool isUp) => _look.ShowShield(isUp);

    /// <summary>The player has paid for a free road.</summary>
    public void GoOn()
    {
        IsCrashed = false;
        Object.LocalPosition = Place(Game.line);
        SpawnItemMinigameRun.Instance!.Clear(onlyObstacles: true);
        _look.Drive();
        Game.isPauseGame = false;
    }

    /// <summary>The nurse is out to fetch somebody, or back at the wheel.</summary>
    public void ShowDriver(bool isThere) => _look.ShowDriver(isThere);

    /// <summary>Somebody gets in; for the next run everybody has got out again.</summary>
    public void Seat(string? skin)
    {
        _look.ShowPassenger(skin);
        _look.ShowDriver(true);
    }

    protected override void OnEnable() => _body.Entered += Meet;

    protected override void OnDisable() => _body.Entered -= Meet;

    private void Meet(Body other)
    {
        // Whoever steers aside and leaves at once meets nothing any more behind the curtain.
        if (IsCrashed || Game.isWin || UIController.Instance.isLoadingScene)
        {
            return;
        }
        if (other.Object.Get<ItemSpawn>() is { IsTaken: false } item)
        {
            var isShielded = Game.isHaveBoost;
            item.Touch(isShielded);
            if (item.IsObstacle)
            {
                Hit(isShielded, item);
            }
        }
        else if (other.Object.Get<ItemEndGame>() is not null)
        {
            Run(Arrive());
        }
    }

    private void Hit(bool isShielded, ItemSpawn item)
    {
        var place = (Object.Position + item.Object.Position) / 2 + new Vector2(0, Ground);
        if (isShielded)
        {
            Game.isHaveBoost = false;
            EffectController.Instance.InsEffect(RunnerEffects.Broken(), place, timeDestroy: 1);
            return;
        }
        IsCrashed = true;
        EffectController.Instance.InsEffect(RunnerEffects.Crash(), place, timeDestroy: 1);
        _look.Crash();
        Game.isPauseGame = true;
        Game.StopSteering();
        CallLater(nameof(Hit), UntilLost, UIController.Instance.InitUILoseMiniGameRun);
    }

    /// <summary>The road ends: the nurse gets out, fetches her patient, and off they go.</summary>
    private IEnumerator<Wait> Arrive()
    {
        (Game.speedItem, Game.speedBg, Game.isWin) = (0, 0, true);
        SpawnItemMinigameRun.Instance!.Clear(onlyObstacles: false);
        Game.StopSteering();
        Scene.Finish.Celebrate();
        Scene.Approach(ZoomTime);
        yield return Wait.Until(Object.MoveTo(pointend, ArrivalTime));
        AudioManager.Instance.StopAllMusic();
        TopbarMinigameRun.Instance!.SlideOut();
        _look.Stand();
        yield return Wait.Until(Run(Scene.Finish.Fetch(this)));
        _look.Drive();
        Scene.Finish.Celebrate();
        Object.MoveTo(pointWin, DepartureTime).With(Ease.InQuad);
        yield return Wait.Seconds(DepartureTime + 1);
        Game.isPauseGame = true;
        UIController.Instance.InitUINextMinigameRun();
    }
}
