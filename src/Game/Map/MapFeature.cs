namespace Lumaren.Game;

/// <summary>
/// A feature that the map leads to: by a button at its side, and by opening its screen from time to time. A feature without
/// rules is not in the game yet. It keeps its place, and nothing is seen or stored of it.
/// </summary>
/// <param name="Name">What code, tutorials and reports call it.</param>
/// <param name="Screen">The path of its screen.</param>
public sealed record MapFeature(string Name, string Screen)
{
    /// <summary>The picture on its button. A feature without one has no button.</summary>
    public string? Icon { get; init; }

    /// <summary>Offers stand on the right of the map, everything else on the left.</summary>
    public bool IsOffer { get; init; }

    /// <summary>Whether its button is there now.</summary>
    public Func<bool>? CanShowButton { get; init; }

    /// <summary>Whether something new waits behind the button.</summary>
    public Func<bool>? HasNews { get; init; }

    /// <summary>Where the player's progress notes that the feature has introduced itself.</summary>
    public string FirstShowKey { get; init; } = "";

    /// <summary>Whether it may introduce itself now.</summary>
    public Func<bool>? FirstShow { get; init; }

    /// <summary>Whether its screen is due now. Asking may change what the feature remembers, so it is asked once.</summary>
    public Func<bool>? CanAutoShowPopup { get; init; }

    /// <summary>The player can go there now.</summary>
    public bool IsThere => CanShowButton?.Invoke() ?? false;

    /// <summary>Opens its screen.</summary>
    /// <param name="closed">Called when it has closed again.</param>
    public void Open(Action? closed = null) => UIController.Instance.OpenPopupWindows(Screen, onHideCallBack: closed);
}
