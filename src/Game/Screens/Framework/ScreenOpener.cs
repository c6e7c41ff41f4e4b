namespace Lumaren.Game;

/// <summary>Opens a screen that needs no data.</summary>
/// <param name="closed">Called when it has closed again.</param>
/// <param name="onLoaded">Receives it before it has finished opening.</param>
public delegate void ScreenOpener(Action? closed = null, Action<PopWindowsBase>? onLoaded = null);
