namespace Lumaren.Game;

/// <summary>
/// The season's stairs. Won levels bring medals, medals lead up, and on each step a gift waits, with another one for whoever has
/// the gold pass.
/// </summary>
public sealed partial class SeasonPassController : OneScreen<SeasonPassController>
{
    private const int TabStairs = 0;
    private const int TabQuests = 1;

    private bool _sells = true;

    /// <summary>0 shows the stairs, 1 the quests of the day.</summary>
    public int openingTabID { get; private set; } = -1;

    public override LiveEvent Event => SeasonPassManager.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true };

    protected override bool CoversMap => true;

    public override void OnClickBtnClose()
    {
        base.OnClickBtnClose();
        MapButtonController.Instance?.ShowFeature("SeasonPass");
    }

    /// <summary>Whoever taps beside it may have meant a gift.</summary>
    public override void OnClickBtnOutside() { }

    public void OnClickBtnReward() => SelectTab(TabStairs);

    public void OnClickBtnTask()
    {
        SelectTab(TabQuests);
        // Whoever has found the way needs nobody to show it.
        TutorialManage.SetTutorial("TutorialDailyQuestSSP", 1);
    }

    /// <summary>Sells the gold pass. With it, the second row of gifts opens here.</summary>
    public void OnClickBtnUnlock() => Leave(static closed => UIController.Instance.InitUISSPGoldPass(() =>
    {
        UIController.Instance.InitUISeasonPass(closed);
        if (SeasonPassManager.HasGoldPass)
        {
            UIController.Instance.InitUIRewardSSP();
        }
    }));

    internal void ShowBubble(Box from, string term) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, bubbles, from.Position, new(0, 50), strContent: I18nExtension.GetTextI18n(term), sizeBubble: new(540, 150));

    internal void ShowBubbleBelow(Box from, string term) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.TOP, BR_CONTENT_TYPE.TEXT, bubbles, from.Position, new(0, -30), strContent: I18nExtension.GetTextI18n(term), sizeBubble: new(500, 140));

    internal void ShowBubble(Box from, IReadOnlyList<GameRewardItem> rewards) =>
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.REWARD, bubbles, from.Position, new(0, 50), rewards);

    protected override void OnCreate()
    {
        base.OnCreate();
        // Shorter tables may have brought the player further than he knows.
        DataSyncUtils.ByItself(static () => DataManager.GetDataModel().seasonPass.AddScore(SeasonPassManager.ID, 0, true));
        BeginDay();
    }

    protected override void OnStart() => TutorialManage.Instance?.TeachScreen(12, Object);

    protected override void OnEnable()
    {
        base.OnEnable();
        DataManagerEvent.onSSPPointChange += UpdateListSsp;
        DataManagerEvent.onSSPLevelChange += UpdateListSsp;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        DataManagerEvent.onSSPPointChange -= UpdateListSsp;
        DataManagerEvent.onSSPLevelChange -= UpdateListSsp;
    }

    protected override void OnFrame() => FitWindow();

    protected override void UpdateUI()
    {
        FitWindow();
        SelectTab(TabStairs);
        this.InvokeRepeatingSafe(ShowSales, Wait.RealSeconds(0), Wait.RealSeconds(1));
        this.InvokeRepeatingSafe(ShowNextQuests, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    /// <summary>Begins anew.</summary>
    internal void Rebuild()
    {
        openingTabID = -1;
        SelectTab(TabStairs);
    }

    private void SelectTab(int tabID)
    {
        if (tabID == openingTabID)
        {
            return;
        }
        openingTabID = tabID;
        (stairs.Active, quests.Active, land.Active) = (tabID == TabStairs, tabID == TabQuests, tabID == TabQuests);
        (btnTask.Active, btnReward.Active) = (tabID == TabStairs, tabID == TabQuests);
        if (tabID == TabStairs)
        {
            BuildStairs();
        }
        else
        {
            UIUtils.Destroy(quests);
            for (var slot = 1; slot <= SeasonQuests.Slots; slot++)
            {
                quests.Add(new SSPTaskItemController(this, slot));
            }
        }
        UpdateListSsp();
        ShowNextQuests();
    }

    /// <summary>Shows how far the player is, here and on each step.</summary>
    private void UpdateListSsp()
    {
        progress.Show(runs: true);
        objQuestDone.Active = SeasonQuests.CanClaim;
        btnUnlock.Active = !SeasonPassManager.HasGoldPass && SeasonPassManager.CanSell;
        objHasGold.Active = SeasonPassManager.HasGoldPass;
        foreach (var column in Columns)
        {
            column.Refresh();
        }
        foreach (var quest in quests.Children.OfType<SSPTaskItemController>())
        {
            quest.SetUI();
        }
        SetLevelReward();
    }

    /// <summary>Points out the next step that brings something special.</summary>
    private void SetLevelReward()
    {
        var next = SeasonPassManager.Steps.Find(static step => step.Level - 1 > SeasonPassManager.Progress.Level && step.Featured.Count > 0);
        milestone.Active = next is not null;
        if (next is not null)
        {
            milestone.Show(next);
        }
    }

    private void OnClickBtnInfo()
    {
        if (!claimingReward)
        {
            UIController.Instance.InitUISSPInfo();
        }
    }

    /// <summary>Medals come from won levels.</summary>
    private void OnClickBtnAddPoint() => ShowBubble(progress.Medal, "SeasonPass/Collect_point");

    private void OnClickBtnGoOn() => Leave(static _ => MapButtonController.Instance?.ClickBtnPlay());

    private void OnClickBtnSpeedUpPack() => Leave(static closed =>
    {
        UIController.Instance.InitUISpeedUpPack(() => UIController.Instance.InitUISeasonPass(closed));
        Analytics.TrackOfferShown("SpeedUpPack", TYPE_POPUP.CLICK_OPEN, "Click_ButtonMap");
    });

    /// <summary>Gives way to something else. Whoever was to hear that this screen closes hears it later, from there.</summary>
    private void Leave(Action<Action?> open)
    {
        if (claimingReward)
        {
            return;
        }
        open(HandOverCallBack());
        OnHide(false);
    }

    /// <summary>Towards its end the season sells medals, and after that nothing any more.</summary>
    private void ShowSales()
    {
        btnSpeedUp.Active = SpeedUpPackManager.CanShowButton();
        if (_sells != SeasonPassManager.CanSell)
        {
            _sells = SeasonPassManager.CanSell;
            UpdateListSsp();
        }
    }
}
