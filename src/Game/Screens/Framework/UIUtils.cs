using System.Globalization;

namespace Lumaren.Game;

/// <summary>What many screens do with their parts.</summary>
public static class UIUtils
{
    /// <summary>Puts something upright, in its own size, into the middle of its parent.</summary>
    public static void Reset(SceneObject thing)
    {
        thing.LocalScale = Vector2.One;
        thing.LocalAngle = 0;
        thing.LocalPosition = Vector2.Zero;
    }

    /// <summary>Empties a list before it is filled again.</summary>
    public static void Destroy(SceneObject? content)
    {
        foreach (var child in content?.Children.ToArray() ?? [])
        {
            child.Destroy();
        }
    }

    /// <summary>Lets a number run up or down to another, whatever speed the game has.</summary>
    public static void OnPlayCountAnimation(
        Label text, int countFrom, int countTo, float seconds, string before = "", string after = "", Action? callBack = null) =>
        text.Count(0, 1, seconds, share =>
            text.Text = before + ((long)Math.Round(countFrom + ((double)countTo - countFrom) * share)).ToString(CultureInfo.InvariantCulture) + after)
            .OnRealTime().Then(() => callBack?.Invoke());
}
