namespace Lumaren.Game;

/// <summary>What is seen before a run: flags beside the road, what it is about, and the button that begins it.</summary>
public sealed class StartSigns : Component
{
    /// <summary>Until all of it is out of the way.</summary>
    public const float LeavingTime = 0.8f;

    private const float FadeTime = 0.2f;

    /// <summary>The card that names the run. Before the first one it also tells what it is about.</summary>
    private static readonly Vector2 s_size = new(440, 196);
    private static readonly Vector2 s_sizeOfFirst = new(540, 310);

    /// <summary>From the middle of the road to its edges.</summary>
    private static readonly Vector2 s_far = new(0, 2.1f);
    private static readonly Vector2 s_near = new(-0.5f, -1.95f);

    private readonly Card _card = new("", (s_size.X, s_size.Y), closes: false, at: (90, 150));
    private readonly Caption txtStart = new("MiniGame/Run_intro", Lettering.Heading, (460, 110), at: (0, 42));
    private readonly Box objMC = new("Nurse", (0, 0), at: (620, -480)) { new Group() };
    private readonly SceneObject objStart = new("Flags")
    {
        new SceneObject("Far") { new Sprite(Pictures.Get("runner/start-left")) { Order = RunnerRoad.Order, Stands = true } }.At(s_far),
        new SceneObject("Near") { new Sprite(Pictures.Get("runner/start-right")) { Order = RunnerRoad.Order, Stands = true } }.At(s_near),
    };

    private readonly Group _taps = new();

    private StartSigns() { }

    /// <summary>The sledge stands there, and the button answers. Until then it waits in its own colour.</summary>
    public bool IsReady
    {
        set => _taps.TakesTaps = value;
    }

    private static Vector2 Line => new(GameUtils.IsScreenIpad() ? -2.07f : -3.07f, -2.71f);

    public static SceneObject Make(out StartSigns signs)
    {
        signs = new StartSigns();
        signs._card.Add(signs.txtStart);
        // It has a sound of its own.
        var play = new PushButton("Common/Play", size: PushButton.Large, at: (0, 28), anchor: Anchor.Bottom) { Name = "Drive", Button = { Clicked = static () => MiniGameRunController.Instance!.StartGame() } };
        play.Add(signs._taps);
        signs._card.Add(play);
        return new SceneObject("Start")
        {
            signs,
            signs.objStart,
            new ScreenCanvas("StartScreen", Layer.Gameplay, 150) { signs._card, signs.objMC.Later() },
        };
    }

    /// <param name="isNew">The nurse introduces the game.</param>
    public void Show(bool isNew)
    {
        _card.Title!.SetTextI18n("MiniGame/Run_rank", I18nExtension.Number(GameSetting.RankMinigameRun + 1));
        _card.Size = isNew ? s_sizeOfFirst : s_size;
        txtStart.Active = isNew;
        objStart.LocalPosition = Line;
        objStart.Active = _card.Active = true;
        _card.LocalScale = Vector2.One;
        IsReady = false;
        if (isNew)
        {
            // She looks at the sledge, and all of her is seen in narrow windows, too.
            objMC.At = new(GameUtils.IsScreenIpad() ? 540 : 620, objMC.At.Y);
            objMC.LocalScale = new(-1, 1);
            objMC.Add(new SideFigure("hi", (0, 0)));
            objMC.Active = true;
        }
    }

    public void Leave()
    {
        _card.ShrinkAway(FadeTime);
        objMC.FadeTo(0, FadeTime).Then(() => objMC.Active = false);
    }

    /// <summary>The flags stay behind with the road.</summary>
    protected override void OnFrame()
    {
        if (objStart.Active && MiniGameRunController.Instance is { IsStill: false } game)
        {
            objStart.LocalPosition -= new Vector2(game.speedItem * Clock.Delta, 0);
            objStart.Active = objStart.LocalPosition.X > RunnerRoad.End;
        }
    }
}
