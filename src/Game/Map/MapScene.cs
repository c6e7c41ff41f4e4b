namespace Lumaren.Game;

/// <summary>The scenes between levels: the surroundings of each hospital.</summary>
public static class MapScene
{
    /// <summary>Writes the maps of all hospitals that are drawn into the book of scenes.</summary>
    public static void AddTo(SceneBook scenes)
    {
        for (var hospital = 1; hospital <= Count; hospital++)
        {
            scenes.Add(NameOf(hospital), Build);
        }
    }

    /// <summary>How many hospitals are drawn, with their map and their ward.</summary>
    public static int Count => Enumerable.Range(1, int.MaxValue).TakeWhile(static hospital => HasPlan("map", hospital) && HasPlan("hospital", hospital)).Count();

    /// <summary>Whether a hospital can be entered: its map and its ward are in the game, as new as the server has them.</summary>
    public static bool IsThere(int hospital) => World.Current.Scenes.Has(NameOf(hospital))
        && GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap].ElementAtOrDefault(hospital - 1) is var row && (row is null || DownloadBundleHospital.IsCurrent(row));

    private static string NameOf(int hospital) => SceneName.SCENE_MAP + hospital;

    private static bool HasPlan(string kind, int hospital) => ContentStore.Shared.Files($"rooms/{kind}{hospital}.plan").Any();

    private static SceneObject Build()
    {
        DownloadBundleHospital.Open(GameSetting.IDHospital);
        return new(GameSetting.CurrentSceneMap)
        {
            new StateGameControl(StateGame.MAP),
            new CameraController(),
            new SceneObject("Village") { new DecorateController() },
            TutorialManage.Template(),
            new MapController(),
        };
    }
}
