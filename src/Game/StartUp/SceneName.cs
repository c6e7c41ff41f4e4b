namespace Lumaren.Game;

/// <summary>The scenes of the game.</summary>
public static class SceneName
{
    /// <summary>Followed by the number of the hospital.</summary>
    public const string SCENE_MAP = "MapHos";

    public const string SCENE_GAMEPLAY = "SceneGameplay";
}
