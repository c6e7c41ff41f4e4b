namespace Lumaren.Game;

/// <summary>
/// A smaller pack for a rescue: more time or more patients, and some gems. It takes the place of the usual one, which holds more;
/// so no rescue has it yet.
/// </summary>
public sealed partial class ReviveNowController : Component
{
    /// <summary>Sells a pack beside this rescue: the first is for more time, the second for more patients. There is none for other chances.</summary>
    public void SetUI(int indexPack, NeedMoreController controller)
    {
        if (GameConfigManager.Instance.tableStore.Revive.ElementAtOrDefault(indexPack) is not { } data)
        {
            return;
        }
        var panel = controller.Sell(new(data, "ReviveNow", "ReviveNow", "Buy_ReviveNow"));
        var picture = panel.Find("Picture")!;
        picture.Get<Image>()!.Picture = controller.imgIcon1.Image.Picture;
        if (indexPack == 0)
        {
            var time = new Note(GameUtils.GetShortTimeString(GameConfigManager.Instance.tableDontGiveUp.NMT.indexGem), at: (-44, -4), anchor: Anchor.Bottom);
            time.Fit(least: 70);
            picture.Add(time);
        }
    }
}
