namespace Lumaren.Game;

/// <summary>Pages of the server, which the player's browser shows.</summary>
public static class WebPages
{
    /// <summary>Shows an address; without it, nothing does.</summary>
    public static Action<Uri>? Browser { get; set; }

    /// <summary>Opens a page in the player's language, or tells why it cannot be seen.</summary>
    /// <returns>Whether it is on its way.</returns>
    public static bool Open(string page)
    {
        if (!Connection.IsThere || Connection.Server?.Address is not { } server)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.NO_INTERNET);
            return false;
        }
        return Show(new Uri(server, $"/pages/{page}.html#{Words.Language}"));
    }

    /// <summary>Shows an address with the player's own programs.</summary>
    /// <returns>Whether there is one for it.</returns>
    internal static bool Show(Uri address)
    {
        try
        {
            Browser?.Invoke(address);
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"There is no program for {address.Scheme} addresses", failure);
            return false;
        }
    }
}
