/*
 * Builds the screen shown after a won run and fills it with tiles. Template creates the popup
 * first, then hands it the two boxes it works on later, items and buttons, while the push buttons
 * call back into ClickQuit and OnClaim. LoadReward turns the rewards and the points into tiles and
 * remembers the reward tiles for the flight that Claim starts.
 */
namespace Lumaren.Game;

public sealed partial class NextMinigameRun
{
    /// <summary>
    /// Ribbon, rays, tiles and buttons share this x, which leaves the left side to the figure at
    /// -430.
    /// </summary>
    private const float Middle = 150;

    private static readonly (float, float) s_button = (300, 100);

    /// <summary>
    /// Holds one tile per reward in the order of the rewards, because Claim pairs the two lists by
    /// position.
    /// </summary>
    private readonly List<Tile> _tiles = [];

    public Box items = null!;
    public Box buttons = null!;

    [Template("Prefabs/MiniGameRun/UINextMinigameRun")]
    internal static SceneObject Template()
    {
        var popup = new NextMinigameRun { closeOutSide = false };
        return new PopupScreen(popup, new Box("Panel")
        {
            new Box("Rays", (1500, 1500), at: (Middle, 40)) { new Image("gift/rays") { Colour = Colour.White.WithOpacity(0.45f) }, new Wheel() },
            new WonConfetti(),
            new SideFigure("proud", at: (-430, -360)),
            new Ribbon("MiniGame/Run_won", 640, at: (Middle, 250)),
            new Box("Items", (900, 150), at: (Middle, 70)) { new Row(Tile.Gap) { Align = Anchor.Centre } }.Times(1.4f).Into(out popup.items),
            new Box("Buttons", (0, 0), at: (Middle, -230))
            {
                new PushButton("MiniGame/Leave", ButtonColour.Blue, size: s_button, at: (-165, 0)) { Tapped = popup.ClickQuit },
                new PushButton("MiniGame/Run_next", size: s_button, at: (165, 0)) { Name = "Claim", Tapped = popup.OnClaim, PopsIn = true },
            }.Into(out popup.buttons),
        });
    }

    [Sample("Prefabs/MiniGameRun/UINextMinigameRun", Seconds = 2)]
    internal static void Sample(NextMinigameRun popup) =>
        popup.LoadReward([GameRewardItem.CreateNew(REWARD_TYPE.COIN, 85), GameRewardItem.CreateNew(REWARD_TYPE.ROCKET, 1)], points: 24);

    /// <summary>First what the player gets, then the points.</summary>
    private void LoadReward(IReadOnlyList<GameRewardItem> rewards, int points)
    {
        // The box and the list are emptied together, so a second call neither shows a reward twice
        // nor shifts the pairing.
        UIUtils.Destroy(items);
        _tiles.Clear();
        foreach (var reward in rewards)
        {
            _tiles.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity));
            items.Add(_tiles[^1]);
        }
        if (points > 0)
        {
            // Kept out of _tiles, so the points are shown but never fly off as a reward.
            items.Add(new Tile(Pictures.Get("runner/bell"), Words.Number(points)));
        }
        items.Children.PopIn();
    }
}
