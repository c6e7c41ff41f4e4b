namespace Lumaren.Game;

/// <summary>The scene between levels: the village around the present hospital.</summary>
public static class MapScene
{
    public static SceneObject Build() => new(GameSetting.CurrentSceneMap)
    {
        new StateGameControl(StateGame.MAP),
        new CameraController(),
        new SceneObject("Village") { new DecorateController() },
        MapButtonController.Template(),
    };
}
