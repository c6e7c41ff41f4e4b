/*
 * Builds the album's popup: three scrolling lists that share one paper, and a row of tabs to
 * choose between them. The constructor makes lists and tabs, and Template then hangs them into the
 * screen. From there a tap on a tab reaches SelectTab, which leaves one list active and fills it
 * with fresh rows.
 */
namespace Lumaren.Game;

public sealed partial class AchievementController
{
    private readonly Box[] pages;
    private readonly Box awards;
    private readonly Box decorations;
    private readonly Box patients;
    private readonly ScrollView decorationView;
    private readonly TabRow tabs;

    private AchievementController()
    {
        // The order must be that of Awards, Decorations and Patients (0, 1, 2), and so must the
        // names and icons of the tabs: SelectTab uses one number for both tab and page.
        ScrollList[] lists =
        [
            new((1640, 720), new Grid(AchievementItem.Usual, (16, 16)) { Columns = 2 }),
            new((1640, 720), new Grid(ConstructionItemController.Usual, (16, 16)) { Columns = 5 }),
            new((1640, 720), new Grid(PatientItem.Usual, (36, 20)) { Columns = 2 }),
        ];
        pages = lists;
        (awards, decorations, patients) = (lists[Awards].Items, lists[Decorations].Items, lists[Patients].Items);
        decorationView = lists[Decorations].View;
        tabs = new TabRow(["Achievement/Tab", "Achievement/Decorations", "Achievement/Patients"], 330, at: (-300, 0), ["offers/achievements", "ui/star", "offers/album"])
        {
            Changed = SelectTab,
        };
    }

    [Template("Prefabs/UI/Map/UIAchievement")]
    internal static SceneObject Template()
    {
        var album = new AchievementController();
        return new PopupScreen(album, new Box("Screen")
        {
            new Box("Paper", (1700, 780), at: (0, -86))
            {
                new TapArea(),
                album.tabs,
                new Frame("ui/card", (150, 156)),
                album.pages[0].Later(),
                album.pages[1].Later(),
                album.pages[2].Later(),
            },
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out album.btnClose),
        }.FillsWindow());
    }

    [Sample("Prefabs/UI/Map/UIAchievement")]
    internal static void Sample(AchievementController album)
    {
        foreach (var (id, score) in (ReadOnlySpan<(int, int)>)[(1, 170), (2, 26), (4, 140), (6, 3120), (8, 15), (19, 7)])
        {
            DataManager.GetDataModel().achievement.SetScore(id, score);
        }
        // Scores and patients are set before the page opens, because rows read them only while
        // they are built. As openingTabID starts at -1, SelectTab(Awards) does not return early.
        PatientData.SetListUnlockedPatient([1, 2, 3, 4, 5, 7]);
        album.SelectTab(Awards);
    }
}
