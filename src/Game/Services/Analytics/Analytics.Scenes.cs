namespace Lumaren.Game;

// How long players wait.
public static partial class Analytics
{
    private static double s_sceneStart;

    /// <summary>When the loading picture was seen first; nothing once the map has been reached.</summary>
    private static double? s_gameStart;

    public static void BeginGame() => s_gameStart = s_sceneStart = Clock.RealTime;

    public static void TrackStartScene()
    {
        s_sceneStart = Clock.RealTime;
        CustomEventTracking("StartScene", ("SceneName", GameUtils.GetCurrentScene()));
    }

    public static void TrackCompleteScene() => CustomEventTracking("CompleteScene",
        ("SceneName", GameUtils.GetCurrentScene()), ("TimeLoadScene", Since(s_sceneStart)));

    /// <summary>The player sees the map for the first time since the game began.</summary>
    public static void TrackTimeOpenGameToMap()
    {
        if (s_gameStart is { } start)
        {
            s_gameStart = null;
            CustomEventTracking("TimeOpenGameToMap", ("Internet", Connection.IsThere.ToString()), ("Time", Since(start)));
        }
    }

    private static string Since(double start) => GameSetting.GetExactFormat((float)(Clock.RealTime - start));
}
