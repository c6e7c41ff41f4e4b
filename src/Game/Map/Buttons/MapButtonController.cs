using System.Diagnostics;

namespace Lumaren.Game;

/// <summary>
/// The buttons over the map. They are made once; each map scene shows them anew, and they slide away while a screen covers the
/// map.
/// </summary>
public sealed partial class MapButtonController : OneInScene<MapButtonController>
{
    private readonly List<(MapFeature Feature, MapButtonBase Button)> _features = [];
    private Routine? _celebration;

    public PlayButton btnPlay = null!;

    /// <summary>Leads to the other hospitals.</summary>
    public RoundButton btnMapNavigation = null!;

    public RoundButton btnSetting = null!;

    /// <summary>Leads to what the player has achieved and collected.</summary>
    public RoundButton btnAlbum = null!;

    /// <summary>Something in the album can be taken.</summary>
    public Dot imgNoticeAlbum = null!;

    public RoundButton btnMail = null!;

    /// <summary>Something lies in the letter box.</summary>
    public Dot objNoticeMail = null!;

    /// <summary>Help has answered; its button is in the settings.</summary>
    public Dot objNoticeHelp = null!;

    /// <summary>Offers.</summary>
    public MapButtonColumn objBtnRight = null!;

    /// <summary>Events and daily gifts.</summary>
    public MapButtonColumn objBtnLeft = null!;

    /// <summary>The player's face.</summary>
    public Portrait imgAvatar = null!;

    /// <summary>Shows the buttons as a map scene opens.</summary>
    public void OnShow() => Object.Active = true;

    /// <summary>Hides them as it closes.</summary>
    public void OnHide() => Object.Active = false;

    /// <summary>Opens the chooser of hospitals.</summary>
    /// <param name="closed">Called when it has closed again.</param>
    /// <param name="idNewHos">The hospital it points out, or 0.</param>
    public void ClickBtnMap(Action? closed = null, int idNewHos = 0)
    {
        UIController.Instance.InitUIMapNavigation(closed, idNewHos);
        Deeds.HospitalsOpened();
    }

    /// <summary>Celebrates that the player arrives in a new hospital, as soon as he sees it.</summary>
    public void PlayEffectNewMap() => _celebration = Run(Celebrate());

    /// <summary>All that is new on the map waits until the fireworks are over.</summary>
    public bool IsCelebrating => _celebration is { HasEnded: false };

    private IEnumerator<Wait> Celebrate()
    {
        yield return Wait.Until(static () => !UIController.Instance.isLoadingScene);
        objEffectNewHos.Active = true;
        yield return Wait.Seconds(Fireworks.Lasts);
        objEffectNewHos.Active = false;
    }

    /// <summary>Leads whoever came back to his quest, and before that to his gifts. No button does so yet.</summary>
    public static void CLickWelcomback()
    {
        if (DataManager.GetInstance().m_DataWCB is { ClaimRewardWCB: true })
        {
            UIController.Instance.InitUIWelcomeBack();
        }
        else
        {
            MapFeatures.WelcomeBack.Open(typeShow: TYPE_POPUP.CLICK_OPEN);
        }
    }

    /// <summary>Opens what is still being built. In games that players get it does nothing.</summary>
    [Conditional("DEBUG")]
    public void ClickTest() => UIController.Instance.InitUIEventEndless();

    public void CheckShowNoticeAlbum() => imgNoticeAlbum.Active = AchievementManager.CanClaimAchievement() || PatientManager.CanClaimPatient();

    public void CheckShowNoticeMail() => objNoticeMail.Active = MailManage.HasMail;

    public void CheckShowNoticeHelp() => objNoticeHelp.Active = SupportChat.hasNewMessage;

    /// <summary>Shows the player's face, and the frame that he has won. The plain one would make a button of it.</summary>
    public void SetPlayerAvatar()
    {
        imgAvatar.Show(PlayerProfile.Avatar, PlayerProfile.Frame);
        imgAvatar.Frame.Active = PlayerProfile.Frame > 1;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var feature in MapFeatures.All)
        {
            if (feature.Icon is { } icon)
            {
                var button = new MapButtonBase(feature.Name, icon, feature.Colour, feature.OpenByButton);
                _features.Add((feature, button));
            }
        }
        var signals = EventDispatcher.instance;
        signals.AddListener(EventName.ShowNavi, ShowNavi);
        signals.AddListener(EventName.HideNavi, HideNavi);
        signals.AddListener(EventName.HideHandPlay, HideHand);
        DataManagerEvent.onHappinessTaskComplete += ShowFeatures;
        EventManager.onCheckShowNoti += ShowFeatures;
        EventManager.onCheckNotiMessageSupport += CheckShowNoticeHelp;
        EventManager.onChatUpdateRedDot += CheckShowNews;
    }

    protected override void OnEnable()
    {
        ShowFeatures();
        GoToTop();
        SetPlayerAvatar();
        CheckShowNoticeDevice();
        CheckShowBtnMinigame();
        CheckShowBtnFashion();
        CheckShowBtnSocial();
        CheckShowBtnUpgrade();
        btnMail.Active = GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_mail);
        CheckShowNoticeMail();
        CheckShowNoticeHelp();
        HideHand();
        if (!EventRacingManager.isLoadEventDone)
        {
            EventRacingManager.GetData();
        }
        if (!EventEmergencyRushManager.isLoadEventDone)
        {
            EventEmergencyRushManager.GetData();
        }
        this.InvokeRepeatingSafe(CountDown, Wait.RealSeconds(0), Wait.RealSeconds(1));
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
    }

    /// <summary>Shows the buttons of those features that are there now.</summary>
    public void ShowFeatures()
    {
        foreach (var (feature, button) in _features)
        {
            Show(feature, button);
        }
    }

    /// <summary>Shows the button of a feature if it is there now.</summary>
    public void ShowFeature(string name)
    {
        var (feature, button) = _features.Find(each => each.Feature.Name == name);
        Show(feature, button);
    }

    public MapButtonBase ButtonOf(string feature) => _features.Find(each => each.Feature.Name == feature).Button;

    /// <summary>Brings the button of a feature into sight, if it is there.</summary>
    public void Reveal(string name)
    {
        var (feature, button) = _features.Find(each => each.Feature.Name == name);
        if (button.Active)
        {
            (feature.IsOffer ? objBtnRight : objBtnLeft).Reveal(button);
        }
    }

    /// <summary>Shows the first features of both sides again.</summary>
    public void GoToTop()
    {
        objBtnRight.GoToTop();
        objBtnLeft.GoToTop();
    }

    private void Show(MapFeature feature, MapButtonBase button)
    {
        var isThere = feature.IsThere;
        (feature.IsOffer ? objBtnRight : objBtnLeft).SetActive(button, isThere, feature.LastsForDays);
        button.SetLook(isThere ? feature.Look?.Invoke() : null);
        button.SetSign((isThere ? feature.Sign?.Invoke() : null) ?? feature.Icon!);
        button.SetActiveGoNoti(isThere && feature.HasNews?.Invoke() == true);
        button.SetTextRank(isThere ? feature.Badge?.Invoke() : null);
        button.ShowProgress(isThere ? feature.Progress?.Invoke() : null);
        button.ShowTimeLeft(isThere && feature.TimeLeft is { } left ? left() : -1);
        if (isThere && feature.Ended?.Invoke() is { } ended)
        {
            button.SetTextTimeCountdown(I18nExtension.GetTextI18n(ended));
        }
    }

    private void CountDown()
    {
        foreach (var (feature, button) in _features)
        {
            if (!button.Active || feature.TimeLeft is not { } timeLeft)
            {
                continue;
            }
            if (timeLeft() is > 0 and var seconds)
            {
                button.ShowTimeLeft(seconds);
            }
            else if (button.IsCounting)
            {
                // It is gone, or says that prizes wait, until they are gone too.
                Show(feature, button);
            }
        }
    }

    protected override void OnDestroy()
    {
        DataManagerEvent.onHappinessTaskComplete -= ShowFeatures;
        EventManager.onCheckShowNoti -= ShowFeatures;
        EventManager.onCheckNotiMessageSupport -= CheckShowNoticeHelp;
        EventManager.onChatUpdateRedDot -= CheckShowNews;
        base.OnDestroy();
        var signals = EventDispatcher.instance;
        signals.RemoveListener(EventName.ShowNavi, ShowNavi);
        signals.RemoveListener(EventName.HideNavi, HideNavi);
        signals.RemoveListener(EventName.HideHandPlay, HideHand);
    }
}
