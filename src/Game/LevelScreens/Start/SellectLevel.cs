namespace Lumaren.Game;

/// <summary>Tells what the loaded level is about, lets the player choose boosts, and begins it.</summary>
public sealed partial class SellectLevel : PopWindowsBase
{
    private const float Flight = 0.35f;

    private bool _hasBegun;

    public static SellectLevel? Instance { get; private set; }

    public override void OnClickBtnOutside() { }

    /// <summary>Back to the map; the level has not begun, so that no life is lost.</summary>
    public override void OnClickBtnClose()
    {
        if (_hasBegun)
        {
            return;
        }
        Ads.Forget();
        GiveAdBoost();
        manageBoost.Forget();
        if (GameUtils.InSceneGameplay())
        {
            GameController.Instance!.QuitGameplay();
        }
        GameSetting.ModeGameplay = 0;
        base.OnClickBtnClose();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnDestroy() => Instance = null;

    protected override void OnStart()
    {
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
        AudioManager.Instance.Sound_Popup_SellectLevel();
    }

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        btnPlay.Clicked += ClickPlay;
        btnInforBoost.Button.Clicked += ShowInforAllBoost;
        btncloseBgInforBoost.Clicked += ShowInforAllBoost;
        btnAdsBoost.Button.Clicked += OnClickBtnWatch;
        foreach (var (icon, text) in _goals)
        {
            icon.Button.Clicked += () => Explain(icon, text());
        }
    }

    protected override void RemoveButtonEvents()
    {
        base.RemoveButtonEvents();
        btnPlay.Clicked = btnInforBoost.Button.Clicked = btncloseBgInforBoost.Clicked = btnAdsBoost.Button.Clicked = null;
        foreach (var (icon, _) in _goals)
        {
            icon.Button.Clicked = null;
        }
    }

    private void ClickPlay()
    {
        AudioManager.PlaySoundClickBtn();
        if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            UIController.Instance.InitUILostHeart();
            return;
        }
        _hasBegun = true;
        btnPlay.Interactable = false;
        GameSetting.collectedKey = GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        var tasks = DataManager.GetDataModel().happiness;
        if (GameSetting.ModeGameplay == 1)
        {
            tasks.AddTaskScore(3, 1, 1);
        }
        tasks.AddTaskScore(2, 6, 1);
        GiveAdBoost();
        manageBoost.CheckMinusBoost();
        UIController.Instance.InitUIGameplay();
        Analytics.TrackLevelStart(GameData.OnGetLevel(), 3);
        ManagerHospital.Instance!.CountTimePlayLevel();
        Run(FlyToBar());
    }

    /// <summary>The card closes behind the icons; the level begins when the limit has landed.</summary>
    private IEnumerator<Wait> FlyToBar()
    {
        var hud = UIGameplay.Instance!;
        imgType.Icon.MoveTo(Object);
        imgMode.Icon.MoveTo(Object);
        root!.ScaleTo(0, 0.2f).With(Ease.InBack).OnRealTime();
        yield return Wait.RealSeconds(0.2f);
        EffectController.Instance.FlyObject(imgType.Icon, hud.progressBar.Icon.Position, Flight, 0, null);
        EffectController.Instance.FlyObject(imgMode.Icon, hud.txtInfor.Icon.Position, Flight, 0, () =>
        {
            EventDispatcher.instance.Dispatch(EventName.ScaleIcontyleTopbar);
            GameController.Instance?.PlayGame();
            OnHide(false);
        });
    }
}
