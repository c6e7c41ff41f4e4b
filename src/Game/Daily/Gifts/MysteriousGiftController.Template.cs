/*
 * Builds the surprise popup around one gift box, kept in a field so that OnStart can show it and
 * Open can open it. The button starts the ad through OnClickBtnWatch.
 */
namespace Lumaren.Game;

public sealed partial class MysteriousGiftController
{
    public GiftBox gift = null!;

    [Template("Prefabs/UI/Map/UIMysteriousGift")]
    internal static SceneObject Template()
    {
        var popup = new MysteriousGiftController();
        // RandomReward draws from this same table, each row equally likely, so the tiles match
        // what can come.
        var prizes = GameConfigManager.Instance.tableRewardConfig.Mystery.Select(static row => new PrizeTile(row));
        return new PopupScreen(popup, new Card("Mystery/Title", (880, 720))
        {
            new Halo(270, at: (-230, -180)),
            new GiftBox(at: (-230, -222), look: GiftBox.Surprise).LightsUp(new PrizeGrid(prizes, at: (230, 336))).Into(out popup.gift),
            new Caption("Mystery/Content", Lettering.Heading, (420, 100), at: (170, -118)),
            new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (350, 100), at: (170, -244)) { Name = "WatchSurprise", Tapped = popup.OnClickBtnWatch },
        });
    }
}
