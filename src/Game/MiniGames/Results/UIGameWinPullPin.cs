/*
 * Pays for a won level and runs the claim button. OnCreate leads to LoadGameWin, which copies the
 * reward, pays it and records progress. OnLateFrame then follows the pointer with the multiplied
 * amounts, and OnClaim pays the difference, starts the flight and leaves. When
 * GameSetting.isCompleted is set, the reward is zero and payment, pointer and flight are skipped.
 */
namespace Lumaren.Game;

/// <summary>
/// A mini-game is won. The first time it pays, as soon as this screen is there; the lucky pointer then decides how much comes on
/// top.
/// </summary>
public sealed partial class UIGameWinPullPin : OneScreen<UIGameWinPullPin>
{
    private const string PayedFor = "MiniGamePullPin";

    private int _AddCoin;
    private int _AddGem;

    /// <summary>The same times the number under the pointer; nothing before it has met one.</summary>
    private int _AddCoinAds;
    private int _AddGemAds;

    private bool _isClaimed;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, awaitsRewards = true };

    private static bool HasLuckyBar => GameConfigManager.Instance.tableGameConfig.ControlMiniGame_ABTest != 0
        && !GameSetting.isCompleted && GameSetting.ListBonusReward.Count > 0;

    /// <summary>The way on is the button.</summary>
    public override void OnBackKey() { }

    protected override void OnCreate()
    {
        // A screen that gives way must stop here, or the reward would be paid and tracked by it as
        // well.
        if (GivesWay())
        {
            return;
        }
        base.OnCreate();
        if (GameSetting.isCompleted)
        {
            // Has to happen before LoadGameWin copies the amounts, so that a repeat shows and
            // reports zero.
            GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        }
        LoadGameWin();
    }

    /// <summary>The pointer has moved by then: what is shown is what a tap pays.</summary>
    protected override void OnLateFrame()
    {
        if (!_isClaimed && lucky.ActiveInScene)
        {
            // A held button keeps the pointer where Pressed stopped it; if it is let go without a
            // claim, the pointer moves on.
            if (!_card.Claim.IsPressed)
            {
                lucky.GoOn();
            }
            (_AddCoinAds, _AddGemAds) = ((int)(lucky.Value * _AddCoin), (int)(lucky.Value * _AddGem));
            _card.Show(_AddCoinAds, _AddGemAds);
        }
    }

    private void LoadGameWin()
    {
        // In any other state nothing is paid or recorded and both amounts stay zero, but the
        // tracking below still runs.
        if (GameSetting.STATE_GAME == StateGame.MINIGAME)
        {
            (_AddCoin, _AddGem) = (GameSetting.rewardCoin, GameSetting.rewardGem);
            if (!GameSetting.isCompleted)
            {
                Pay(_AddCoin, _AddGem);
                MiniGameProgress.Finish(GameSetting.IDLevelMiniGame);
            }
            if (GameSetting.PinMode == MiniGameTab.Care)
            {
                MiniGameProgress.FinishCare(GameSetting.IDMiniGame);
            }
            MiniGameIntro.End();
        }
        Analytics.TrackLevelMiniComplete();
        Analytics.CustomEventTracking("WinMiniGame", ("LevelMinigame", MiniGameProgress.Number));
    }

    private static void Pay(int coins, int gems)
    {
        var data = DataManager.Instance;
        data.AddWorldmapCoin(
            GameSetting.IDWorldMap, coins, PayedFor, "Reward_Winlevel" + GameSetting.GetExactFormat(GameSetting.LevelMiniGame), TYPE_ECONOMY.EARN, raiseEvents: false);
        DataManager.GetDataModel().currency.AddGem(gems, TYPE_ECONOMY.EARN, PayedFor, "Reward_WinMiniGame", raiseEvents: false);
    }

    private void OnClaim()
    {
        if (_isClaimed)
        {
            return;
        }
        // Blocks a second payment and also stops OnLateFrame, so the amounts no longer change.
        _isClaimed = true;
        AppAnalytics.TrackLevelEndMinigame(GameSetting.IDMiniGame, _AddCoin);
        if (GameSetting.isCompleted)
        {
            Leave();
            return;
        }
        if (lucky.ActiveInScene)
        {
            lucky.StarRandomvalue();
            // LoadGameWin has paid the plain reward, so only the surplus is due: 120 coins at 1.5
            // make 180, and 60 are added. Max keeps a smaller product, or a claim before the first
            // OnLateFrame, from taking anything back.
            Pay(Math.Max(0, _AddCoinAds - _AddCoin), Math.Max(0, _AddGemAds - _AddGem));
        }
        Run(Fly());
        Analytics.CustomEventTracking("ClaimMiniGame",
            ("Level", GameSetting.GetExactFormat(GameSetting.Num_Levels)), ("LevelMinigame", MiniGameProgress.Number));
    }

    private IEnumerator<Wait> Fly()
    {
        yield return Wait.Until(Run(_card.Fly(_AddCoin, _AddGem)));
        yield return Wait.Seconds(1);
        Leave();
    }

    private void Leave()
    {
        PullPinGameController.Instance?.QuitGameplay();
        // QuitGameplay brings down the loading curtain, and the popup waits until that hides it
        // before closing.
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(false));
    }
}
