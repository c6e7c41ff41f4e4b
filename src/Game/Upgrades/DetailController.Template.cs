namespace Lumaren.Game;

public sealed partial class DetailController
{
    public Label txtName = null!;
    public Label txtDetail = null!;
    public RankCard[] ranks = [];

    [Template("Prefabs/UI/Gameplay/UIDetail")]
    internal static SceneObject Template()
    {
        var popup = new DetailController { ranks = [new(-240), new(0), new(240)] };
        return new PopupScreen(popup, new Card("", (740, 610))
        {
            popup.ranks[0],
            popup.ranks[1],
            popup.ranks[2],
            new Icon("upgrades/arrow-to", 44, at: (-120, 98)),
            new Icon("upgrades/arrow-to", 44, at: (120, 98)),
            new Caption("", Lettering.Heading, (620, 110), at: (0, -86)).Into(out popup.txtDetail),
            new PushButton("Common/OK", size: (260, 100), at: (0, 40), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnClose },
        }.Into(out popup.txtName));
    }

    [Sample("Prefabs/UI/Gameplay/UIDetail")]
    internal static void Sample(DetailController popup)
    {
        UIController.LoadLevel();
        popup.SetUI(GameConfigManager.Instance.upgradeData.Nurse[0]);
    }
}
