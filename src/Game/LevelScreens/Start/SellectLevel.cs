namespace Lumaren.Game;

/// <summary>Tells what the loaded level is about, lets the player choose boosts, and begins it.</summary>
public sealed partial class SellectLevel : LevelCard
{
    public static SellectLevel? Instance { get; private set; }

    public override void OnClickBtnOutside() { }

    /// <summary>Back to the map; the level has not begun, so that no life is lost.</summary>
    public override void OnClickBtnClose()
    {
        if (HasBegun)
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
        GameSetting.ModeGameplay = PlayKind.Level;
        base.OnClickBtnClose();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    protected override void OnStart()
    {
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
        AudioManager.Instance.Sound_Popup_SellectLevel();
    }

    private void ClickPlay()
    {
        if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            UIController.Instance.InitUILostHeart();
            return;
        }
        btnPlay.Button.Interactable = false;
        Deeds.LevelStarted();
        if (GiveAdBoost())
        {
            manageBoost.Choose(boostType);
        }
        manageBoost.CheckMinusBoost();
        Begin(imgType.Icon, imgMode.Icon, condition[0].Icon, condition[1].Icon);
    }
}
