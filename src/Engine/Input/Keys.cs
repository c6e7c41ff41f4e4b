namespace Lumaren.Engine;

/// <summary>The keys that went down in this frame and were not meant for a text field.</summary>
public static class Keys
{
    public static bool Pressed(Key key) => World.Current.Input.Keys.Contains(key);
}
