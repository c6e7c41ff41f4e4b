namespace Lumaren.Game;

public sealed partial class UIGameWinPullPin
{
    public Button btnClaim = null!;
    public Tile coin = null!;
    public Tile gem = null!;
    public Box Items = null!;

    /// <summary>The lucky pointer.</summary>
    public MoveLuckyGameWin lucky = null!;

    [Template("Prefabs/UI/Gameplay/UIGWMiniGamePullPin")]
    internal static SceneObject Template()
    {
        var popup = new UIGameWinPullPin { closeOutSide = false };
        var term = GameSetting.isCompleted ? "Common/Continue" : "Common/Claim";
        return new PopupScreen(popup, new Box("Panel")
        {
            new Box("Rays", (1500, 1500), at: (150, 40)) { new Image("gift/rays") { Colour = Colour.White.WithOpacity(0.45f) }, new Wheel() },
            new SideFigure("win", at: (-430, -360)),
            new Ribbon("MiniGame/Won", 640, at: (150, 250)),
            new Box("Items", (560, 150), at: (150, 70))
            {
                new Row(Tile.Gap) { Align = Anchor.Centre },
                new Tile(GameUtils.GetRewardIcon(REWARD_TYPE.COIN, REWARD_SIZE.LARGE)).Into(out popup.coin),
                new Tile(GameUtils.GetRewardIcon(REWARD_TYPE.GEM, REWARD_SIZE.LARGE)).Into(out popup.gem),
            }.Times(1.5f).Into(out popup.Items),
            new MoveLuckyGameWin(GameSetting.ListBonusReward, GameSetting.SpeedRandom, at: (150, -120)).Into(out popup.lucky),
            new PushButton(term, size: PushButton.Large, at: (150, -270)) { Name = "Claim", Tapped = popup.OnClaim, PopsIn = true }.Into(out popup.btnClaim),
        });
    }

    [Sample("Prefabs/UI/Gameplay/UIGWMiniGamePullPin", Seconds = 2)]
    internal static void Sample(UIGameWinPullPin popup) => (popup._AddCoin, popup._AddGem) = (120, 2);

    protected override void UpdateUI()
    {
        lucky.Active = HasLuckyBar;
        // A game that was won before has nothing to give but the fun of it.
        Items.Active = !GameSetting.isCompleted;
        (coin.Label.Text, gem.Label.Text) = (GameSetting.GetExactFormat(_AddCoin), GameSetting.GetExactFormat(_AddGem));
    }
}
