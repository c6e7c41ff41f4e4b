/*
 * Plays one care level in a headless game through pointer events alone, and tells whether the win
 * screen came and after how many game seconds. Do starts the game and loads the scene, then Treat
 * loops: pause, look at what the game wants now, tap or drag. The local functions share the
 * seconds counter, which only Step moves on, so each frame must go through Step. The player's
 * choices all draw from one seeded Random, so an added or moved draw changes the rest of the run.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One treatment, by taps and drags alone.</summary>
/// <param name="Level">Its number among the care levels.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Fidgets">The player first taps and drops things anywhere, and follows the hand only then.</param>
internal sealed record CareTrial(int Level, int Seed, bool Fidgets) : IJob<CareResult>
{
    private const float FidgetTime = 20;
    private const float Longest = 200;
    private const float UntilSeen = 1;

    public IEnumerable<CareResult> Do() => [Play()];

    private CareResult Play()
    {
        try
        {
            using var game = HeadlessGame.Start(Seed);
            game.World.Resize(1280, 720);
            MiniGameStart.HandOver(GameConfigManager.Instance.tableLevelMinigame.datas[Level - 1]);
            (GameSetting.PinRow, GameSetting.isCompleted) = (new() { ModePin = 0, LevelMode = Level }, true);
            game.World.Scenes.Load(SceneName.SCENE_MINIGAME);
            game.Run(UntilSeen);
            return Treat(game, new Random(Seed), Fidgets);
        }
        catch (Exception failure)
        {
            // A throw counts as a patient not healed, with 0 seconds.
            return new CareResult(false, 0, failure.ToString());
        }
    }

    /// <summary>Treats the patient who waits there already.</summary>
    internal static CareResult Treat(HeadlessGame game, Random chance, bool fidgets)
    {
        // The scene has already run this long before the loop begins.
        var seconds = UntilSeen;
        while (UIGameWinPullPin.Instance is null && seconds < Longest)
        {
            var isFidgeting = fidgets && seconds < FidgetTime;
            Pass(isFidgeting ? 0.1f : 0.35f + 0.6f * chance.NextSingle());
            // Even without fidgeting, about one action in ten goes astray.
            if (isFidgeting || chance.Next(10) == 0)
            {
                Drag(Anywhere(), Anywhere());
            }
            else if (MiniGameManager.Instance?.Wanted is { } point)
            {
                // Equal ends make this a tap.
                Drag(point.Object.Position, point.Object.Position);
            }
            else if (MiniGamePlayController.Instance?.Tool is { isTriggerStart: false } tool)
            {
                Drag(tool.Object.Position, tool.Target);
            }
        }
        return new CareResult(UIGameWinPullPin.Instance is not null, seconds, null);

        // Within 7 units of the centre sideways, and 4.5 up or down.
        Vector2 Anywhere() => new(14 * (chance.NextSingle() - 0.5f), 9 * (chance.NextSingle() - 0.5f));

        void Drag(Vector2 from, Vector2 to)
        {
            Point(PointerAction.Press, from);
            var time = from == to ? 0.08f : 0.5f + 0.6f * chance.NextSingle();
            for (var passed = 0f; passed < time;)
            {
                var frame = chance.Next(8, 120) / 1000f;
                passed += frame;
                // The last frame may overshoot: 0.1 s into a tap of 0.08 s gives 1.25, so the
                // share is capped at 1 to end exactly on the target.
                Point(PointerAction.Move, Vector2.Lerp(from, to, Math.Min(1, passed / time)));
                Step(frame);
            }
            Point(PointerAction.Release, to);
            // Gives the game a frame with the release before the loop looks again.
            Step(0.016f);
        }

        void Point(PointerAction action, Vector2 place) => game.World.Input.Post(new PointerEvent(action, game.World.Camera.ToWindow(place)));

        void Pass(float time)
        {
            for (var end = seconds + time; seconds < end;)
            {
                Step(chance.Next(8, 120) / 1000f);
            }
        }

        void Step(float frame)
        {
            game.World.Step(frame);
            seconds += frame;
        }
    }
}
