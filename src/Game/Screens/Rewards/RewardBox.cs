namespace Lumaren.Game;

/// <summary>
/// A gift box that the player has earned. What is in it and what it cost are stored at once, so that closing the game loses
/// nothing; the rewards are seen when it opens, and fly to the top bar when the player has seen them.
/// </summary>
public abstract partial class RewardBox : Component, IBlocksBackKey
{
    private readonly List<(REWARD_TYPE Type, Tile Tile)> lstobjBoost = [];
    private readonly TopbarState _counters = TopbarState.ForRewards();
    private Action? hideCallback;
    private bool isClaim;
    private bool isClosing;

    /// <summary>The open box. While there is one, no other is opened.</summary>
    public static RewardBox? Instance { get; private set; }

    /// <summary>The whole screen, once everything has been seen.</summary>
    public Button btnTapToContinue = null!;
    public GiftBox animBox = null!;
    public Ribbon header = null!;

    /// <summary>Where the rewards stand.</summary>
    public Box parent = null!;

    /// <param name="title">Term of its name, also for the reports.</param>
    /// <param name="mark">Name of the picture on its front: what it was earned with.</param>
    /// <param name="rewards">What is in it.</param>
    /// <param name="callBack">Called when it is gone.</param>
    protected void Fill(string title, string mark, IReadOnlyList<GameRewardItem> rewards, Action? callBack)
    {
        hideCallback = callBack;
        TopbarManager.Instance.ShowTopbarCustom(_counters, addToLists: true, updateCoinGem: false);
        header.Write(title);
        animBox.Mark(mark);
        foreach (var reward in rewards)
        {
            var type = (REWARD_TYPE)reward.type;
            var tile = new Tile(type, reward.quantity) { Active = false };
            parent.Add(tile);
            lstobjBoost.Add((type, tile));
            GameUtils.SaveGameRewardItem(reward, title, TYPE_ECONOMY.EARN, title, raiseEvents: false);
        }
    }

    /// <summary>Lets the box burst open and its rewards appear; then a tap goes on.</summary>
    protected IEnumerator<Wait> Open(float untilRewards, float untilContinue)
    {
        AudioManager.PlaySoundOpenBoxGamewin();
        animBox.OpenBox();
        yield return Wait.Seconds(untilRewards);
        AudioManager.Sound_BoxReward();
        foreach (var (_, tile) in lstobjBoost)
        {
            tile.Active = true;
            tile.LocalScale = Vector2.Zero;
            tile.ScaleTo(1.1f, 0.4f).With(Ease.Linear);
        }
        yield return Wait.Seconds(untilContinue);
        btnTapToContinue.Object.Active = true;
    }

    /// <summary>The counters may show what is left, and what comes next.</summary>
    protected abstract void UpdateCounters();

    protected override void OnCreate()
    {
        Instance = Instance.Exists() ? Instance : this;
        Object.Get<Group>()!.FadeIn();
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
    }

    protected override void OnDestroy()
    {
        Instance = Instance == this ? null : Instance;
        TopbarManager.Instance.GiveBack(_counters);
    }

    private void OnClaim()
    {
        if (isClaim)
        {
            return;
        }
        isClaim = true;
        btnTapToContinue.Object.Active = false;
        foreach (var (type, tile) in lstobjBoost)
        {
            EffectController.Instance.CollectRewards(type, tile.TakeDown(), DoClose);
        }
        if (lstobjBoost.Count == 0)
        {
            DoClose();
        }
    }

    /// <summary>The first reward that has been counted closes the box.</summary>
    private void DoClose()
    {
        if (!isClosing && IsOn)
        {
            isClosing = true;
            CallLater(nameof(Close), 0.5f, Close);
        }
    }

    private void Close()
    {
        Afterimage.Leave(Object.Get<Canvas>());
        Object.Destroy();
        // The next box may open as soon as the counters know what is left, so this one gives everything back first.
        TopbarManager.Instance.GiveBack(_counters);
        UpdateCounters();
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        hideCallback?.Invoke();
    }
}
