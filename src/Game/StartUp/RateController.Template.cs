/*
 * Builds the rating popup with both of its pages, the gift and the question, inside one card. Into
 * hands the built parts to the fields, which ShowPage and Claim use later, so those fields stay
 * null until Template has run. The reward tiles come from the same table that Claim reads again,
 * and the two are matched by position.
 */
namespace Lumaren.Game;

public sealed partial class RateController
{
    /// <summary>
    /// Made with the object itself, so Template can fill it before the card is put together.
    /// </summary>
    private readonly Box tiles = new("Rewards", (460, 150), at: (0, 4)) { new Row(20) { Align = Anchor.Centre } };

    public Box objRate = null!;
    public Box objRewardRate = null!;
    public PushButton btnClaim = null!;
    public SideFigure nurse = null!;
    public Label txtTitle = null!;

    [Template("Prefabs/UI/Map/UIRate")]
    internal static SceneObject Template()
    {
        var popup = new RateController { closeOutSide = false };
        foreach (var reward in GameConfigManager.Instance.tableRewardRate.Rewards)
        {
            // Keep one tile for each reward, in table order: Claim zips the two lists, and a
            // missing or moved tile would fly for the wrong reward.
            popup.tiles.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity));
        }
        // Neither page is hidden here; ShowPage, called from OnStart, leaves just one active.
        return new PopupScreen(popup, new Box("Rate")
        {
            new SideFigure("present", at: (-360, -290)).Into(out popup.nurse),
            new Card("Rate/Title", (620, 500), closes: false, at: (130, 0))
            {
                new Box("Gift")
                {
                    new Caption("Rate/Gift", Lettering.Heading, (540, 100), at: (0, -56), anchor: Anchor.Top),
                    popup.tiles,
                    new PushButton("Common/Claim", size: PushButton.Large, at: (0, 36), anchor: Anchor.Bottom) { Tapped = popup.Claim }.Into(out popup.btnClaim),
                }.Into(out popup.objRewardRate),
                new Box("Question")
                {
                    new Halo(140, at: (0, 100)),
                    new Icon("ui/heart", 100, at: (0, 100)),
                    new Caption("Rate_Star1", Lettering.Heading, (540, 56), at: (0, -8)),
                    new Caption("Rate_Star2", Lettering.Body, (540, 80), at: (0, -74)),
                    new PushButton("Common/Later", ButtonColour.Blue, size: (250, 92), at: (-140, 34), anchor: Anchor.Bottom) { Name = "RateLater", Tapped = popup.SayLater },
                    new PushButton("Common/Yes", size: (250, 92), at: (140, 34), anchor: Anchor.Bottom) { Name = "RateYes", Tapped = popup.SayYes },
                }.Into(out popup.objRate),
            }.Into(out popup.txtTitle),
        });
    }
}
