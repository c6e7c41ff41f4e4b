namespace Lumaren.Game;

/// <summary>The scenes of the game.</summary>
public static class SceneName
{
    /// <summary>The first one: files are downloaded.</summary>
    public const string SCENE_DOWNLOAD = "SceneDownload";

    /// <summary>The second one, still behind the loading picture: the game gets ready for its player.</summary>
    public const string SCENE_MAINMENU = "SceneMainMenu";

    /// <summary>Followed by the number of the hospital.</summary>
    public const string SCENE_MAP = "MapHos";

    public const string SCENE_GAMEPLAY = "SceneGameplay";

    /// <summary>Pins.</summary>
    public const string SCENE_MINIGAME = "MiniGame";

    /// <summary>The drawings.</summary>
    public const string SCENE_MINIGAME_RUN = "MiniGameRun";

    /// <summary>The ambulance on its road.</summary>
    public const string SCENE_RUNNER = "MiniGameRunner";
}
