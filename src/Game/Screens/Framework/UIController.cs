namespace Lumaren.Game;

/// <summary>Opens every screen by its path, keeps them in their order, and knows which ones are open.</summary>
public sealed partial class UIController : SingletonPersistent<UIController>
{
    private readonly Dictionary<string, PopWindowsBase> uiPopupPool = [];

    /// <summary>The screens that are open, the latest last.</summary>
    private readonly List<SceneObject> lstPopupShow = [];

    /// <summary>Grows with every popup and never falls, so that the newest lies above all others.</summary>
    public static int m_OrderInLayer { get; private set; }

    /// <summary>The screen opened last, or the last one left open.</summary>
    public SceneObject? currentPopup { get; private set; }

    public IReadOnlyList<SceneObject> OpenPopups => lstPopupShow;

    /// <summary>Lies over everything and keeps taps away while rewards follow each other. Whoever switches it on switches it off.</summary>
    public SceneObject imgOverlay { get; private set; } = null!;

    /// <summary>The canvas of all popups.</summary>
    public static SceneObject Template()
    {
        var screens = new UIController
        {
            imgOverlay = new Box("Overlay") { new Canvas { Layer = Layer.Effects, Order = 1 }, new TapArea() },
        };
        screens.imgOverlay.Active = false;
        return new ScreenCanvas("Screens", Layer.Popup) { screens, screens.imgOverlay };
    }

    /// <summary>Raises what must stay above the popups.</summary>
    public static int IncreasePopupOrder(int num) => m_OrderInLayer += num;

    /// <summary>
    /// Opens a screen. <paramref name="onLoaded"/> receives it to hand it data, before it has finished opening;
    /// <paramref name="onShowCallBack"/> follows when it has, <paramref name="onHideCallBack"/> once when it closes.
    /// </summary>
    public void OpenPopupWindows(
        string popupName, Action<PopWindowsBase>? onLoaded = null, object? args = null,
        Action? onShowCallBack = null, Action? onHideCallBack = null, string suffix = "")
    {
        // Nobody writes behind it, or asks there once more by Enter.
        World.Current.StopWriting();
        var key = popupName + suffix;
        if (uiPopupPool.TryGetValue(key, out var popup) && popup.Exists())
        {
            UIUtils.Reset(popup.Object);
        }
        else if (Make(popupName) is { } made)
        {
            popup = made;
        }
        else
        {
            Log.Error($"There is no screen \"{popupName}\".");
            return;
        }
        HideBubble();
        m_OrderInLayer++;
        popup.Init(key, args, onShowCallBack, onHideCallBack);
        popup.OnShow();
        // While it gets its data it may open another screen, which lies above it.
        AddToList(popup.Object);
        onLoaded?.Invoke(popup);
        // Or it may have closed again.
        if (popup.Exists() && popup.Object.Active)
        {
            uiPopupPool[key] = popup;
        }
    }

    /// <summary>Opens a screen that gets its data by <paramref name="onLoaded"/>, before it has finished opening.</summary>
    public void Open<TPopup>(string popupName, Action<TPopup>? onLoaded, Action? onHideCallBack = null) where TPopup : PopWindowsBase =>
        OpenPopupWindows(popupName, popup => onLoaded?.Invoke((TPopup)popup), onHideCallBack: onHideCallBack);

    /// <summary>Puts a popup away: kept ones are only hidden.</summary>
    public void ClosePopupWindows(string popupName, PopWindowsBase popup)
    {
        if (popup.poolUI)
        {
            popup.Object.Active = false;
        }
        else
        {
            DestroyUIPopup(popupName, popup);
        }
    }

    public void DestroyUIPopup(string popupName, PopWindowsBase? popup = null)
    {
        if (uiPopupPool.Remove(popupName, out var kept))
        {
            kept.Release();
        }
        else
        {
            popup?.Release();
        }
    }

    public PopWindowsBase? GetActiveUIPopup(string popupName) => uiPopupPool.GetValueOrDefault(popupName);

    public bool IsActivePopup(string popupName) => GetActiveUIPopup(popupName) is { Object.Active: true } popup && popup.Exists();

    public bool IsNoActivePopup() => !uiPopupPool.Values.Any(static popup => popup.Exists() && popup.Object.Active);

    /// <summary>A screen is no longer shown; the one below it is current again.</summary>
    public void RemoveFormListPopup(SceneObject screen)
    {
        lstPopupShow.RemoveAll(each => each == screen || !each.Exists());
        currentPopup = lstPopupShow.LastOrDefault() ?? currentPopup;
    }

    public void ClearAllPopWindows()
    {
        foreach (var popup in uiPopupPool.Values.ToArray())
        {
            popup.Release();
        }
        uiPopupPool.Clear();
    }

    /// <summary>Takes away whatever stands on the canvas, popup or not.</summary>
    public void PopupInReloadCanvas()
    {
        foreach (var screen in Object.Children.ToArray())
        {
            if (screen != imgOverlay)
            {
                screen.Destroy();
            }
        }
    }

    private PopWindowsBase? Make(string path) =>
        Templates.Make(path) is { } screen ? World.Place(screen, Object).Get<PopWindowsBase>() : null;

    /// <summary>Places something that is no popup but is listed as one, so that the back key finds it.</summary>
    private void PlaceNotice(string path) => AddToList(World.Place(Templates.Make(path)!, Object));

    private void AddToList(SceneObject screen)
    {
        currentPopup = screen;
        // One that is opened again lies above the others now.
        lstPopupShow.Remove(screen);
        lstPopupShow.Add(screen);
    }
}
