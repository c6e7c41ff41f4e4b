namespace Lumaren.Game;

/// <summary>The race: who is where, and how far the player is on the way to the next milestone.</summary>
public sealed partial class EventRacingController : OneScreen<EventRacingController>
{
    private const float UntilClaim = 0.6f;

    public override LiveEvent Event => EventRacingManager.Event;

    protected override bool CoversMap => true;

    /// <summary>Whoever taps beside it may have meant a chest.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart()
    {
        loadSocial.Label.FadeInLate();
        // A warning that there is no answer stands above this screen.
        if (objEvent.Active)
        {
            EventRacingManager.GetLeaderBoard();
        }
        this.InvokeRepeatingSafe(Tick, Wait.RealSeconds(1), Wait.RealSeconds(1));
        Contest.AwaitPlaces(this, static () => EventRacingManager.HasPrize() && !EventRacingManager.GetRankFinal, static () => EventRacingManager.GetLeaderBoard(isAgain: true));
    }

    protected override void UpdateUI()
    {
        erIAPController.Active &= GameSetting.Open_IAP_EventRace == 1;
        Tick();
    }

    /// <summary>Shows the board as it is known now.</summary>
    public void ShowLeaderBoard()
    {
        var board = EventRacingManager.ListItemLeaderBoard;
        if (loadSocial.Active && board.Count > 0)
        {
            list.ComeUp(s_listPlace);
        }
        loadSocial.Active = board.Count == 0;
        rows.Count = board.Count;
        itemMe.Active = board.Exists(static row => row.IsOwn);
        if (itemMe.Active)
        {
            itemMe.Show(board);
            itemMe.MovePlane();
        }
        if (EventRacingManager.isCanClaimReward && EventRacingManager.HasPrize())
        {
            CancelCall(nameof(EventRacingManager.CheckReward));
            CallLater(nameof(EventRacingManager.CheckReward), UntilClaim, EventRacingManager.CheckReward);
        }
    }

    /// <summary>Nobody tells who is where.</summary>
    public void ShowSilence() => loadSocial.Label.Term = "EventRacing/Server_error_Racing";

    /// <summary>Tells what the prize for a place is.</summary>
    internal void ShowBubble(Box from, int place) => ShowBubble(from, EventRacingManager.GetRewardTopBoxData()[place - 1].Rewards);

    /// <summary>Follows the time: an announced race begins, a running one ends.</summary>
    internal void Tick()
    {
        var (isAnnounced, runs) = (EventRacingManager.CheckNonePoint(), EventRacingManager.CanPlayEvent());
        if (objComingSoon.Active && !isAnnounced || btnPlay.Active && !runs)
        {
            EventRacingManager.GetLeaderBoard();
        }
        (objComingSoon.Active, objEvent.Active, btnPlay.Active) = (isAnnounced, !isAnnounced, runs);
        erIAPController.Active &= !isAnnounced;
        imgBg1.At = imgBg1.At with { X = btnPlay.Active || erIAPController.Active ? Beside : 0 };
        imgIconEvent.Image.Picture = Pictures.Get(RaceKind.Icon);
        txtContent.Label.SetTextI18n(RaceKind.Term);
        village.Label.SetTextI18n(isAnnounced || runs ? "EventRacing/Village" : "EventRacing/Over");
        var left = TimeUtils.CountTime(DataManager.GetDataModel().eventRacing.GetString(isAnnounced ? "ER_timeStart" : runs ? "ER_timeEnd" : "ERTimeShowTo"));
        txtTimeCountdown.Label.Text = left > 0 ? GameUtils.GetTimeStringUIMap(left) : I18nExtension.GetTextI18n("EventRacing/Result");
    }

    private void ShowBubble(Box from, List<GameRewardItem> gifts) =>
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, from.Position, new(0, 50), gifts);

    /// <summary>Tells what the player's own place brings. With the last board it is his.</summary>
    private void OnClickBtnChestRanking(Box chest, int place)
    {
        if (!EventRacingManager.isCanClaimReward || EventRacingManager.ClaimBoxRankTop == 1)
        {
            ShowBubble(chest, place);
        }
        else if (EventRacingManager.ScoreERCurrent == 0)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.CANT_CLAIM_GIFT_EVENT);
        }
        else
        {
            EventRacingManager.CheckReward();
        }
    }

    private void OnClickBtnChestMilestones(Box chest) => ShowBubble(chest, EventRacingManager.GetRewardMilestonesData()[EventRacingManager.ClaimState].Rewards);

    /// <summary>On to the next level.</summary>
    private void OnClickBtnPlay()
    {
        if (GameSetting.STATE_GAME == StateGame.GAMEPLAY)
        {
            OnHide(true);
            return;
        }
        onHideCallBack = null;
        OnHide(false);
        MapButtonController.Instance?.ClickBtnPlay();
    }
}
