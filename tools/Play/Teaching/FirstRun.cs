namespace Lumaren.Play.Teaching;

/// <summary>Takes the sledge for the first time, and clicks whatever is pointed at.</summary>
internal static class FirstRun
{
    private const float Frame = 1 / 60f;
    private const float Reaction = 0.9f;
    private const int Longest = 60;

    /// <summary>How long the lesson takes; not a number if it never ends.</summary>
    public static float Learn()
    {
        using var game = HeadlessGame.Start();
        game.World.Resize(1280, 720);
        ConnectDB.LoadTutorial();
        TutorialManage.SetTutorial(MiniGameRunController.Lesson, 0);
        game.World.Scenes.Load(SceneName.SCENE_RUNNER);
        game.Run(1.5);
        game.Tap("Drive");
        var (seconds, hand) = (0f, Reaction);
        for (; seconds < Longest && !MiniGameRunController.IsTaught; seconds += Frame, hand -= Frame)
        {
            game.Run(Frame);
            if (hand <= 0 && TutorialManage.Instance!.tutorialTarget.Shown.FirstOrDefault() is { } thing)
            {
                game.TapAt(game.World.Camera.ToWindow(TutorialTarget.PointOf(thing)));
                hand = Reaction;
            }
        }
        return seconds < Longest ? seconds : float.NaN;
    }
}
