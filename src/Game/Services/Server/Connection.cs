namespace Lumaren.Game;

/// <summary>Whether the game reaches the world outside. Its own server runs on this device, so as a rule it does.</summary>
public static class Connection
{
    /// <summary>Where the game's files come from. Without it the game plays with what it has.</summary>
    public static IServer? Server { get; set; }

    /// <summary>The quick answer for every feature. It is yes until the server has failed to answer.</summary>
    public static bool IsThere { get; set; } = true;

    /// <summary>The same for what the player has just asked for: if the answer is no, he hears why nothing happens.</summary>
    public static bool IsThereOrWarn()
    {
        if (!IsThere)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.NO_INTERNET);
        }
        return IsThere;
    }
}
