namespace Lumaren.Game;

/// <summary>
/// A box that the player has earned on the map, with keys, smiles or a level: it drops in, opens by itself or when it is tapped,
/// and its rewards fly to the top bar. Rewards and costs are stored at once, so that closing the game loses nothing.
/// </summary>
public sealed partial class BoxReward2020 : Component, IBlocksBackKey
{
    private readonly List<Tile> lstobjBoost = [];
    private readonly List<REWARD_TYPE> lstIDReward = [];
    private Action? hideCallback;
    private bool isClaim;
    private bool isClick;
    private bool isClosing;
    private bool showsTopbar;
    private bool isRewardSmile;
    private bool RewardLevel;

    /// <summary>The open box. While there is one, no other is opened.</summary>
    public static BoxReward2020? Instance { get; private set; }

    /// <summary>Opens the box at once.</summary>
    public PushButton btnClaim = null!;

    /// <summary>The whole screen, once everything has been seen.</summary>
    public Button btnTapToContinue = null!;
    public GiftBox animBox = null!;
    public Ribbon header = null!;

    /// <summary>Where the rewards stand.</summary>
    public Box parent = null!;

    public void SetData(IReadOnlyList<GameRewardItem> rewards, bool isSmile, bool isRewardLevel, Action? callBack)
    {
        hideCallback = callBack;
        TopbarManager.Instance.ShowTopbarCoinGemBoost(true, true, false);
        showsTopbar = true;
        (isRewardSmile, RewardLevel) = (isSmile, isRewardLevel);
        var changeType = isRewardLevel ? "Reward_Level" : isSmile ? "Reward_Smile" : "Reward_Key";
        header.Title.SetTextI18n(changeType);
        animBox.Mark(isRewardLevel ? "ui/star" : isSmile ? "ui/smile" : "ui/key");
        foreach (var reward in rewards)
        {
            var type = (REWARD_TYPE)reward.type;
            var tile = new Tile(type, reward.quantity) { Active = false };
            parent.Add(tile);
            lstobjBoost.Add(tile);
            lstIDReward.Add(type);
            GameUtils.SaveGameRewardItem(reward, changeType, TYPE_ECONOMY.EARN, changeType, raiseEvents: false);
        }
        if (isSmile && !isRewardLevel)
        {
            BoxGoals.SpendSmiles();
        }
        else if (!isRewardLevel)
        {
            BoxGoals.SpendKeys();
        }
        Run(Appear());
    }

    protected override void OnCreate()
    {
        Instance = Instance.Exists() ? Instance : this;
        btnClaim.Button.Clicked = ClickOpenBox;
        btnTapToContinue.Clicked = OnClaim;
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
    }

    protected override void OnDestroy()
    {
        Instance = Instance == this ? null : Instance;
        GiveBackTopbar();
    }

    private IEnumerator<Wait> Appear()
    {
        AudioManager.PlaySoundAppearBox();
        animBox.ShowBox();
        yield return Wait.Seconds(0.35f);
        btnClaim.Active = true;
        yield return Wait.Seconds(2.35f);
        if (!isClick)
        {
            Run(Open());
        }
    }

    private void ClickOpenBox()
    {
        AudioManager.PlaySoundClickBtn();
        Run(Open());
    }

    private IEnumerator<Wait> Open()
    {
        isClick = true;
        btnClaim.Active = false;
        animBox.OpenBox();
        yield return Wait.Seconds(0.8f);
        AudioManager.Sound_BoxReward();
        foreach (var tile in lstobjBoost)
        {
            tile.Active = true;
            tile.LocalScale = Vector2.Zero;
            tile.ScaleTo(1.1f, 0.4f).With(Ease.Linear);
        }
        yield return Wait.Seconds(1.2f);
        btnTapToContinue.Object.Active = true;
    }

    private void OnClaim()
    {
        if (isClaim)
        {
            return;
        }
        AudioManager.PlaySoundClickBtn();
        isClaim = true;
        btnTapToContinue.Object.Active = false;
        for (var i = 0; i < lstobjBoost.Count; i++)
        {
            var place = lstobjBoost[i].Position;
            lstobjBoost[i].Active = false;
            EffectController.Instance.CollectRewards(lstIDReward[i], place, DoClose);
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
        GiveBackTopbar();
        if (isRewardSmile && !RewardLevel)
        {
            TopbarMapController.Instance?.UpdateSmile();
        }
        else if (!RewardLevel)
        {
            TopbarMapController.Instance?.UpdateKey();
        }
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        hideCallback?.Invoke();
    }

    private void GiveBackTopbar()
    {
        if (showsTopbar)
        {
            showsTopbar = false;
            TopbarManager.Instance.UpdateTopBarState();
        }
    }
}
