namespace Lumaren.Game;

/// <summary>Lets the player choose a mini-game: a tab for each kind, a card for each level.</summary>
public sealed partial class SelectMiniGameController : OneScreen<SelectMiniGameController>
{
    private const int LessonLevel = 3;

    /// <summary>The first cards are in sight anyway.</summary>
    private const int SeenCards = 4;

    private List<MiniGameTab> _tabs = [];
    private readonly HashSet<int> _hasEntered = [];

    /// <summary>Brings the next level of the open tab into sight.</summary>
    private Routine? _scroll;

    /// <summary>The cards of the tab that is open.</summary>
    public IReadOnlyList<MiniGameCard> Cards => [.. list.Items.FindAll<MiniGameCard>().Where(static card => card.Exists())];

    protected override bool CoversMap => true;

    /// <summary>The map's button may have lost its dot.</summary>
    public override void OnClickBtnClose()
    {
        MapButtonController.Instance?.CheckShowBtnMinigame();
        base.OnClickBtnClose();
    }

    /// <summary>Marks levels that were won before each had a mark of its own.</summary>
    public static void UpdateKeyMinigame()
    {
        if (GameConfigManager.Instance.tableGamePullPin.datas.Exists(static row => MiniGameProgress.IsDone(row.Level)))
        {
            return;
        }
        for (var level = 1; level < DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin; level++)
        {
            MiniGameProgress.Mark(level);
        }
    }

    protected override void UpdateUI()
    {
        _tabs = MiniGameTab.Shown();
        for (var i = 0; i < _tabs.Count; i++)
        {
            tabs.Mark(i, _tabs[i].HasNews());
        }
        tabs.Changed = Show;
        if (_tabs.Count > 0)
        {
            var first = FirstTab();
            tabs.Show(first);
            Show(first);
        }
    }

    /// <summary>The lesson of pins or drawings finds its tab. Otherwise the first with something new opens.</summary>
    private int FirstTab()
    {
        var wanted = TutorialManage.Instance is { isTutorial: true, _typeShow: 23 or 25 }
            ? _tabs.FindIndex(static tab => tab.Kind == (GameData.OnGetLevel() == LessonLevel ? MiniGameTab.Pins : MiniGameTab.Drawing))
            : _tabs.FindIndex(static tab => tab.HasNews());
        // The runner has no levels to go on with.
        return wanted >= 0 ? wanted : Math.Max(0, _tabs.FindIndex(static tab => tab.Kind != MiniGameTab.Runner));
    }

    private void Show(int place)
    {
        var tab = _tabs[place];
        tabs.Mark(place, false);
        UIUtils.Destroy(list.Items);
        UIUtils.Destroy(single);
        _scroll?.Stop();
        list.View.VerticalPosition = 1;
        MiniGameLevel.Instance?.Object.Destroy();
        if (tab.State != 1)
        {
            return;
        }
        if (tab.Kind == MiniGameTab.Runner)
        {
            single.Add(new RunnerCard());
            return;
        }
        var rows = tab.Rows();
        if (tab.Kind == MiniGameTab.Care)
        {
            Object.Add(new SceneObject("Care") { new MiniGameLevel(list.Items) });
        }
        if (tab.Kind == MiniGameTab.Survival)
        {
            GameConfigManager.Instance.tableGameMinigameEndLess.datas.ForEach(row => list.Items.Add(ItemEndLess.Make(row)));
            single.Add(new Box("Teacher", (0, 0), at: (-330, -338)) { new SideFigure("hi", at: default) }.Times(0.55f));
            single.Add(new Tip("MiniGame/Hold_out", (620, 150), Anchor.Left, at: (110, -170), letters: Lettering.Heading));
        }
        ItemGamePullPin? before = null;
        foreach (var row in tab.Kind == MiniGameTab.Care ? [] : rows)
        {
            list.Items.Add(ItemPullPin.Make(row, before));
            before = MiniGameScenes.HasLevel(row.ModePin, row.LevelMode) ? row : before;
        }
        if (tab.Kind is MiniGameTab.Pins or MiniGameTab.Drawing && rows is [.., var last] && last == before && !MiniGameScenes.HasLevel(tab.Kind, last.LevelMode + 1))
        {
            // There may be more one day, and newer tables say so themselves. No level has the number -1, so nobody can have won it.
            list.Items.Add(ItemPullPin.Make(new() { Level = -1, ModePin = tab.Kind, LevelMode = last.LevelMode + 1 }, before));
        }
        if (_hasEntered.Add(tab.Kind))
        {
            Cards.Select(static card => card.Face).PopIn();
            _scroll = Run(ScrollToNext(rows));
        }
    }

    private IEnumerator<Wait> ScrollToNext(List<ItemGamePullPin> rows)
    {
        yield return Wait.Seconds(0.4f);
        var next = rows.FindIndex(ItemPullPin.IsNew);
        if (next >= SeenCards && next < Cards.Count)
        {
            _scroll = Run(ScrollViewFocusFunctions.FocusOnItemCoroutine(list.View, (Box)Cards[next].Object, 8f / next));
        }
    }
}
