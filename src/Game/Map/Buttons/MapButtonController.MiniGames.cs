namespace Lumaren.Game;

// From the map to the mini-games.
public sealed partial class MapButtonController
{
    public RoundButton btnMiniGame = null!;

    /// <summary>One of them can be played for the first time.</summary>
    public Dot imgNoticeMinigame = null!;

    /// <summary>Opens the chooser.</summary>
    /// <param name="action">Called when it has closed again.</param>
    public void ClickMiniGame(Action? action = null) => UIController.Instance.InitUISelectMiniGame(action);

    public void CheckShowBtnMinigame()
    {
        btnMiniGame.Active = GameConfigManager.Instance.tableGameConfig.StateBtnMinigame == 1;
        imgNoticeMinigame.Active = MiniGameProgress.HasNew();
    }

    /// <summary>Play offers a mini-game, if one waits at this level.</summary>
    public void SetDataMiniGame()
    {
        if (MiniGameIntro.Next() is { } row)
        {
            isPlayMiniGame = true;
            btnPlay.ShowMiniGame(row.ModePin);
        }
    }

    /// <summary>Play leads to the ward again.</summary>
    public void SetUISkipMiniGame()
    {
        isPlayMiniGame = false;
        ShowLevel(GameData.OnGetLevel());
    }

    /// <summary>Opens what Play offers in place of the level.</summary>
    private bool OfferMiniGame()
    {
        if (!isPlayMiniGame || MiniGameIntro.Next() is not { } row)
        {
            return false;
        }
        UIController.Instance.InitUIInfoMinigame(row);
        Analytics.CustomEventTracking("ClickMiniGame",
            ("Level", GameSetting.GetExactFormat(GameData.OnGetLevel())), ("Hospital", GameSetting.GetExactFormat(GameSetting.IDHospital)),
            ("LevelMiniGame", MiniGameProgress.Number));
        return true;
    }
}
