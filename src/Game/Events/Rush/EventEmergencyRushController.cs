/*
 * Draws the rush screen from what EventEmergencyRushManager holds. OnStart asks the manager for
 * fresh boards, and the answer comes back through Hear, which redraws home and starts the opening
 * of prizes once the last boards are there. UpdateUI shows what is already known in the meantime
 * and starts a check each second for the end of the rush. Home and leaderboard exclude each other,
 * so a call to ShowHome also closes an open leaderboard.
 */
namespace Lumaren.Game;

/// <summary>The rush: how the player stands, both boards, the way into a run, and afterwards the prizes.</summary>
public sealed partial class EventEmergencyRushController : OneScreen<EventEmergencyRushController>
{
    private const int BestRuns = 0;
    private const int AllRuns = 1;

    private bool _runs;

    /// <summary>
    /// True from the end of the rush until the last boards arrive, as long as a prize is open.
    /// ClaimPrize hands out nothing before GetRankFinal is set.
    /// </summary>
    private static bool IsAwaited => EventEmergencyRushManager.HasPrize && !EventEmergencyRushManager.GetRankFinal;

    public override LiveEvent Event => EventEmergencyRushManager.Event;

    protected override bool CoversMap => true;

    /// <summary>Whoever taps beside it may have meant a chest.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart()
    {
        // A warning that there is no answer stands above this screen.
        EventEmergencyRushManager.Refresh(Hear, Warn);
        // These later questions pass an empty warn, so a failure among them shows no popup.
        Contest.AwaitPlaces(this, static () => IsAwaited, () => EventEmergencyRushManager.Refresh(HearAgain, static () => { }));
    }

    protected override void UpdateUI()
    {
        ShowHome();
        this.InvokeRepeatingSafe(FollowTime, Wait.RealSeconds(1), Wait.RealSeconds(1));
    }

    /// <summary>How the player stands.</summary>
    internal void ShowHome()
    {
        var rush = EventEmergencyRushManager.Record;
        txtName.Label.Text = PlayerProfile.Name;
        (_objHome.Active, _objLeaderBoard.Active) = (true, false);
        best.Show(rush.BestScore, rush.RankBestScore, rush.ClaimRewardBest == 1, EventEmergencyRushManager.ListItemLeaderBoardBest);
        total.Show(rush.ScoreTotal, rush.RankScoreTotal, rush.ClaimRewardTotal == 1, EventEmergencyRushManager.ListItemLeaderBoardTotal);
        (_runs, var isOpen) = (EventEmergencyRushManager.CanShowButton(), EventEmergencyRushManager.IsWardOpen);
        // Running with an open ward gives green and the play sign. Running with a locked ward
        // gives Off and the lock, though the label still says Play. After the end there is a check
        // mark, with Claimed or Ended.
        btnPlay.Colour = _runs && isOpen ? ButtonColour.Green : ButtonColour.Off;
        btnPlay.Label.Term = _runs ? "Common/Play" : rush.ClaimRewardTotal == 1 ? "EmergencyRush/Claimed" : "Offer/Ended";
        btnPlay.Icon!.Image.Picture = Pictures.Get(!_runs ? "ui/check-white" : isOpen ? "ui/play-white" : "ui/lock");
        btnShowLeaderBoard.Active = EventEmergencyRushManager.ListItemLeaderBoardBest.Count > 0;
        txtNameHos.Label.Term = EventEmergencyRushManager.WardTerm;
        imgIconHos.Picture = EventEmergencyRushManager.WardPicture;
    }

    /// <summary>Who is where: with the best run, or with all runs together.</summary>
    internal void ShowLeaderBoard(bool isBest)
    {
        (_objHome.Active, _objLeaderBoard.Active) = (false, true);
        tabs.Show(isBest ? BestRuns : AllRuns);
        txtContent.Label.Term = isBest ? "EmergencyRush/Best_counts" : "EmergencyRush/Total_counts";
        // PlacesWon is the old place minus the new one, never below 0: from 21 to 12 makes 9.
        var (rush, won) = (EventEmergencyRushManager.Record, EventEmergencyRushManager.PlacesWon);
        if (isBest)
        {
            board.Show(EventEmergencyRushManager.ListItemLeaderBoardBest, rush.ClaimRewardBest == 1, won.Best);
        }
        else
        {
            board.Show(EventEmergencyRushManager.ListItemLeaderBoardTotal, rush.ClaimRewardTotal == 1, won.Total);
        }
    }

    /// <summary>With its end no run begins any more.</summary>
    private void FollowTime()
    {
        // _runs is what home was last drawn with, so the redraw happens once at the change and not
        // each second.
        if (_objHome.Active && _runs != EventEmergencyRushManager.CanShowButton())
        {
            ShowHome();
        }
    }

    /// <summary>Whoever looks at the old boards keeps them until the last ones are there.</summary>
    private void HearAgain()
    {
        if (!IsAwaited)
        {
            Hear();
        }
    }

    private void Hear()
    {
        // The answer can arrive after the screen has gone, or while prizes are being opened, when
        // ShowHome would switch the page underneath.
        if (!this.Exists() || _isOpeningPrizes)
        {
            return;
        }
        ShowHome();
        if (EventEmergencyRushManager.HasPrize && EventEmergencyRushManager.GetRankFinal)
        {
            Run(OpenPrizes());
        }
    }

    private void Warn()
    {
        // With boards from an earlier answer there is still something to show, so a failure is
        // told only when one of them is empty.
        if (this.Exists() && !EventEmergencyRushManager.HasBoards && APIServerManager.Instance.Exists())
        {
            UIController.Instance.InitUIWarning(static popup => popup.SetTextContent(Connection.IsThere ? WARNING_TYPE.SERVER_ERROR_EmergencyRush : WARNING_TYPE.NO_INTERNET, 0));
        }
    }

    private void ShowOwnPrize(Box from, bool isBest)
    {
        var rush = EventEmergencyRushManager.Record;
        ShowBubble(from, isBest ? rush.RankBestScore : rush.RankScoreTotal, isBest);
    }

    private void ShowBubble(Box from, int place, bool isBest) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, from.Position, new(0, 50), EventEmergencyRushManager.PrizeOf(place, isBest));

    private void OnClickBtnPlay()
    {
        // FollowTime looks only once a second, so the button can still offer a run just after the
        // end.
        if (!EventEmergencyRushManager.CanShowButton())
        {
            // It has ended while the player looked at it.
            ShowHome();
            return;
        }
        if (!EventEmergencyRushManager.IsWardOpen)
        {
            UIController.Instance.InitUIEventEmergencyRushWarning();
            return;
        }
        // The callback is cleared before OnHide, and RushRun comes last because it switches the
        // hospital and loads another map.
        onHideCallBack = null;
        OnHide(false);
        RushRun.Start();
    }
}
