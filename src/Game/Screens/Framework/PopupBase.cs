namespace Lumaren.Game;

/// <summary>What every popup has: a way to close it, and callbacks that are called once.</summary>
public abstract class PopupBase : Component
{
    /// <summary>Closes the popup.</summary>
    public Button? btnClose;

    /// <summary>The darkened space around the popup.</summary>
    public Button? btnOutside;

    /// <summary>A tap beside the popup closes it.</summary>
    public bool closeOutSide = true;

    public bool playSoundOpen = true;

    /// <summary>The panel that pops up; without it the popup is simply there.</summary>
    public Box? root;

    /// <summary>Whatever the opener handed over.</summary>
    public object? args;

    /// <summary>Whether the player has asked for it, or the game has opened it by itself.</summary>
    public TYPE_POPUP typeShow { get; set; }

    public Action? onShowCallBack;
    public Action? onHideCallBack;

    /// <summary>Places the popup among all that is drawn.</summary>
    public Canvas? uiCanvas { get; protected set; }

    /// <summary>The key under which the popup is kept.</summary>
    public string popupName { get; protected set; } = "";

    /// <summary>The popup has opened.</summary>
    public virtual void Show()
    {
        onShowCallBack?.Invoke();
        onShowCallBack = null;
        EventDispatcher.instance.Dispatch(EventName.HideHandPlay);
    }

    /// <summary>The popup has been closed.</summary>
    public virtual void Hide()
    {
        onHideCallBack?.Invoke();
        onHideCallBack = null;
        EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
    }

    /// <summary>Another screen comes first: whoever waits for this one to close is handed over to it, and hears nothing from here.</summary>
    protected Action? HandOverCallBack()
    {
        var waiting = onHideCallBack;
        onHideCallBack = null;
        return waiting;
    }
}
