namespace Lumaren.Engine;

/// <summary>The pictures of this game.</summary>
public static class Pictures
{
    /// <summary>The picture of this name, "ui/coin". Write the name as one literal: the build checks that it exists.</summary>
    public static Picture Get(string name) => ContentStore.Shared.Picture(name);

    /// <summary>The picture of this name, or nothing if there is none.</summary>
    public static Picture? Find(string name) => ContentStore.Shared.HasPicture(name) ? Get(name) : null;
}
