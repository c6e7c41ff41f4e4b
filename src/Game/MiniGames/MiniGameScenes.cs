namespace Lumaren.Game;

/// <summary>The scenes of the mini-games.</summary>
public static class MiniGameScenes
{
    /// <summary>By then the things of a level have dropped in.</summary>
    internal const float UntilSeen = 4;

    private const int Pins = 1;

    public static void AddTo(SceneBook scenes) => scenes.Add(SceneName.SCENE_MINIGAME, BuildPins);

    /// <summary>Whether a template is a level of a mini-game, which needs its scene around it.</summary>
    internal static bool HasLevel(string path) => path.Contains("/GamePlayLv", StringComparison.Ordinal);

    /// <summary>Opens the level of this path, if it is one.</summary>
    internal static bool ShowLevel(string path)
    {
        if (!HasLevel(path))
        {
            return false;
        }
        var number = path[(path.LastIndexOf("Lv", StringComparison.Ordinal) + 2)..];
        var row = GameConfigManager.Instance.tableGamePullPin.datas
            .First(row => row.ModePin == Pins && GameSetting.GetExactFormat(row.LevelMode) == number);
        ConnectDB.LoadInfoMiniGamePullPin(row.Level);
        // A picture of another level may be there still.
        PullPinGameController.Instance?.Object.Destroy();
        World.Place(BuildPins());
        return true;
    }

    private static SceneObject BuildPins() => new(SceneName.SCENE_MINIGAME) { new SceneObject("Game") { new PullPinGameController() } };
}
