namespace Lumaren.Game;

/// <summary>The rush: how the player stands, both boards, and the way into a run.</summary>
public sealed partial class EventEmergencyRushController : OneScreen<EventEmergencyRushController>
{
    public override LiveEvent Event => EventEmergencyRushManager.Event;

    /// <summary>Whoever taps beside it may have meant a chest.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart()
    {
        if (MapButtonController.Instance is { Object.ActiveInScene: true })
        {
            EventDispatcher.instance.Dispatch(EventName.HideNavi);
        }
    }

    protected override void UpdateUI()
    {
        ShowHome();
        EventEmergencyRushManager.Refresh(Hear, Warn);
    }

    /// <summary>How the player stands.</summary>
    internal void ShowHome()
    {
        var rush = EventEmergencyRushManager.Record;
        (_objHome.Active, _objLeaderBoard.Active) = (true, false);
        best.Show(rush.BestScore, rush.RankBestScore, EventEmergencyRushManager.ListItemLeaderBoardBest);
        total.Show(rush.ScoreTotal, rush.RankScoreTotal, EventEmergencyRushManager.ListItemLeaderBoardTotal);
        btnPlay.Active = EventEmergencyRushManager.CanShowButton();
        btnShowLeaderBoard.Active = EventEmergencyRushManager.ListItemLeaderBoardBest.Count > 0;
        txtNameHos.Label.Term = "MapNavigation/gym_name" + Words.Digits(Math.Max(1, EventEmergencyRushManager.IDEvent));
        imgHos.Picture = Pictures.Get(EventEmergencyRushManager.IDEvent switch { 2 => "rush-2/ward-2", 3 => "rush-3/ward-3", 4 => "rush-4/ward-4", _ => "rush-1/ward-1" });
    }

    /// <summary>Who is where: with the best run, or with all runs together.</summary>
    internal void ShowLeaderBoard(bool isBest)
    {
        _isBest = isBest;
        (_objHome.Active, _objLeaderBoard.Active) = (false, true);
        (btnBest.Button.Interactable, btnTotal.Button.Interactable) = (!isBest, isBest);
        board.Show(isBest ? EventEmergencyRushManager.ListItemLeaderBoardBest : EventEmergencyRushManager.ListItemLeaderBoardTotal);
    }

    private void Hear()
    {
        if (!this.Exists())
        {
            return;
        }
        ShowHome();
        var prizes = EventEmergencyRushManager.ClaimPrizes();
        if (prizes.Count > 0)
        {
            UIController.Instance.InitUIIAPReward(popup => popup.SetReward(prizes, isShowTxt: false));
            EventManager.RaiseOnCheckShowNotiEvent();
            MapButtonController.Instance?.ShowFeature("EventEmergencyRush");
        }
    }

    private void Warn()
    {
        if (this.Exists() && EventEmergencyRushManager.ListItemLeaderBoardBest.Count == 0 && APIServerManager.Instance.Exists())
        {
            UIController.Instance.InitUIWarning(static popup => popup.SetTextContent(Connection.IsThere ? WARNING_TYPE.SERVER_ERROR_EmergencyRush : WARNING_TYPE.NO_INTERNET, 0));
        }
    }

    private void ShowBubble(Box from, int place) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, from.Position, new(0, 50), EventEmergencyRushManager.PrizeOf(place, _isBest));

    private void OnClickBtnPlay()
    {
        if (!EventEmergencyRushManager.CanShowButton())
        {
            return;
        }
        onHideCallBack = null;
        OnHide(false);
        RushRun.Start();
    }
}
