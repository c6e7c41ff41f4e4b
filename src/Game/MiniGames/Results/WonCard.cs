namespace Lumaren.Game;

/// <summary>What all won mini-games have in common: the nurse cheers, and there is something to take.</summary>
internal sealed class WonCard : Box
{
    private const float Middle = 150;

    /// <param name="claim">Takes it and leaves.</param>
    public WonCard(Action claim) : base("Panel")
    {
        // A game that was won before has nothing to give but the fun of it.
        var term = GameSetting.isCompleted ? "Common/Continue" : "Common/Claim";
        Add(new Box("Rays", (1500, 1500), at: (Middle, 40)) { new Image("gift/rays") { Colour = Colour.White.WithOpacity(0.45f) }, new Wheel() });
        Add(new WonConfetti());
        Add(new SideFigure("win", at: (-430, -360)));
        Add(new Ribbon("MiniGame/Won", 640, at: (Middle, 250)));
        Add(new Box("Items", (560, 150), at: (Middle, 70))
        {
            new Row(Tile.Gap) { Align = Anchor.Centre },
            Coin,
            Gem,
        }.Times(1.5f));
        Add(new PushButton(term, size: PushButton.Large, at: (Middle, -270)) { Name = "Claim", Tapped = claim, PopsIn = true }.Into(out Button button));
        Claim = button;
        new[] { Coin, Gem }.PopIn();
    }

    public Tile Coin { get; } = new(GameUtils.GetRewardIcon(REWARD_TYPE.COIN, REWARD_SIZE.LARGE));

    public Tile Gem { get; } = new(GameUtils.GetRewardIcon(REWARD_TYPE.GEM, REWARD_SIZE.LARGE));

    public Button Claim { get; }

    public void Show(int coins, int gems)
    {
        (Coin.Label.Text, Gem.Label.Text) = (GameSetting.GetExactFormat(coins), GameSetting.GetExactFormat(gems));
        (Coin.Active, Gem.Active) = (coins > 0, gems > 0);
    }

    /// <summary>Lets coins and gems fly to their counters.</summary>
    public IEnumerator<Wait> Fly(int coins, int gems)
    {
        Claim.Object.ShrinkAway();
        yield return Wait.RealSeconds(0.5f);
        if (gems > 0)
        {
            EffectController.Instance.IncreaseCurrency(Gem.TakeDown(), REWARD_TYPE.GEM, TopbarManager.Instance.UpdateGemGameWin);
        }
        if (coins > 0)
        {
            var hasLanded = false;
            EffectController.Instance.IncreaseCurrency(Coin.TakeDown(), REWARD_TYPE.COIN, () =>
            {
                TopbarManager.Instance.UpdateCoinGameWin();
                hasLanded = true;
            });
            yield return Wait.Until(() => hasLanded);
        }
    }
}
