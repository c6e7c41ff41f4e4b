namespace Lumaren.Game;

// How a popup comes and goes.
public abstract partial class PopWindowsBase
{
    /// <summary>The player has closed the popup while gifts were flying, and whether somebody is to be told.</summary>
    private bool? _isLeaving;

    /// <summary>All gifts have landed. If the player has left meanwhile, the popup closes now.</summary>
    protected void GiftsHaveLanded()
    {
        if (this.Exists() && _isLeaving is { } close)
        {
            OnHide(close);
        }
    }

    /// <summary>Gives the sight of what lies behind free at once.</summary>
    private void Vanish(bool close)
    {
        if (_isLeaving is null && Object.Get<Group>() is { } screen)
        {
            _isLeaving = close;
            screen.FadeOut();
        }
    }

    /// <summary>The panel grows a little too large and settles, while everything fades in.</summary>
    protected virtual void OnShowAnimation()
    {
        if (playSoundOpen)
        {
            AudioManager.PlaySoundShowPopup();
        }
        OnFadeBlurShow();
        isShow = true;
        if (root is not { } panel)
        {
            SetEnableShow();
            return;
        }
        SetEnableButton(false);
        // A popup that is opened again while it still grows must not take its present size for its own.
        _opening?.Stop();
        var rest = _restScale ??= panel.LocalScale;
        (Object.Get<Group>() ?? AddGroup()).FadeIn();
        panel.LocalScale = new Vector2(0.85f);
        _opening = new Sequence(panel)
            .Append(panel.ScaleTo(rest * 1.02f, 0.15f).With(Ease.Linear))
            .Append(panel.ScaleTo(rest * 0.995f, 0.1f).With(Ease.Linear))
            .Append(panel.ScaleTo(rest, 0.1f).With(Ease.Linear))
            .OnRealTime().Then(SetEnableShow);
    }

    /// <summary>Leaves the screen controller; the last popup to go brings the map's buttons back.</summary>
    protected virtual void OnHideAnimation(bool close, bool showNavi)
    {
        Log.Info($"{Object.Name} is closed.");
        var screens = UIController.Instance;
        Afterimage.Leave(uiCanvas);
        screens.ClosePopupWindows(popupName, this);
        if (showNavi && screens.IsNoActivePopup() && GameSetting.STATE_GAME == StateGame.MAP)
        {
            EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        }
        if (close)
        {
            Hide();
        }
    }

    /// <summary>Darkens what lies behind.</summary>
    protected virtual void OnFadeBlurShow()
    {
        if (btnOutside?.Object.Get<Image>() is { } backdrop)
        {
            backdrop.Colour = Colour.Black.WithOpacity(fadeBlur);
        }
    }

    /// <summary>The popup has opened: its buttons answer, and whoever waits for it is called.</summary>
    public void SetEnableShow()
    {
        SetEnableButton(true);
        Log.Info($"{Object.Name} is open.");
        Show();
    }

    private Group AddGroup()
    {
        var group = new Group();
        Object.Add(group);
        return group;
    }
}
