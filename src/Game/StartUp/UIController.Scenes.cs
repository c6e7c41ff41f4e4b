namespace Lumaren.Game;

// The way from scene to scene.
public sealed partial class UIController
{
    /// <summary>A scene is on its way; no other can be asked for.</summary>
    public bool isLoadingScene => LoadingController.Instance.Exists();

    /// <summary>The player is on a map, and stays there. What opens late opens nowhere else.</summary>
    public bool IsOnMap => GameUtils.InSceneMap() && !isLoadingScene;

    /// <summary>Another version of the game has been installed under this one, whose pictures are gone: the player starts it again.</summary>
    public static bool EndIfRenewed()
    {
        if (!ContentStore.BuiltIn.IsReplaced)
        {
            return false;
        }
        World.Current.Close(Words.Find("Start/Renewed"));
        return true;
    }

    /// <summary>Opens a scene behind the curtain.</summary>
    /// <param name="onHideLoadingCallBack">Called when it is there, still covered.</param>
    /// <param name="showTips">Gives the player something to read.</param>
    public void CreatLoadingScene(string sceneName, Action? onHideLoadingCallBack = null, bool showTips = true)
    {
        if (isLoadingScene || EndIfRenewed())
        {
            return;
        }
        AudioManager.Instance.StopAllMusic();
        var loading = World.Place(Templates.Make("Prefabs/UI/Map/UILoading")!, Object).Get<LoadingController>()!;
        loading.ShowTips(showTips);
        loading.LoadNextScene(sceneName, onHideLoadingCallBack);
    }

    /// <summary>Leaves the ward for the map around the present hospital, or for the one where a run was chosen.</summary>
    public void OpenMap(bool showTips = false)
    {
        GameSetting.ModeGameplay = PlayKind.Level;
        SurvivalRun.ComeHome();
        Log.Info("The player goes back to the map.");
        GameSetting.GetCurrentSceneMap();
        CreatLoadingScene(GameSetting.CurrentSceneMap, showTips: showTips);
    }

    /// <summary>Opens the map around a hospital as if nothing had been there before: somebody else may have played meanwhile.</summary>
    public void OpenMapAnew(int hospital)
    {
        TutorialManage.Instance?.StopOnTutorials();
        GameSetting.ModeGameplay = PlayKind.Level;
        SurvivalRun.ComeHome();
        while (hospital > 1 && !MapScene.IsThere(hospital))
        {
            hospital--;
        }
        GameSetting.IDHospital = hospital;
        GameSetting.GetCurrentSceneMap();
        ClearAllPopWindows();
        PopupInReloadCanvas();
        CreatLoadingScene(GameSetting.CurrentSceneMap, showTips: false);
    }

    public void CreatLoadingSceneGameplay(Action? onHideLoadingCallBack) =>
        CreatLoadingScene(SceneName.SCENE_GAMEPLAY, onHideLoadingCallBack);
}
