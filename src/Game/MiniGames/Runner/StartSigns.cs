namespace Lumaren.Game;

/// <summary>What is seen before a run: flags beside the road, what it is about, and the button that begins it.</summary>
public sealed class StartSigns : Component
{
    /// <summary>Until all of it is out of the way.</summary>
    public const float LeavingTime = 0.8f;

    private const float FadeTime = 0.2f;

    /// <summary>From the middle of the road to its edges.</summary>
    private static readonly Vector2 s_far = new(0, 2.1f);
    private static readonly Vector2 s_near = new(-0.5f, -1.95f);

    private readonly Box _words = new("Words", (0, 0));
    private readonly Caption txtStart = new("", Lettering.Shout, (900, 130), at: (0, 30));
    private readonly Box objMC = new("Nurse", (0, 0), at: (620, -480));
    private readonly SceneObject objStart = new("Flags")
    {
        new SceneObject("Far") { new Sprite(Pictures.Get("runner/start-left")) { Order = RunnerRoad.Order, Stands = true } }.At(s_far),
        new SceneObject("Near") { new Sprite(Pictures.Get("runner/start-right")) { Order = RunnerRoad.Order, Stands = true } }.At(s_near),
    };

    private StartSigns() { }

    public Button btnPlay { get; private set; } = null!;

    private static Vector2 Line => new(GameUtils.IsScreenIpad() ? -2.07f : -3.07f, -2.71f);

    public static SceneObject Make(out StartSigns signs)
    {
        signs = new StartSigns();
        var start = signs;
        signs._words.Add(signs.txtStart);
        // It has a sound of its own.
        signs._words.Add(new PushButton("Common/Play", size: PushButton.Large, at: (0, -110)) { Name = "Drive", Button = { Clicked = static () => MiniGameRunController.Instance!.StartGame() } }
            .Into(out Button play));
        signs.btnPlay = play;
        return new SceneObject("Start")
        {
            signs,
            signs.objStart,
            new ScreenCanvas("StartScreen", Layer.Gameplay, 150) { new Box("Middle", (0, 0), at: (0, 130)) { signs._words }, signs.objMC.Later() },
        };
    }

    /// <param name="isNew">The nurse introduces the game.</param>
    public void Show(bool isNew)
    {
        txtStart.Label.SetTextI18n(isNew ? "MiniGame/Run_intro" : "MiniGame/Run_rank", I18nExtension.Number(GameSetting.RankMinigameRun + 1));
        objStart.LocalPosition = Line;
        objStart.Active = _words.Active = true;
        _words.LocalScale = Vector2.One;
        btnPlay.Interactable = false;
        if (isNew)
        {
            // She looks at the sledge.
            objMC.LocalScale = new(-1, 1);
            objMC.Add(new SideFigure("hi", (0, 0)));
            objMC.Active = true;
        }
    }

    public void Leave()
    {
        _words.ScaleTo(0, FadeTime).With(Ease.InBack).Then(() => _words.Active = false);
        objMC.Active = false;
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
