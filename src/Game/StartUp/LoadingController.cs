namespace Lumaren.Game;

/// <summary>
/// The curtain between two scenes: it covers the old one, lets the new one load behind it, and fades when that is ready.
/// </summary>
public sealed partial class LoadingController : OneInScene<LoadingController>, IBlocksBackKey
{
    /// <summary>So long the old scene is covered at least.</summary>
    public const float Motion = UntilCovered + UntilOpened;

    /// <summary>From then on nothing of the old scene is seen.</summary>
    public const float UntilHidden = 0.2f;

    private const float UntilCovered = 1.5f;
    private const float UntilOpened = 0.6f;
    private const float FadeTime = 0.4f;

    /// <summary>Fades the whole curtain.</summary>
    public Group curtain = null!;
    public Box tipRoot = null!;
    public Label txtTip = null!;

    /// <summary>Loads a scene behind the curtain.</summary>
    /// <param name="onHideLoadingCallBack">Called when the new scene is there, still covered.</param>
    public void LoadNextScene(string sceneName, Action? onHideLoadingCallBack)
    {
        GameSetting.isCheckAutoShowPopup = false;
        Run(Load(sceneName, onHideLoadingCallBack));
        DataManager.Instance.CheckResetNewDay();
    }

    /// <summary>Shows some advice, or none.</summary>
    public void ShowTips(bool active)
    {
        tipRoot.Active = active;
        if (active)
        {
            LoadingTips.Choose();
            txtTip.SetTextI18n(LoadingTips.Chosen);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AudioManager.Sound_Loading();
    }

    private IEnumerator<Wait> Load(string sceneName, Action? onHideLoadingCallBack)
    {
        curtain.Opacity = 0;
        curtain.FadeTo(1, UntilHidden).OnRealTime();
        if (sceneName == SceneName.SCENE_GAMEPLAY || sceneName.StartsWith(SceneName.SCENE_MAP, StringComparison.Ordinal))
        {
            GameStart.ReadRoom((sceneName == SceneName.SCENE_GAMEPLAY ? "hospital" : "map") + GameSetting.IDHospital);
        }
        yield return Wait.Seconds(UntilCovered);
        var load = World.Current.Scenes.Load(sceneName);
        load.MayOpen = false;
        yield return Wait.Until(() => load.Progress >= 0.9f);
        yield return Wait.RealSeconds(UntilOpened);
        load.MayOpen = true;
        yield return Wait.Until(() => load.IsOpen);
        onHideLoadingCallBack?.Invoke();
        yield return Wait.EndOfFrame;
        if (World.Current.Options.Background)
        {
            ClearAway();
        }
        yield return Wait.Until(curtain.FadeTo(0, FadeTime).OnRealTime());
        Object.Destroy();
    }

    /// <summary>Clears away what loading has left, while nobody sees it. Otherwise the level would be halted for that.</summary>
    public static void ClearAway()
    {
        // Whatever is still needed the second time counts as old, and is left alone from then on.
        GC.Collect();
        GC.Collect();
    }
}
