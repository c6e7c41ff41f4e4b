using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One attempt to draw a figure with the pointer.</summary>
/// <param name="Level">Its number among the drawings.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Knows">The player has found the way; otherwise he begins anywhere and follows free lines at random.</param>
internal sealed record StrokeTrial(int Level, int Seed, bool Knows) : IJob<StrokeResult>
{
    private const float LookAtPoint = 1;
    private const float Slowest = 0.8f;
    private const float Fastest = 0.15f;

    public IEnumerable<StrokeResult> Do() => [Play()];

    private StrokeResult Play()
    {
        try
        {
            using var game = HeadlessGame.Start(Seed);
            game.World.Resize(1280, 720);
            (GameSetting.IDGameDraw, GameSetting.isCompleted, GameSetting.TutDraw) = (Level, true, 1);
            game.World.Scenes.Load(SceneName.SCENE_MINIGAME_RUN);
            game.Run(0.5);
            return Draw(game, new Random(Seed), Knows);
        }
        catch (Exception failure)
        {
            return new StrokeResult(false, 0, failure.ToString());
        }
    }

    /// <summary>Draws the figure that waits there already.</summary>
    internal static StrokeResult Draw(HeadlessGame game, Random chance, bool knows)
    {
        var figure = LevelDraw.Instance!.Figure;
        var way = knows ? figure.Solve() : Wander(figure, chance);
        var seconds = LookAtPoint * figure.Points.Count;
        game.Run(seconds);
        Point(PointerAction.Press, way[0], way[0], 1);
        for (var i = 1; i < way.Count; i++)
        {
            // However long a line takes, the pointer is seen only once a frame.
            var time = Fastest + (Slowest - Fastest) * chance.NextSingle();
            for (var passed = 0f; passed < time;)
            {
                var frame = chance.Next(8, 120) / 1000f;
                passed += frame;
                Point(PointerAction.Move, way[i - 1], way[i], Math.Min(1, passed / time));
                game.World.Step(frame);
                seconds += frame;
            }
        }
        Point(PointerAction.Release, way[^1], way[^1], 1);
        game.Run(2.5);
        return new StrokeResult(WinDrawControl.Instance is not null, seconds + 2, null);

        void Point(PointerAction action, int from, int to, float share)
        {
            var place = LevelDraw.Instance!.Object.Position + Vector2.Lerp(figure.Points[from], figure.Points[to], share);
            game.World.Input.Post(new PointerEvent(action, game.World.Camera.ToWindow(place)));
        }
    }

    private static List<int> Wander(StrokeFigure figure, Random chance)
    {
        var free = figure.Lines.SelectMany(static line => new[] { line, (From: line.To, To: line.From) }).ToList();
        List<int> way = [figure.Points.Keys.ElementAt(chance.Next(figure.Points.Count))];
        while (free.FindAll(line => line.From == way[^1]) is { Count: > 0 } open)
        {
            var (from, to) = open[chance.Next(open.Count)];
            free.Remove((from, to));
            free.Remove((to, from));
            way.Add(to);
        }
        return way;
    }
}
