namespace Lumaren.Game;

/// <summary>The scenes of the mini-games.</summary>
public static class MiniGameScenes
{
    /// <summary>By then the things of a level have dropped in.</summary>
    internal const float UntilSeen = 4;

    public static void AddTo(SceneBook scenes)
    {
        scenes.Add(SceneName.SCENE_MINIGAME, BuildPins);
        scenes.Add(SceneName.SCENE_MINIGAME_RUN, DrawingScene.Build);
        scenes.Add(SceneName.SCENE_RUNNER, RunnerScene.Build);
    }

    /// <summary>Whether a level is drawn: newer tables may name some that this version of the game does not have.</summary>
    internal static bool HasLevel(int kind, int level)
    {
        var room = kind switch { MiniGameTab.Pins => "pins", MiniGameTab.Drawing => "stroke", MiniGameTab.Care => "care", _ => "" };
        return room.Length > 0 && ContentStore.Shared.Files($"rooms/{room}{level}.plan").Any();
    }

    /// <summary>Whether a template is a level of a mini-game, which needs its scene around it.</summary>
    internal static bool HasLevel(string path) =>
        path.Contains("/GamePlayLv", StringComparison.Ordinal) || path.StartsWith(CareLayout.Level, StringComparison.Ordinal) || IsRoad(path);

    /// <summary>Opens the level of this path, if it is one.</summary>
    internal static bool ShowLevel(string path)
    {
        if (!HasLevel(path))
        {
            return false;
        }
        if (IsRoad(path))
        {
            RunnerScene.Show(background: path[^1] - '0');
            return true;
        }
        var number = path[(path.LastIndexOfAny(['v', 'e']) + 1)..];
        var kind = path.StartsWith(CareLayout.Level, StringComparison.Ordinal) ? MiniGameTab.Care
            : path.Contains("Draw", StringComparison.Ordinal) ? MiniGameTab.Drawing : MiniGameTab.Pins;
        var row = GameConfigManager.Instance.tableGamePullPin.datas
            .First(row => row.ModePin == kind && GameSetting.GetExactFormat(row.LevelMode) == number);
        ConnectDB.LoadInfoMiniGamePullPin(row.Level);
        GameSetting.StateOnOff = path.Contains("/Mode_2/", StringComparison.Ordinal) ? 1 : 0;
        GameSetting.IDGameDraw = row.LevelMode;
        if (kind == MiniGameTab.Care)
        {
            MiniGameStart.HandOver(GameConfigManager.Instance.tableLevelMinigame.datas[row.LevelMode - 1]);
        }
        // A picture of another level may be there still.
        PullPinGameController.Instance?.Object.Destroy();
        LineDrawControl.Instance?.Object.Parent?.Parent?.Destroy();
        World.Place(kind == MiniGameTab.Drawing ? DrawingScene.Build() : BuildPins());
        return true;
    }

    private static bool IsRoad(string path) => path.StartsWith(RunnerScene.Road, StringComparison.Ordinal);

    private static SceneObject BuildPins() => new(SceneName.SCENE_MINIGAME) { new SceneObject("Game") { new PullPinGameController() } };
}
