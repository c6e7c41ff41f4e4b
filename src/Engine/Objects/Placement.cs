namespace Lumaren.Engine;

/// <summary>Says where something stands while its tree is written down.</summary>
public static class Placement
{
    public static T At<T>(this T thing, Vector2 position) where T : SceneObject
    {
        thing.LocalPosition = position;
        return thing;
    }

    public static T At<T>(this T thing, float x, float y) where T : SceneObject => thing.At(new Vector2(x, y));
}
