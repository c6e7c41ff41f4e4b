using Lumaren.Engine.MonoGame;

namespace Lumaren.Desktop;

/// <summary>What F1 and F2 lay over the game, for whoever works on it. The game that players get leaves it out.</summary>
internal sealed class Overlays(DesktopWindow window)
{
    private SceneObject? _scene;
    private SceneObject? _marks;

    public void Answer(int functionKey)
    {
        switch (functionKey)
        {
            case 1:
                Toggle(ref _scene, () => SceneList.Make(window.Picture));
                break;
            case 2 when World.Find<DevicesController>() is { Object: var room }:
                Toggle(ref _marks, () => RoomMarks.Make("hospital" + GameSetting.IDHospital), room);
                break;
        }
    }

    private static void Toggle(ref SceneObject? shown, Func<SceneObject> make, SceneObject? parent = null)
    {
        if (shown.Exists())
        {
            shown.Destroy();
            shown = null;
        }
        else
        {
            shown = World.Place(make(), parent);
        }
    }
}
