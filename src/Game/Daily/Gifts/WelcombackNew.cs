namespace Lumaren.Game;

/// <summary>The nurse welcomes whoever was away for days, with gifts that are the player's at once.</summary>
public sealed class WelcombackNew : PopWindowsBase
{
    private const string LastVisit = "Time_WelcomeBack";
    private const float UntilClosed = 1;

    private readonly Box _rewards = new("Rewards", (620, 160), at: (0, -22)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
    private bool _isClaimed;

    /// <summary>The gifts are on their way to their counters. Until they have landed the welcome stays open.</summary>
    private bool _areFlying;

    public PushButton btnClaim = null!;

    protected override bool HasFlyingGifts => _areFlying;

    protected override TopbarState Counters => TopbarState.ForRewards();

    protected override bool CoversMap => true;

    private static List<GameRewardItem> Gifts => GameConfigManager.Instance.tableRewardWCB.Rewards;

    [Template("Prefabs/UI/Map/UIWelcomeBackNew")]
    internal static SceneObject Template()
    {
        var popup = new WelcombackNew { closeOutSide = false };
        return new PopupScreen(popup, new Box("Message")
        {
            new SideFigure("present", at: (-490, -300)),
            new Card("WelcomeBack/Title", (740, 520), at: (90, 0))
            {
                new Caption("WelcomeBack/Content", Lettering.Heading, (640, 100), at: (0, 120)),
                popup._rewards,
                new PushButton("Common/Claim", size: PushButton.Large, at: (0, 34), anchor: Anchor.Bottom) { Name = "ClaimWelcome", Tapped = popup.OnClaim }
                    .Into(out popup.btnClaim),
            }.Into(out popup.btnClose),
        });
    }

    /// <summary>The time since the last visit that was noted. Without the server's clock nobody knows.</summary>
    internal static TimeSpan? Away =>
        Connection.IsThere && TimeUtils.IsSynced && DateTimeUtils.TryParseExactFormat(DataManager.GetDataModel().common.GetString(LastVisit), out var last)
            ? TimeUtils.GetStableServerTime() - last
            : null;

    /// <summary>Notes this visit, and tells whether the one before was long ago.</summary>
    public static bool CheckShowWelcomBack()
    {
        if (!Connection.IsThere || !TimeUtils.IsSynced)
        {
            return false;
        }
        var away = Away;
        DataSyncUtils.ByItself(static () => DataManager.GetDataModel().common.SetString(LastVisit, DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime())));
        if (away is not { } time || time.TotalSeconds < GameSetting.TimeWelcomeBack)
        {
            return false;
        }
        Analytics.TrackWelcomeBack(("Type", "ShowWelcomeBack"), ("TimeComeback", GameSetting.GetExactFormat((float)time.TotalDays)));
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var gift in Gifts)
        {
            _rewards.Add(new Tile((REWARD_TYPE)gift.type, gift.quantity));
        }
        SyncMemory.Give(static () => GameUtils.SaveListGameRewardItem(Gifts, "Reward_WelcomeBack", TYPE_ECONOMY.EARN, "Reward_WelcomeBack", raiseEvents: false));
    }

    protected override void OnStart() => AudioManager.PlaySoundGemRiseUp();

    /// <summary>Whoever closes it without taking the gifts has them all the same: they are counted, and the time without losing lives begins.</summary>
    protected override void OnHideAnimation(bool close, bool showNavi)
    {
        HeartController.BeginInfinityBackup();
        foreach (var gift in Gifts)
        {
            DataManagerEvent.RaiseCurrencyEvents((REWARD_TYPE)gift.type);
        }
        base.OnHideAnimation(close, showNavi);
    }

    /// <summary>The gifts fly to their counters.</summary>
    private void OnClaim()
    {
        if (_isClaimed)
        {
            return;
        }
        _isClaimed = _areFlying = true;
        btnClaim.ShrinkAway();
        Analytics.TrackWelcomeBack(("Type", "ClaimRewardWelcomeBack"));
        foreach (var (gift, tile) in Gifts.Zip(_rewards.Children.OfType<Tile>().ToList()))
        {
            EffectController.Instance.CollectRewards((REWARD_TYPE)gift.type, tile.TakeDown(), Leave);
        }
        if (Gifts.Count == 0)
        {
            Leave();
        }
    }

    private void Leave()
    {
        _areFlying = false;
        GiftsHaveLanded();
        if (IsOn)
        {
            CallLater(nameof(Leave), UntilClosed, () => OnHide(true));
        }
    }
}
