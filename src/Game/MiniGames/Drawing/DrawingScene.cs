namespace Lumaren.Game;

/// <summary>The playroom with its easel.</summary>
internal static class DrawingScene
{
    /// <summary>The paper hangs a little above the middle, for the ledge below it.</summary>
    private const float Height = 0.28f;

    private const int Behind = -20;
    private const string Level = "Prefabs/MiniGameDraw/GamePlayLv";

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
            Backdrop.Of("strokes-playroom"),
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

    [Template(Level, Last = 20)]
    internal static SceneObject Figure(int level) => new("Figure") { new LevelDraw(StrokeFigure.Load(level)) };

    private static WorldCanvas Paper() => new("Paper", (0, 0), order: Behind + 1)
    {
        new Box("Paper", (1150, 850)) { new Image("strokes/paper") { DrawnFor = new(160) } },
        Tape(-500, 12),
        Tape(500, -12),
    };

    private static Box Tape(float x, float angle)
    {
        var tape = new Icon("strokes/tape", at: (x, 418));
        tape.LocalAngle = angle;
        return tape;
    }
}
