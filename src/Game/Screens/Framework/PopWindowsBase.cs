namespace Lumaren.Game;

/// <summary>
/// The base of every screen that opens over the scene: it stands above whatever was opened before, pops up over a darkened
/// scene, and closes through the screen controller.
/// </summary>
public abstract partial class PopWindowsBase : PopupBase, IBackKey
{
    private const int AboveLoading = 4;

    /// <summary>So many pixels a hand slips between two clicks on the same place.</summary>
    private const float Slip = 20;

    private Tween? _opening;
    private Vector2? _restScale;
    private TopbarState? _counters;

    /// <summary>When it began to open, or when something else last came to stand there, in the time that the player has seen.</summary>
    private double _changedAt;

    /// <summary>Where the pointer was when it began to open.</summary>
    private Vector2 _openedUnder;

    /// <summary>Some popup has opened since the last one closed.</summary>
    public static bool isShowPopup { get; private set; }

    /// <summary>The popup that opened last, empty after any has closed.</summary>
    public static string nameObject { get; private set; } = "";

    /// <summary>Where this popup lies; its own parts are placed relative to it.</summary>
    public int orderInLayer { get; private set; }

    public bool isShow { get; private set; }

    /// <summary>How dark the scene becomes.</summary>
    public float fadeBlur { get; set; } = 220 / 255f;

    /// <summary>Kept when it closes, and shown again the next time.</summary>
    public bool poolUI { get; set; }

    public GROUP_POPUP groupPopup { get; set; }

    /// <summary>The player can have seen what is there. A click before that was meant for something else.</summary>
    public bool IsRead => Clock.SeenTime >= _changedAt + ButtonTaps.UntilRead;

    /// <summary>Its buttons answer: not while it opens, so that nobody taps what was not there a moment ago.</summary>
    public bool Answers { get; private set; } = true;

    /// <summary>What it is about, if that runs for some days only.</summary>
    public virtual LiveEvent? Event => null;

    /// <summary>Gifts are on their way from here to the counters above. Until they have landed the popup stays open.</summary>
    protected virtual bool HasFlyingGifts => false;

    /// <summary>Whoever closes it gives something up for good.</summary>
    protected virtual bool ClosesForGood => false;

    /// <summary>It covers the map, whose buttons make room as long as it is open.</summary>
    protected virtual bool CoversMap => false;

    /// <summary>What the top bar shows above this popup as long as it is open. Without it, the bar stays as it is.</summary>
    protected virtual TopbarState? Counters => null;

    /// <summary>Takes what the opener hands over.</summary>
    public virtual void Init(string popupName, object? args, Action? onShowCallBack, Action? onHideCallBack)
    {
        this.popupName = popupName;
        this.args = args;
        this.onShowCallBack = onShowCallBack;
        this.onHideCallBack = onHideCallBack;
    }

    /// <summary>Places the popup above all others and lets it appear.</summary>
    public virtual void OnShow()
    {
        MarkUnread();
        _openedUnder = Pointer.Position;
        // One that was made ahead opens for the first time now.
        uiCanvas ??= Object.Get<Canvas>();
        if (uiCanvas is { } canvas)
        {
            // The loading picture would hide what has to be answered before the game begins.
            canvas.Layer = MenuController.IsWaiting ? Layer.Effects : Layer.Popup;
            canvas.Order = orderInLayer = UIController.m_OrderInLayer + (canvas.Layer == Layer.Effects ? AboveLoading : 0);
        }
        OnShowAnimation();
        Object.Active = true;
        if (Counters is { } counters)
        {
            ShowCounters(counters);
        }
        if (CoversMap)
        {
            EventDispatcher.instance.Dispatch(EventName.HideNavi);
        }
    }

    /// <summary>The one way to close a popup; without <paramref name="close"/> nobody is told.</summary>
    public virtual void OnHide(bool close)
    {
        if (HasFlyingGifts)
        {
            Vanish(close);
        }
        else
        {
            OnHideAnimation(close, showNavi: true);
        }
    }

    public virtual void OnClickBtnClose()
    {
        AudioManager.PlaySoundClickClose();
        OnHide(true);
    }

    /// <summary>Whoever clicks twice on what has opened it means no place beside it.</summary>
    public virtual void OnClickBtnOutside()
    {
        if (closeOutSide && (IsRead || Vector2.Distance(Pointer.Position, _openedUnder) > Slip))
        {
            AudioManager.PlaySoundClickBtn();
            OnHide(true);
        }
    }

    /// <summary>Something else stands there now. Clicks that give something up wait until the player can have seen it.</summary>
    public void MarkUnread() => _changedAt = Clock.SeenTime;

    /// <summary>The back key does what the close button does, even while that still waits for the popup to open.</summary>
    public virtual void OnBackKey() => CloseOnceRead();

    public void Release()
    {
        if (Object.Exists())
        {
            Object.Active = false;
            Object.Destroy();
        }
    }

    protected override void OnCreate() => uiCanvas = Object.Get<Canvas>();

    protected override void OnEnable()
    {
        nameObject = Object.Name;
        isShowPopup = true;
        btnClose?.Clicked = () => OnceOpen(CloseOnceRead);
        btnOutside?.Clicked = () => OnceOpen(OnClickBtnOutside);
        UpdateUI();
        AppAnalytics.TrackShowPopup(nameObject, groupPopup);
    }

    protected override void OnDisable()
    {
        nameObject = "";
        isShowPopup = false;
        _opening?.Stop();
        GiveBackCounters();
        UIController.Instance.RemoveFormListPopup(Object);
    }

    /// <summary>Fills the popup; the opener's data come a moment later.</summary>
    protected virtual void UpdateUI() { }

    /// <summary>Lets the top bar show something else, for a moment or until the popup closes.</summary>
    protected void ShowCounters(TopbarState counters)
    {
        GiveBackCounters();
        _counters = counters;
        TopbarManager.Instance.ShowTopbarCustom(counters, addToLists: true, updateCoinGem: !counters.awaitsRewards);
    }

    protected void GiveBackCounters()
    {
        TopbarManager.Instance.GiveBack(_counters);
        _counters = null;
    }

    /// <summary>Closes as soon as that is over. Whoever waits for the popup goes on.</summary>
    protected void CloseAtEnd()
    {
        if (Event is { SecondsLeft: <= 0 })
        {
            EndSale();
        }
    }

    /// <summary>Closes, as what it sells is over. Whoever was just asked for the money is asked no longer, and hears that last.</summary>
    protected void EndSale()
    {
        var question = UIController.Instance.OpenPopups is [.., var below, var top] && below == Object ? top.Get<PayCard>() : null;
        OnHide(true);
        question?.OnHide(true);
    }

    /// <summary>Lets all its buttons answer, or none.</summary>
    protected void SetEnableButton(bool enable) => Answers = enable;

    private void CloseOnceRead()
    {
        if (!ClosesForGood || IsRead)
        {
            OnClickBtnClose();
        }
    }

    private void OnceOpen(Action answer)
    {
        if (Answers)
        {
            answer();
        }
    }
}
