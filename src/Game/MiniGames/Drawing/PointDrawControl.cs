namespace Lumaren.Game;

/// <summary>A point of the figure: the stroke goes on here if a free line leads here.</summary>
/// <param name="idPoint">Its number.</param>
public sealed class PointDrawControl(int idPoint) : Component
{
    /// <summary>It catches the pointer from so far, in units.</summary>
    public const float Reach = 0.4f;

    private readonly Particles _effect = new("strokes/point-face") { Auto = false, Duration = 0.1f, Burst = 8, Life = (0.35f, 0.55f), Speed = (160, 380), Gravity = 900, Sizes = [0.45f, 0], Order = 8 };
    private readonly Sprite _face = new(Pictures.Get("strokes/point-face")) { Order = 5 };
    private readonly SceneObject _look = new("Look");

    public int idPoint { get; } = idPoint;

    private static LevelDraw Level => LevelDraw.Instance!;

    private static LineDrawControl Game => LineDrawControl.Instance!;

    /// <param name="point">Its own colour.</param>
    /// <param name="pencil">Drops of this one fly when the stroke comes here.</param>
    public void Paint(Colour point, Colour pencil) => (_face.Colour, _effect.Colour) = (point, pencil);

    /// <summary>A stroke begins here.</summary>
    public void Press()
    {
        Game.CreateLine(Object.Position);
        Level.isStartGame = true;
        Level.pointStart = idPoint;
        Greet();
    }

    /// <summary>The pointer came here.</summary>
    public void Enter()
    {
        if (Game.isWinGame)
        {
            return;
        }
        if (Level.isStartGame && idPoint != Level.pointStart)
        {
            Level.nextPoint = idPoint;
        }
        if (Game.line is not null && idPoint != Level.pointStart && Level.Figure.Neighbours(Level.pointStart).Contains(idPoint))
        {
            CreatLine(Level.nextPoint, Level.pointStart);
        }
    }

    /// <summary>The figure is drawn, and needs no points any more: drops are left of them.</summary>
    public void Leave()
    {
        Object.StopTweens();
        _look.ScaleTo(0, 0.4f).With(Ease.InBack).Then(_effect.Play);
    }

    protected override void OnCreate()
    {
        _look.Add(_face);
        _look.Add(new SceneObject("Rim") { new Sprite(Pictures.Get("strokes/point")) { Order = 6 } });
        Object.Add(_look);
        Object.Add(_effect);
    }

    /// <summary>Notes a line that is not drawn yet.</summary>
    private static bool Draw(int point1)
    {
        if (!Level.isStartGame || Level.lineCpl.Contains(point1))
        {
            return false;
        }
        Game.countLineWin++;
        return true;
    }

    private void CreatLine(int nextPoint, int pointStart)
    {
        if (!Draw(LevelDraw.Key(pointStart, nextPoint)))
        {
            return;
        }
        Greet();
        AudioManager.Sound_tap_MiniGame();
        CheckGameWin();
        Level.lineCpl.Add(LevelDraw.Key(nextPoint, pointStart));
        Level.lineCpl.Add(LevelDraw.Key(pointStart, nextPoint));
        Level.pointStart = idPoint;
        Game.GoOn(Object.Position);
    }

    private static void CheckGameWin()
    {
        if (Game.countLineWin == Level.Figure.Lines.Count)
        {
            Game.GameWin();
        }
    }

    private void Greet()
    {
        _effect.Play();
        Object.StopTweens();
        new Sequence(Object).Append(Object.ScaleTo(1.35f, 0.08f)).Append(Object.ScaleTo(1, 0.2f).With(Ease.OutBack));
    }
}
