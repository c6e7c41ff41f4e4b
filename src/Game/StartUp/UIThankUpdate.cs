namespace Lumaren.Game;

/// <summary>Thanks whoever has installed a new version: tells what is new in it, and brings a gift.</summary>
public sealed class UIThankUpdate : PopWindowsBase
{
    private const string Known = "CurrentVersion";
    private const float UntilClosed = 0.75f;

    private readonly Box lstReward = new("Rewards", (620, 150), at: (0, 156), anchor: Anchor.Bottom) { new Row(20) { Align = Anchor.Centre } };

    private bool _isClosing;

    public Label Content = null!;
    public PushButton btnClaim = null!;

    protected override TopbarState Counters => TopbarState.ForRewards();

    protected override bool CoversMap => true;

    /// <summary>In its table, times are minutes.</summary>
    private static List<GameRewardItem> Rewards => [.. GameRewardItem.Pair(ConnectDB.ThanksUpdate.ListID, ConnectDB.ThanksUpdate.ListReward)
        .Select(static each => each.type == (int)REWARD_TYPE.INFINITY_HEART || each.type is >= (int)REWARD_TYPE.SUPERMACHINE_INFI and <= (int)REWARD_TYPE.ROBOTSERVICE_INFI
            ? GameRewardItem.CreateNew((REWARD_TYPE)each.type, each.quantity * 60)
            : each)];

    /// <summary>The announced version runs here, and its gift is still there. Whoever comes for the first time has not updated anything.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!Preferences.Has(Known))
        {
            Preferences.SetText(Known, GameVersion.Text);
        }
        return GameVersion.Text == GameSetting.strVersion && Preferences.GetText(Known) != GameVersion.Text;
    }

    /// <summary>The nurse brings the gift.</summary>
    [Template("Prefabs/UI/Map/UIThankUpdate")]
    internal static SceneObject Template() => Beside(new SideFigure("present", at: (-580, -300)), at: 90);

    /// <summary>The same beside a postcard of the newest hospital.</summary>
    [Template("Prefabs/UI/Map/UIThankUpdateNewHos")]
    internal static SceneObject WithHospital()
    {
        var newest = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap].Last(static row => row.ComingSoon == 0).ID;
        var postcard = new Box("Postcard", (470, 560), at: (-580, -30)) { new Image($"hospitals/hospital-{newest}") { KeepShape = true } };
        postcard.LocalAngle = 4;
        return Beside(postcard, at: 250);
    }

    private static PopupScreen Beside(Box companion, float at)
    {
        ConnectDB.LoadThanksUpdate();
        var popup = new UIThankUpdate { closeOutSide = false };
        Rewards.ForEach(reward => popup.lstReward.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity)));
        return new PopupScreen(popup, new Card("WhatNew/Title", (740, 620), closes: false, at: (at, 0))
        {
            companion,
            new Caption("", Lettering.Body with { Size = 30 }, (640, 200), at: (0, -64), anchor: Anchor.Top).Into(out popup.Content),
            popup.lstReward,
            new PushButton("Common/Claim", size: PushButton.Large, at: (0, 32), anchor: Anchor.Bottom) { Buys = popup.onClaim }.Into(out popup.btnClaim),
        });
    }

    /// <summary>Nobody leaves without the gift, nor takes it twice.</summary>
    public override void OnBackKey()
    {
        if (btnClaim.Active)
        {
            btnClaim.Button.Click();
        }
    }

    protected override void OnStart() => Content.Term = Words.Find("WhatNew/Content_" + GameVersion.Text) is { Length: > 0 } news ? news : "WhatNew/Content_Defauft";

    /// <summary>With the gift this version is known.</summary>
    private void onClaim()
    {
        btnClaim.Active = false;
        Preferences.SetText("OldVersion", Preferences.GetText(Known));
        Preferences.SetText(Known, GameVersion.Text);
        var rewards = Rewards;
        SyncMemory.Give(() => GameUtils.SaveListGameRewardItem(rewards, "ThankUpdate", TYPE_ECONOMY.EARN, "Reward_ThankUpdate", raiseEvents: false));
        foreach (var (reward, tile) in rewards.Zip(lstReward.Children.OfType<Tile>()))
        {
            EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, tile.TakeDown(), Close);
        }
        if (rewards.Count == 0)
        {
            Close();
        }
    }

    /// <summary>The first gift has been counted; the others come with it.</summary>
    private void Close()
    {
        if (!_isClosing && this.Exists())
        {
            _isClosing = true;
            this.InvokeSafe(() => OnHide(true), UntilClosed);
        }
    }
}
