/*
 * Draws figures by posting pointer events from point to point, and checks what counts as a line,
 * what is paid and what the wall shows. OpenFirst goes through the map to the first drawing;
 * Stroke presses and moves by way of Post, and the caller releases. The figures themselves are
 * checked as data, without a pointer.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

/// <summary>Figures drawn with the pointer.</summary>
public sealed class StrokeTests : IDisposable
{
    private readonly MapFixture _map = new(level: 8);

    private HeadlessGame Game => _map.Game;

    public void Dispose() => _map.Dispose();

    public static TheoryData<int> Figures => [.. Enumerable.Range(1, 20)];

    [Fact]
    public void Whoever_lets_go_begins_anew_and_the_last_line_wins()
    {
        var coins = DataManager.Instance.GetWorldmapCoin(1);
        OpenFirst();
        Game.Run(10);
        Assert.Equal(1, GameSetting.TutDraw);

        // Back over a drawn line and over to a point that is no neighbour: neither counts.
        Stroke(1, 2, 1, 2, 4, 2, 3);
        Assert.Equal(2, LineDrawControl.Instance!.countLineWin);
        // Letting go with lines still missing ends the attempt, which is why Again can be tapped.
        Post(PointerAction.Release, 3);
        Game.Run(1);
        Game.Tap("MiniGame/Again");
        Game.Run(1);

        Stroke([.. StrokeFigure.Load(1).Solve()]);
        // Checked before the release, because the last line alone must decide the game.
        Assert.True(LineDrawControl.Instance.isWinGame);
        Post(PointerAction.Release, 3);
        Game.Run(4);
        Game.Tap("Claim");
        Game.Run(8);
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        Assert.True(MiniGameProgress.IsDone(2));
        // Compared with the sum from before both attempts, so the failed one must have paid
        // nothing.
        Assert.Equal(coins + Row.NumReward[0], DataManager.Instance.GetWorldmapCoin(1));
    }

    /// <summary>The latest two hang there, without the one that is drawn again.</summary>
    [Theory]
    [InlineData(13, new int[0], 0)]
    [InlineData(13, new[] { 13, 4 }, 1)]
    [InlineData(2, new[] { 3, 17, 8, 13 }, 2)]
    public void Finished_figures_hang_on_the_wall(int figure, int[] finished, int hung)
    {
        Array.ForEach(finished, static done => DataManager.Instance.SetTutorial($"DrawCompleted{done}", 1));
        GameSetting.IDGameDraw = figure;
        Game.World.Scenes.Load(SceneName.SCENE_MINIGAME_RUN);
        Game.Run(1);
        var pictures = World.Find<Backdrop>()!.Object.FindAll<Image>().Select(static image => image.Picture?.Name).ToArray();
        Assert.Equal(hung, pictures.Count(static name => name == "strokes/hung"));
        // The latest are those with the highest numbers, whatever the order of finishing: 3, 17,
        // 8, 13 leaves 13 and 17. With 13 and 4 done and 13 drawn again, the one looked up is 13,
        // and its picture must be missing.
        foreach (var done in finished.Order().TakeLast(hung))
        {
            Assert.Equal(done != figure, pictures.Contains(StrokeFigure.Load(done).Drawn.Picture));
        }
    }

    [Fact]
    public void Escape_asks_and_leaves_without_costing_a_life()
    {
        var lives = HeartController.GetCurrentHeart();
        OpenFirst();
        Game.Run(10);
        Game.Press(Key.Back);
        Game.Run(1);
        Game.Tap("QuitGame/Quit");
        Game.Run(6);
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        Assert.Equal(lives, HeartController.GetCurrentHeart());
    }

    /// <summary>A stroke knows its lines by their numbers written one after the other, so no two may be alike.</summary>
    [Theory]
    [MemberData(nameof(Figures))]
    public void Every_figure_can_be_drawn(int level)
    {
        var figure = StrokeFigure.Load(level);
        // A stroke passes each line once without lifting, so five lines need six points.
        Assert.Equal(figure.Lines.Count + 1, figure.Solve().Count);
        // Both directions are taken, as a line may be drawn either way. Points 1 and 12 would
        // clash with 11 and 2, both giving 112.
        var keys = figure.Lines.SelectMany(static line => new[] { LevelDraw.Key(line.From, line.To), LevelDraw.Key(line.To, line.From) }).ToArray();
        Assert.Equal(keys.Length, keys.Distinct().Count());
        foreach (var (from, to) in figure.Lines)
        {
            // A third point within reach of a line would be touched by a pointer that follows it
            // from end to end.
            Assert.All(figure.Points.Keys.Except([from, to]), point => Assert.True(
                Away(figure.Points[point], figure.Points[from], figure.Points[to]) > PointDrawControl.Reach, $"{from}-{to} runs over {point}"));
        }
    }

    /// <summary>
    /// Supplies both the level whose button OpenFirst taps and the reward expected for it.
    /// </summary>
    private static ItemGamePullPin Row => GameConfigManager.Instance.tableGamePullPin.datas.First(static row => row.ModePin == 3);

    /// <summary>
    /// Distance to the stretch between two points, not to the endless line. From (0,0) to (4,0),
    /// the point (6,0) gives 24/16 = 1.5, is held at 1 and lies 2 away. The ends must differ, as
    /// their squared distance is the divisor.
    /// </summary>
    private static float Away(Vector2 point, Vector2 from, Vector2 to) =>
        Vector2.Distance(point, Vector2.Lerp(from, to, Math.Clamp(Vector2.Dot(point - from, to - from) / (to - from).LengthSquared(), 0, 1)));

    private void OpenFirst()
    {
        Game.Run(1);
        Game.Tap("MiniGames");
        Game.Run(1.5);
        Game.Tap("MiniGame/Drawing");
        Game.Run(1.5);
        Game.Tap("Play" + Row.Level);
        Game.Run(5);
    }

    /// <summary>From point to point in a single frame each.</summary>
    private void Stroke(params int[] points)
    {
        Post(PointerAction.Press, points[0]);
        foreach (var point in points.Skip(1))
        {
            Post(PointerAction.Move, point);
        }
    }

    private void Post(PointerAction action, int point)
    {
        var place = LevelDraw.Instance!.Object.Find("Point" + point)!.Position;
        Game.World.Input.Post(new PointerEvent(action, Game.World.Camera.ToWindow(place)));
        // Lets the game take in each event before the next is posted.
        Game.Run(0.01);
    }
}
