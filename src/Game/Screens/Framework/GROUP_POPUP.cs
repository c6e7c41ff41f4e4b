namespace Lumaren.Game;

/// <summary>What a popup is about, for the reports.</summary>
public enum GROUP_POPUP
{
    NORMAL,
    MAIN,
    IAP,
}
