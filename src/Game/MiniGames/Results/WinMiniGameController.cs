/*
 * Celebrates a finished care mini-game: it books the result on creation, plays a timed row of
 * sounds and leads out of the level once the card's button is pressed. OnCreate does the booking
 * through LoadGameWin, OnEnable starts the sounds, and OnFrame counts down to the hint.
 * OnClickBtnContinue starts Leave, which lets the rewards fly before gameplay is quit. It also
 * sets _isLeaving, which OnFrame reads to take the hand away.
 */
namespace Lumaren.Game;

/// <summary>
/// The older celebration of a patient who is well again. Only those who work on the game see it: see
/// <see cref="MiniGameManager.CheatForQA"/>.
/// </summary>
public sealed class WinMiniGameController : OneScreen<WinMiniGameController>
{
    private const string PayedFor = "MiniGame";
    private const float UntilFirstHint = 7.5f;
    private const float UntilHint = 3;

    /// <summary>Shows where to go on, if the player does nothing.</summary>
    public Icon objHand = null!;

    private WonCard _card = null!;
    private float timeShowHand = UntilFirstHint;
    private bool _isLeaving;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, awaitsRewards = true };

    [Template("Prefabs/UI/Gameplay/UIGameWinMiniGame")]
    internal static SceneObject Template()
    {
        var popup = new WinMiniGameController { closeOutSide = false };
        popup._card = new WonCard(popup.OnClickBtnContinue);
        return new PopupScreen(popup, new Box("Celebration")
        {
            popup._card,
            new Icon("level/hand", 96, at: (290, -330)).Later().Into(out popup.objHand),
        });
    }

    [Sample("Prefabs/UI/Gameplay/UIGameWinMiniGame", Seconds = 2)]
    internal static void Sample(WinMiniGameController popup) => popup._card.Show(80, 2);

    public override void OnBackKey() { }

    protected override void OnCreate()
    {
        if (GivesWay())
        {
            return;
        }
        base.OnCreate();
        // In any other state the screen still appears, but it records and pays nothing.
        if (GameSetting.STATE_GAME == StateGame.MINIGAME)
        {
            LoadGameWin();
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        AudioManager.Sound_Win_MiniGame();
        Run(Celebrate());
    }

    protected override void UpdateUI() => _card.Show(GameSetting.rewardCoin, GameSetting.rewardGem);

    protected override void OnFrame()
    {
        // The count starts anew in each frame of a press, so it runs from the release. Letting go
        // at second 2 brings the hand at second 5 instead of 7.5.
        timeShowHand = Pointer.IsDown ? UntilHint : timeShowHand - Clock.Delta;
        objHand.Active = timeShowHand <= 0 && !_isLeaving;
    }

    /// <summary>The patient counts as treated, and pays if he had not been well before.</summary>
    private static void LoadGameWin()
    {
        // Finish is for a first win only, while FinishCare and the end of the intro follow on
        // replays too.
        if (!GameSetting.isCompleted)
        {
            MiniGameProgress.Finish(GameSetting.IDLevelMiniGame);
        }
        MiniGameProgress.FinishCare(GameSetting.IDMiniGame);
        MiniGameIntro.End();
        if (PullPinGameController.Instance.Exists())
        {
            // Neither booking raises events; the counters are updated by the callbacks that Fly
            // hands to its effects.
            DataManager.Instance.AddWorldmapCoin(
                GameSetting.IDWorldMap, GameSetting.rewardCoin, PayedFor, "Reward_Winlevel" + GameSetting.GetExactFormat(GameSetting.LevelMiniGame), TYPE_ECONOMY.EARN, raiseEvents: false);
            DataManager.GetDataModel().currency.AddGem(GameSetting.rewardGem, TYPE_ECONOMY.EARN, PayedFor, "Reward_WinMiniGame", raiseEvents: false);
        }
    }

    private IEnumerator<Wait> Celebrate()
    {
        // The three sounds come 0.5, 1 and 2 seconds after the screen is enabled.
        yield return Wait.RealSeconds(0.5f);
        AudioManager.PlaySoundRiseUp();
        yield return Wait.RealSeconds(0.5f);
        AudioManager.PlaySoundPopupMenuCongrats();
        yield return Wait.RealSeconds(1);
        AudioManager.PlaySoundAppearButtonContinue();
    }

    private void OnClickBtnContinue()
    {
        if (!_isLeaving)
        {
            _isLeaving = true;
            Run(Leave());
        }
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Until(Run(_card.Fly(GameSetting.rewardCoin, GameSetting.rewardGem)));
        yield return Wait.Seconds(1);
        // Without a controller there is nothing to quit, but the screen still closes.
        PullPinGameController.Instance?.QuitGameplay();
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(false));
    }
}
