namespace Lumaren.Game;

/// <summary>
/// Makes heavy popups while the scene still settles, one a frame, and keeps them hidden, so that they open without a hitch.
/// </summary>
public sealed class PopupManager(params IReadOnlyList<PopupPreloadData> preloadPopupList) : Component
{
    private readonly Dictionary<string, PopWindowsBase> popupPool = [];

    /// <summary>Shows a popup of the list, or makes it now.</summary>
    public void ShowPopup(
        PopupPreloadData data, object? args = null, Action? onShowCallBack = null, Action? onHideCallBack = null, Action<PopWindowsBase>? onLoaded = null)
    {
        if (Find(data.popupName) is not { } popup && (popup = CreatePopupInstance(data)) is null)
        {
            return;
        }
        popup.Object.Active = true;
        popup.Init(data.popupName, args, onShowCallBack, onHideCallBack);
        popup.OnShow();
        onLoaded?.Invoke(popup);
    }

    public void HidePopup(string popupName)
    {
        if (Find(popupName) is { } popup)
        {
            popup.Object.Active = false;
        }
    }

    protected override void OnStart() => Run(Preload());

    private IEnumerator<Wait> Preload()
    {
        foreach (var data in preloadPopupList)
        {
            if (Find(data.popupName) is null)
            {
                CreatePopupInstance(data);
                yield return Wait.Frame;
            }
        }
    }

    private PopWindowsBase? Find(string name) => popupPool.GetValueOrDefault(name) is { } popup && popup.Exists() ? popup : null;

    /// <summary>Places a popup that is switched off: nobody is told yet that it is shown.</summary>
    private PopWindowsBase? CreatePopupInstance(PopupPreloadData data)
    {
        var screen = data.prefab?.Invoke() ?? Templates.Make(data.popupName, data.isSeasonPass);
        if (screen?.Get<PopWindowsBase>() is not { } popup)
        {
            Log.Error($"There is no screen \"{data.popupName}\".");
            return null;
        }
        screen.Active = false;
        World.Place(screen, UIController.Instance.Object);
        return popupPool[data.popupName] = popup;
    }
}
