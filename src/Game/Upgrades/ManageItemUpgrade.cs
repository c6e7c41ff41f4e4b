/*
 * Builds the scrolling list of upgrade cards from an UpgradeData table and keeps it in step with
 * money and tabs. Make creates the component, lets Fill turn table rows into cards and MakeGroup
 * lay them out, and so fills _groups and allItem, which the other methods read. While enabled, a
 * change of coins or gems refreshes the cards through SetUI. Scrolling works both ways: OnShowTab
 * glides to a group, and OnFrame tells the screen which group is seen. Both go through
 * UpgradeController.Instance, so that screen has to exist by then.
 */
namespace Lumaren.Game;

/// <summary>All upgrades of a hospital side by side, in four groups. The tabs above follow whoever scrolls.</summary>
public sealed class ManageItemUpgrade : Component
{
    private const float Gap = 18;
    private const float BetweenGroups = 30;
    private const float Recheck = 0.1f;

    /// <summary>
    /// From left to right in the order of the MakeGroup calls in Make, which has to match the
    /// numbers of TabUpgradeWantShow: Staff 0 to Patience 3.
    /// </summary>
    private readonly List<Box> _groups = [];
    private float _scrollCheckTimer;

    public List<UpgradeItemBase> lstItemNurse { get; } = [];

    public List<UpgradeItemBase> lstItemDoctor { get; } = [];

    public List<UpgradeItemBase> lstItemDevice { get; } = [];

    public List<UpgradeItemBase> lstItemRevenue { get; } = [];

    public List<UpgradeItemBase> lstItemPatience { get; } = [];

    public List<UpgradeItemBase> allItem { get; } = [];

    private static UpgradeController Screen => UpgradeController.Instance!;

    private ScrollView View => Screen.scrollRect;

    /// <summary>The list of a hospital, by its table.</summary>
    public static Box Make(UpgradeData table)
    {
        var list = new ManageItemUpgrade();
        var all = new Box("ContentUpgrade", size: (0, 0), anchor: Anchor.AlongRight)
        {
            list,
            new Row(BetweenGroups) { Align = Anchor.Left, Padding = new(30, 0, 30, 0) },
            new Fit(height: false),
            list.MakeGroup(
                list.Fill(list.lstItemNurse, table.Nurse, static place => new UpgradeNurseItem(place)),
                [.. list.Fill(list.lstItemDoctor, table.Doctor, static place => new UpgradeDoctorItem(place)),
                    .. list.Fill([], table.AutoDevice, static place => new UpgradeAutoDeviceItem(place))]),
            list.MakeGroup([], list.Fill(list.lstItemDevice, table.Device, static place => new UpgradeDeviceItem(place))),
            list.MakeGroup([], list.Fill(list.lstItemRevenue, table.Revenue, static place => new UpgradeRevenueItem(place))),
            list.MakeGroup([], list.Fill(list.lstItemPatience, table.Patience, static place => new UpgradePatienceItem(place))),
        };
        return all;
    }

    /// <summary>Fills all cards anew.</summary>
    public void SetUI() => allItem.ForEach(static item => item.OnSetUI());

    /// <summary>The card of a row of the table.</summary>
    public UpgradeItemBase? Find(UpgradeItemData row) => allItem.Find(item => item.data?.Group == row.Group && item.id == row.ID);

    /// <summary>Lets the list glide to a group.</summary>
    public void OnShowTab(TabUpgradeWantShow tab) =>
        View.GlideTo(new(_groups.Take(GroupOf(tab)).Sum(static group => group.Size.X + BetweenGroups), 0));

    /// <summary>The cards tell by their colours what can be paid.</summary>
    protected override void OnEnable()
    {
        DataManagerEvent.onCoinChange += SetUI;
        DataManagerEvent.onGemChange += SetUI;
    }

    protected override void OnDisable()
    {
        DataManagerEvent.onCoinChange -= SetUI;
        DataManagerEvent.onGemChange -= SetUI;
    }

    protected override void OnFrame()
    {
        // While IsclickTab is set the timer stands still too, because the sum is only reached when
        // the first test passes.
        if (!Screen.IsclickTab && (_scrollCheckTimer += Clock.RealDelta) > Recheck)
        {
            _scrollCheckTimer = 0;
            Screen.SetUITabs(SeenGroup());
        }
    }

    /// <summary>
    /// Nurse (4) and All (5) have no group of their own and lead to the first.
    /// </summary>
    private static int GroupOf(TabUpgradeWantShow tab) => tab <= TabUpgradeWantShow.Patience ? (int)tab : 0;

    /// <summary>The group that fills the middle of the list; at its end the last one.</summary>
    private int SeenGroup()
    {
        // The last group may be too narrow to reach the middle even when the list is at its end.
        if (View.HorizontalPosition >= 0.999f)
        {
            return _groups.Count - 1;
        }
        var middle = View.Offset.X + ((Box)View.Object).Size.X / 2;
        var right = 0f;
        // FindIndex visits the groups from the left while the lambda adds up their right edges.
        // With widths of 900 and 600 and the middle at 1000, the edges are 930 and 1560, so index
        // 1 is found. Past the last edge it gives -1, which becomes 0.
        return Math.Max(0, _groups.FindIndex(group => (right += group.Size.X + BetweenGroups) > middle));
    }

    private UpgradeItemBase[] Fill(List<UpgradeItemBase> list, List<UpgradeItemData> rows, Func<int, UpgradeItemBase> make)
    {
        for (var place = 1; place <= rows.Count; place++)
        {
            list.Add(make(place));
        }
        // The whole list goes in, so it has to be empty when Fill begins, or its earlier cards
        // would be in allItem twice.
        allItem.AddRange(list);
        return [.. list];
    }

    /// <summary>Large cards side by side, then the small ones in two rows.</summary>
    private Box MakeGroup(UpgradeItemBase[] large, UpgradeItemBase[] small)
    {
        // Rounded up: five cards need three columns. The loop below then adds places 0, 2, 4 for
        // the upper row and 1, 3 for the lower one.
        var columns = (small.Length + 1) / 2;
        var grid = new Box("Small", (columns * (UpgradeItemBase.Small.X + Gap) - Gap, UpgradeItemBase.Large.Y))
        {
            new Grid(UpgradeItemBase.Small, (Gap, UpgradeItemBase.Large.Y - 2 * UpgradeItemBase.Small.Y)) { Columns = columns },
        };
        var group = new Box("Group", (0, UpgradeItemBase.Large.Y)) { new Row(Gap + 10), new Fit(height: false) };
        Array.ForEach(large, item => group.Add(UpgradeItemBase.Make(item)));
        // Read from top to bottom, then to the right.
        foreach (var item in small.Where(static (_, place) => place % 2 == 0).Concat(small.Where(static (_, place) => place % 2 == 1)))
        {
            grid.Add(UpgradeItemBase.Make(item));
        }
        group.Add(grid);
        _groups.Add(group);
        return group;
    }
}
