namespace Lumaren.Game;

/// <summary>The sledge has hit something: a few gems clear the road, or the run ends here.</summary>
public sealed class LoseMinigameRun : OneScreen<LoseMinigameRun>
{
    private static readonly (float, float) s_button = (230, 84);

    private readonly Label txtgem;
    private readonly Label txtPointClaimed;

    private LoseMinigameRun(Label price, Label points) => (txtgem, txtPointClaimed) = (price, points);

    protected override TopbarState Counters => new(blockClick: true) { showGem = true };

    protected override bool ClosesForGood => true;

    private static MiniGameRunController? Game => MiniGameRunController.Instance;

    [Template("Prefabs/MiniGameRun/UILoseMinigameRun")]
    internal static SceneObject Template()
    {
        var points = new Caption("0", Lettering.Number, (160, 50), at: (89, 66), align: Anchor.Left);
        var goOn = new PushButton("0", icon: "ui/gem", size: s_button, at: (125, 36), anchor: Anchor.Bottom) { Name = "GoOn", PopsIn = true };
        var popup = new LoseMinigameRun(goOn.Label, points.Label) { closeOutSide = false };
        goOn.Buys = popup.ClickCountine;
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("sorry", at: (-364, -330)),
            new Card("MiniGame/Lost", (560, 420), closes: false, at: (110, 0))
            {
                new Icon("runner/bell", 66, at: (-25, 66)),
                points,
                new Caption("MiniGame/Run_lost", Lettering.Heading, (490, 110), at: (0, -26)),
                new PushButton("MiniGame/Leave", ButtonColour.Blue, size: s_button, at: (-125, 36), anchor: Anchor.Bottom) { Buys = popup.OnClickBtnClose },
                goOn,
            },
        });
    }

    [Sample("Prefabs/MiniGameRun/UILoseMinigameRun")]
    internal static void Sample(LoseMinigameRun popup) => popup.Show(price: 5, points: 24);

    public override void OnClickBtnOutside() { }

    /// <summary>What was on the sledge is lost.</summary>
    public override void OnClickBtnClose()
    {
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(true));
    }

    protected override void OnCreate()
    {
        if (!GivesWay())
        {
            base.OnCreate();
        }
    }

    protected override void UpdateUI() => Show(Game?.data.gemRetry ?? 0, Game?.Catch.Points ?? 0);

    private void Show(int price, int points) => (txtgem.Text, txtPointClaimed.Text) = (Words.Number(price), Words.Number(points));

    /// <summary>The run goes on as it was, on a road without obstacles.</summary>
    private void ClickCountine()
    {
        var price = Game!.data.gemRetry;
        if (!GameUtils.CheckEnoughGem(price, out var missing))
        {
            UIController.Instance.InitUIStore(null, shop => shop.OpenStoreGems(missing));
            return;
        }
        DataManager.GetDataModel().currency.MinusGem(price, "RetryMinigameRunner", "RetryMinigameRunner", raiseEvents: true);
        CusMinigameRun.Instance!.GoOn();
        OnHide(true);
    }
}
