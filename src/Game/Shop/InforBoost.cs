/*
 * Shows a boost's name, picture and description on one card. Template leaves both texts empty, so
 * SetData has to fill them from the boost's row.
 */
namespace Lumaren.Game;

/// <summary>Tells what a boost does.</summary>
public sealed class InforBoost : PopWindowsBase
{
    public Label txtNameBoost = null!;
    public Label txtContent = null!;
    public Icon imgBoost = null!;

    [Template("Prefabs/UI/Gameplay/UIInforBoost")]
    internal static SceneObject Template()
    {
        var popup = new InforBoost();
        var card = new Card("", (560, 460))
        {
            new Halo(220, at: (0, 50)),
            new Icon("ui/shoe", 140, at: (0, 50)).Into(out popup.imgBoost),
            new Caption("", Lettering.Heading, (500, 110), at: (0, 34), anchor: Anchor.Bottom).Into(out popup.txtContent),
        };
        // The title is a part of the card and can be fetched only once the card is built.
        popup.txtNameBoost = card.Title!;
        return new PopupScreen(popup, card);
    }

    [Sample("Prefabs/UI/Gameplay/UIInforBoost")]
    internal static void Sample(InforBoost popup) => popup.SetData(BoostRewards.RowOf(BOOST_TYPE.Rocket));

    public void SetData(BoostItemData boost)
    {
        // The row holds only the last part of each text key, and the prefix is added here.
        txtNameBoost.SetTextI18n("Boost/" + boost.I2_name);
        txtContent.SetTextI18n("Boost/" + boost.I2_infor);
        imgBoost.Image.Picture = GameUtils.GetRewardIcon((REWARD_TYPE)boost.ID_Reward, REWARD_SIZE.LARGE);
    }
}
