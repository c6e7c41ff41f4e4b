/*
 * Builds the card that shows the gifts of the gold pass, with a ticket, an empty caption, an empty
 * grid and a button to go on. OnStart fills the caption and the grid, so both must be bound to
 * their fields here.
 */
namespace Lumaren.Game;

public sealed partial class RewardSSPController
{
    public Label txtContent = null!;
    public Box groupReward = null!;

    [Template("Prefabs/UI/Map/UIRewardSSP")]
    internal static SceneObject Template()
    {
        var popup = new RewardSSPController();
        return new PopupScreen(popup, new Card("SeasonPass/GoldPass", (900, 800))
        {
            new SeasonTicket(1.2f, at: (0, 222)),
            new Caption("", Lettering.Heading with { Size = 32 }, (800, 90), at: (0, 112)).Into(out popup.txtContent),
            new Box("Goods", (800, 300), at: (0, -90)) { new Grid(Tile.Usual, (Tile.Gap, Tile.Gap)) { Columns = 5, Align = Anchor.Centre, GathersLastRow = true } }.Into(out popup.groupReward),
            new PushButton("Common/Continue", size: PushButton.Large, at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
        });
    }
}
