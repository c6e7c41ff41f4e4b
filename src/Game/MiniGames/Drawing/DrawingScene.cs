/*
 * Puts together the scene in which a figure is drawn. Build sets the room behind an easel that
 * holds paper, ledge, nurse, the chosen figure and the control for the strokes. The figure comes
 * from the template that Figure registers under Level and its number, so both must use the same
 * path. Playroom fills the wall with figures already drawn, through Hung.
 */
namespace Lumaren.Game;

/// <summary>The playroom with its easel.</summary>
internal static class DrawingScene
{
    /// <summary>The paper hangs a little above the middle, for the ledge below it.</summary>
    private const float Height = 0.28f;

    /// <summary>
    /// Lower orders lie further back: the figures on the wall at -970, then easel -20, paper -19,
    /// ledge -18 and nurse -15, all behind the drawn figure's own sprite at 1.
    /// </summary>
    private const int Behind = -20;
    private const int OnWall = -970;
    private const int Figures = 20;
    private const string Level = "Prefabs/MiniGameDraw/GamePlayLv";

    /// <summary>A figure on the wall, and where its middle is on the sheet.</summary>
    private const float HungSize = 0.16f;
    private const float HungMiddle = -88;

    public static SceneObject Build()
    {
        var nurse = new Figure("people", "nurse") { Order = Behind + 5 };
        NurseFashions.LoadIndexSkin(nurse);
        var place = new SceneObject("Nurse") { nurse }.At(-7.1f, -4.5f);
        // She looks at the paper.
        place.LocalScale = new(-1.5f, 1.5f);
        return new SceneObject(SceneName.SCENE_MINIGAME_RUN)
        {
            new StateGameControl(StateGame.MINIGAME),
            Playroom(),
            new SceneObject("Easel")
            {
                new SceneObject("Wood") { new Sprite(Pictures.Get("strokes/easel")) { Order = Behind } },
                Paper(),
                new SceneObject("Ledge") { new Sprite(Pictures.Get("strokes/ledge")) { Order = Behind + 2 } }.At(0, -4.56f),
                place,
                // The figure comes first: whoever follows the pointer asks it.
                Templates.Make(Level + GameSetting.GetExactFormat(GameSetting.IDGameDraw))!,
                new SceneObject("Game") { new LineDrawControl(nurse) },
            }.At(0, Height),
        };
    }

    [Template(Level, Last = Figures)]
    internal static SceneObject Figure(int level) => new("Figure") { new LevelDraw(StrokeFigure.Load(level)) };

    /// <summary>What the player has drawn hangs there: the latest figures that are finished.</summary>
    private static SceneObject Playroom()
    {
        var drawing = Scenery.Load("playroom");
        var room = Backdrop.In(drawing);
        // Counts down from 20, so the highest numbers come first, and leaves out the figure that
        // is on the easel now.
        var finished = Enumerable.Range(1, Figures).Reverse().Where(static figure => figure != GameSetting.IDGameDraw && WinDrawControl.IsDrawn(figure));
        // Zip ends with the shorter side: with three marks and five finished figures the three
        // highest are hung, and with fewer figures than marks the spare marks stay empty.
        foreach (var (mark, figure) in drawing.Marks.Where(static mark => mark.Name.StartsWith("drawn-", StringComparison.Ordinal)).Zip(finished))
        {
            room.Add(Hung(StrokeFigure.Load(figure), mark.Position));
        }
        return room;
    }

    private static WorldCanvas Hung(StrokeFigure figure, Vector2 place)
    {
        var drawn = new Box("Drawn", (0, 0), at: (0, HungMiddle)).Times(HungSize);
        foreach (var part in StrokeMiniature.Parts(figure, isDone: true))
        {
            drawn.Add(part);
        }
        return new WorldCanvas("Hung", (0, 0), (place.X, place.Y), order: OnWall) { new Liveliness("swing 1.2 4.5"), new Icon("strokes/hung"), drawn };
    }

    private static WorldCanvas Paper() => new("Paper", (0, 0), order: Behind + 1)
    {
        new Box("Paper", (1150, 850)) { new Image("strokes/paper") { DrawnFor = new(160) } },
        Tape(-500, 12),
        Tape(500, -12),
    };

    /// <summary>
    /// A height of 418 is just under the upper edge of the paper, which is 850 high and so reaches
    /// 425 above its middle.
    /// </summary>
    private static Box Tape(float x, float angle)
    {
        var tape = new Icon("strokes/tape", at: (x, 418));
        tape.LocalAngle = angle;
        return tape;
    }
}
