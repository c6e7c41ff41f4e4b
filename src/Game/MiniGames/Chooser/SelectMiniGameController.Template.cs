namespace Lumaren.Game;

public sealed partial class SelectMiniGameController
{
    public TabRow tabs = null!;
    public ScrollList list = null!;

    [Template("Prefabs/UISelectMiniGame")]
    internal static SceneObject Template()
    {
        var popup = new SelectMiniGameController();
        var kinds = MiniGameTab.Shown();
        return new PopupScreen(popup, new Card(null, (1230, 740), at: (0, -40))
        {
            new TabRow([.. kinds.Select(static kind => kind.Term)], 270, pictures: [.. kinds.Select(static kind => kind.Icon)]).Into(out popup.tabs),
            new ScrollList((1170, 670), new Grid(MiniGameCard.Size, (20, 20)) { Columns = 4, Padding = new(4, 14, 4, 14) }, at: (8, -2)).Into(out popup.list),
        });
    }
}
