namespace Lumaren.Game;

/// <summary>The board with the three tasks of the day, and the chests for full days in a row.</summary>
public sealed partial class HappinessController : PopWindowsBase
{
    /// <summary>Chests that stand side by side.</summary>
    private const int Group = 3;

    private const float BarTime = 0.75f;

    /// <summary>A gem is on its way. Until it has landed the board stays open.</summary>
    private bool claimingReward;

    /// <summary>The last second of the day whose tasks hang there.</summary>
    private DateTime _endOfDay;

    /// <summary>The first chest that is shown.</summary>
    private int _firstChest;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    protected override bool CoversMap => true;

    /// <summary>The day that was full by now brings its chest.</summary>
    private int DoneChests => HappinessManager.NextChest - _firstChest;

    public override void OnClickBtnClose()
    {
        if (!claimingReward)
        {
            base.OnClickBtnClose();
            MapButtonController.Instance?.ShowFeatures();
        }
    }

    /// <summary>Whoever taps beside it may have meant a card.</summary>
    public override void OnClickBtnOutside() { }

    /// <summary>Leaves for what a task is about. The map comes back after that, and not before.</summary>
    internal void LeaveFor(int slot, HappinessTaskData task)
    {
        if (onHideCallBack is not null)
        {
            MapButtonController.Instance?.CallEffectLevel();
            onHideCallBack = null;
        }
        MapButtonController.Instance?.ShowFeature("Happiness");
        HappinessWay.Follow(slot, task.ID, static () => UIController.Instance.InitUIHappiness());
        OnHide(false);
    }

    /// <summary>Takes the player's gem out of a card. All is kept already; this only shows it.</summary>
    internal void ClaimReward(HappinessTaskItemController card, HappinessTaskData task)
    {
        var done = DoneChests;
        var chest = HappinessManager.Claim(card.Slot, task);
        claimingReward = true;
        EnableCards(false);
        card.Refresh();
        EffectController.Instance.CollectRewards(REWARD_TYPE.GEM, card.Gem.Position, () =>
        {
            if (!this.Exists())
            {
                return;
            }
            if (chest is null)
            {
                EndClaim();
            }
            else
            {
                Run(OpenChest(done, chest));
            }
        });
    }

    internal void EnableCards(bool enable)
    {
        foreach (var card in lstTaskItems.Children.OfType<HappinessTaskItemController>())
        {
            card.SetEnableBtnDoIt(enable);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        HangUpTasks();
    }

    private void HangUpTasks()
    {
        HappinessManager.Visit();
        _endOfDay = TimeUtils.GetTomorrowTimeStamp();
        UIUtils.Destroy(lstTaskItems);
        for (var slot = 1; slot <= HappinessManager.Slots; slot++)
        {
            if (HappinessManager.GetTask(slot) is { } task)
            {
                lstTaskItems.Add(new HappinessTaskItemController(this, slot, task));
            }
        }
    }

    protected override void OnStart() => this.InvokeRepeatingSafe(ShowTime, Wait.RealSeconds(0), Wait.RealSeconds(1));

    protected override void UpdateUI()
    {
        _firstChest = HappinessManager.NextChest / Group * Group;
        progressReward.Value = DoneChests / (float)Group;
        for (var i = 0; i < Group; i++)
        {
            chests[i].Show(_firstChest + i, isTaken: i < DoneChests);
        }
    }

    /// <summary>The bar runs to the day that is full now, and its chest opens.</summary>
    private IEnumerator<Wait> OpenChest(int done, List<GameRewardItem> rewards)
    {
        yield return Wait.Until(this.Count(done / (float)Group, (done + 1) / (float)Group, BarTime, value => progressReward.Value = value).OnRealTime());
        chests[done].Show(_firstChest + done, isTaken: true);
        EndClaim();
        UIController.Instance.ShowRewards(rewards);
    }

    private void EndClaim()
    {
        claimingReward = false;
        EnableCards(true);
        ShowTime();
    }

    /// <summary>Whoever has done everything sees when there will be more, and then the new tasks. Others can still do theirs.</summary>
    private void ShowTime()
    {
        var isDone = !claimingReward && HappinessManager.CheckAllTaskCompleted();
        var seconds = (int)(_endOfDay - TimeUtils.GetStableServerTime()).TotalSeconds;
        if (isDone && seconds < 0)
        {
            HangUpTasks();
            UpdateUI();
            isDone = false;
        }
        objTime.Active = isDone;
        txtTime.Text = GameUtils.GetTimeStringUIMap(Math.Max(1, seconds));
    }
}
