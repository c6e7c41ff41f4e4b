/*
 * Lets the player choose after a crash in the runner: pay gems and drive on, or leave for the map.
 * UpdateUI hands the price and the catch of the current run to Show, which rebuilds the tiles.
 * ClickCountine takes the gems, lets CusMinigameRun.GoOn free the road and closes the screen,
 * while OnClickBtnClose loads the map. Neither touches the catch, so whoever pays keeps what was
 * collected.
 */
namespace Lumaren.Game;

/// <summary>The sledge has hit something: a few gems clear the road, or the run ends here.</summary>
public sealed class LoseMinigameRun : OneScreen<LoseMinigameRun>
{
    private const float Width = 552;

    private static readonly (float, float) s_button = (230, 84);

    private readonly Caption _leave = new("MiniGame/Run_leave", Lettering.Heading, (Width, 44));
    private readonly Box _items = new("Items", (Width, Tile.Usual.Height)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
    private readonly PushButton _goOn = new("0", ButtonColour.Violet, "ui/gem", s_button, (125, 36), Anchor.Bottom) { Name = "GoOn", PopsIn = true };

    /// <summary>
    /// Set here because a field initialiser can't refer to an instance method.
    /// </summary>
    private LoseMinigameRun() => _goOn.Buys = ClickCountine;

    protected override TopbarState Counters => new(blockClick: true) { showGem = true };

    protected override bool ClosesForGood => true;

    private static MiniGameRunController? Game => MiniGameRunController.Instance;

    [Template("Prefabs/MiniGameRun/UILoseMinigameRun")]
    internal static SceneObject Template()
    {
        var popup = new LoseMinigameRun { closeOutSide = false };
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("sorry", at: (-364, -330)),
            new Card("MiniGame/Lost", (600, 540), closes: false, at: (130, 0))
            {
                new Box("Content", (Width, 350), at: (0, 40))
                {
                    new Column(16) { Align = Anchor.Centre },
                    popup._leave,
                    popup._items,
                    new Caption("MiniGame/Run_lost", Lettering.Heading, (Width, 92)),
                },
                new PushButton("MiniGame/Leave", ButtonColour.Blue, size: s_button, at: (-125, 36), anchor: Anchor.Bottom) { Buys = popup.OnClickBtnClose },
                popup._goOn,
            },
        });
    }

    [Sample("Prefabs/MiniGameRun/UILoseMinigameRun")]
    internal static void Sample(LoseMinigameRun popup) =>
        popup.Show(price: 5, [GameRewardItem.CreateNew(REWARD_TYPE.COIN, 85), GameRewardItem.CreateNew(REWARD_TYPE.ROCKET, 1)], points: 24);

    /// <summary>
    /// A tap beside the card decides nothing, neither leaving nor paying.
    /// </summary>
    public override void OnClickBtnOutside() { }

    /// <summary>What was on the sledge is lost.</summary>
    public override void OnClickBtnClose()
    {
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        // Loading is started first, and the screen closes only after the delay.
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(true));
    }

    protected override void OnCreate()
    {
        if (!GivesWay())
        {
            base.OnCreate();
        }
    }

    /// <summary>
    /// Without a running game this shows a price of 0 and no tiles.
    /// </summary>
    protected override void UpdateUI() => Show(Game?.data.gemRetry ?? 0, Game?.Catch.Rewards ?? [], Game?.Catch.Points ?? 0);

    /// <summary>First what would have been the player's. Bells are only for fun, and nobody is warned for their sake.</summary>
    private void Show(int price, IReadOnlyList<GameRewardItem> rewards, int points)
    {
        _goOn.Label.Text = Words.Number(price);
        _leave.Active = rewards.Count > 0;
        // Show can run more than once, and tiles from an earlier call would otherwise stay beside
        // the new ones.
        UIUtils.Destroy(_items);
        foreach (var reward in rewards)
        {
            _items.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity));
        }
        if (points > 0)
        {
            _items.Add(new Tile(Pictures.Get("runner/bell"), Words.Number(points)));
        }
        // With 85 coins, one rocket and 24 points there are three tiles. With points alone the
        // bell stands without the caption above it, and with nothing the whole row is hidden.
        _items.Active = rewards.Count > 0 || points > 0;
    }

    /// <summary>The run goes on as it was, on a road without obstacles.</summary>
    private void ClickCountine()
    {
        var price = Game!.data.gemRetry;
        // With too few gems nothing is taken: the store opens for the missing amount and this
        // screen stays, so the player can try again.
        if (!GameUtils.CheckEnoughGem(price, out var missing))
        {
            UIController.Instance.InitUIStore(null, shop => shop.OpenStoreGems(missing));
            return;
        }
        DataManager.GetDataModel().currency.MinusGem(price, "RetryMinigameRunner", "RetryMinigameRunner", raiseEvents: true);
        // GoOn ends the pause, but the game's IsStill also holds while popups are open, so the
        // screen is closed right after it.
        CusMinigameRun.Instance!.GoOn();
        OnHide(true);
    }
}
