namespace Lumaren.Game;

/// <summary>
/// The heart of the drawing game: it follows the pointer from point to point, and decides. Whoever lets go before every line is
/// drawn begins anew.
/// </summary>
/// <param name="nurse">She looks on, cheers, and sees when no line leads on.</param>
public sealed class LineDrawControl(Figure nurse) : OneInScene<LineDrawControl>, IBackKey
{
    private const string Looking = "idle";
    private const float UntilWinPopup = 1.5f;
    private const float InkTime = 0.5f;
    private const float JumpHeight = 0.3f;
    private const float JumpTime = 0.5f;
    private const float Rim = 26;
    private const float Width = 16;

    private readonly List<(Bar Rim, Bar Body)> lstLine = [];
    private readonly WorldCanvas _lines = new("Lines", (0, 0), order: 4);
    private readonly Sprite _colour = new(Pictures.Get("strokes/pencil-face")) { Order = 19 };
    private readonly SceneObject _pencil = new("Pencil") { new Sprite(Pictures.Get("strokes/pencil")) { Order = 20 } };
    private readonly TapShape _paper = new(Outline.Box(12.1f, 9.1f));
    private Vector2 _from;
    private Vector2 _pointer;

    /// <summary>The line that follows the pointer, in its two colours.</summary>
    public (Bar Rim, Bar Body)? line { get; private set; }

    /// <summary>Lines drawn in this stroke.</summary>
    public int countLineWin { get; set; }

    public bool isWinGame { get; private set; }

    private static LevelDraw Level => LevelDraw.Instance!;

    /// <summary>Lets a line begin at a point of the world.</summary>
    public void CreateLine(Vector2 pos)
    {
        if (isWinGame)
        {
            return;
        }
        _from = InCanvas(pos);
        var (rim, body) = (new Bar(_from, _from, Rim, Palette.Ink), new Bar(_from, _from, Width, Level.LineColour));
        _lines.Add(rim);
        rim.Place = 0;
        _lines.Add(body);
        lstLine.Add((rim, body));
        line = (rim, body);
        Follow(_pointer);
    }

    /// <summary>Lets it end at another one.</summary>
    public void EndLine(Vector2 posEnd)
    {
        Follow(posEnd);
        line = null;
    }

    /// <summary>The stroke has come to another point.</summary>
    public void GoOn(Vector2 pos)
    {
        EndLine(pos);
        CreateLine(pos);
        if (!isWinGame && Level.IsStuck)
        {
            nurse.Play(0, "OhNo");
        }
    }

    public void GameWin()
    {
        nurse.Play(0, "win");
        (Level.isStartGame, isWinGame, countLineWin) = (false, true, 0);
        Level.lineCpl.Clear();
        Level.ShowDrawn();
        Ink();
        CallLater(nameof(Jump), InkTime, Jump);
        AudioManager.PlaySoundOrder();
        CallLater(nameof(GameWin), UntilWinPopup, UIController.Instance.InitUIWinGameDraw);
    }

    /// <summary>Takes all lines away and another pencil, for the next try.</summary>
    public void Clear()
    {
        foreach (var (rim, body) in lstLine)
        {
            rim.Destroy();
            body.Destroy();
        }
        lstLine.Clear();
        Level.lineCpl.Clear();
        Level.RandomColor();
        nurse.Play(0, Looking);
    }

    /// <summary>Asks whether to leave. Whoever draws has no hand free for that.</summary>
    public void OnBackKey()
    {
        if (!isWinGame && !Level.isStartGame)
        {
            UIController.Instance.InitUIQuitGameplay();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _paper.Pressed = Press;
        _paper.Released = Release;
        Object.Add(_paper);
        Object.Add(_lines);
        _pencil.Add(_colour);
        Object.Add(_pencil);
        nurse.Play(0, Looking);
        _pencil.Active = false;
    }

    protected override void OnEnable()
    {
        World.Current.Input.Arrived += Hear;
        UIController.Instance.InitUIGameplayMiniGamePullPin();
    }

    protected override void OnDisable() => World.Current.Input.Arrived -= Hear;

    protected override void OnStart()
    {
        AudioManager.Instance.PlayMusicMiniGame();
        GameSetting.isCheckAutoShowPopup = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        UIPullPinGamePlay.Remove();
    }

    private void Press()
    {
        _pointer = Pointer.WorldPosition;
        if (Level.Answers && !isWinGame && Level.Met(_pointer, _pointer).FirstOrDefault() is { } point)
        {
            nurse.Play(0, Looking);
            point.Press();
            _colour.Colour = Level.LineColour;
            _pencil.Active = true;
            _pencil.Position = _pointer;
        }
    }

    /// <summary>However fast the pointer is, it misses no point on its way.</summary>
    private void Hear(InputEvent input)
    {
        if (input is not PointerEvent { Action: PointerAction.Move } move || !Level.isStartGame)
        {
            return;
        }
        var (last, now) = (_pointer, World.Current.Camera.ToWorld(move.At));
        _pointer = now;
        _pencil.Position = now;
        foreach (var point in Level.Met(last, now).ToArray())
        {
            point.Enter();
        }
        if (line is not null)
        {
            Follow(now);
        }
    }

    private void Release()
    {
        _pencil.Active = false;
        if (!isWinGame && Level.isStartGame)
        {
            GameLose();
        }
        if (line is var (rim, body))
        {
            rim.Destroy();
            body.Destroy();
            line = null;
        }
    }

    /// <summary>The lines become the outline of what was drawn.</summary>
    private void Ink()
    {
        const float Outline = 12;
        lstLine.ForEach(static each => each.Body.Image.FadeTo(0, InkTime));
        this.Count(Rim, Outline, InkTime, width => lstLine.ForEach(each => each.Rim.Width = width));
    }

    /// <summary>The figure and its outline are one by now.</summary>
    private void Jump()
    {
        _pencil.Active = false;
        Level.Jump(JumpHeight, JumpTime);
        _lines.JumpTo(_lines.LocalPosition, JumpHeight, JumpTime);
    }

    private void GameLose()
    {
        Level.isStartGame = false;
        Level.pointStart = Level.nextPoint = countLineWin = 0;
        UIController.Instance.InitUILoseGameDraw();
        Level.lineCpl.Clear();
    }

    private void Follow(Vector2 end)
    {
        var (rim, body) = line!.Value;
        rim.Lie(_from, InCanvas(end));
        body.Lie(_from, InCanvas(end));
    }

    private Vector2 InCanvas(Vector2 point) => _lines.ToLocal(point);
}
