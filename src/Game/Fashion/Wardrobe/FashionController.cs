namespace Lumaren.Game;

/// <summary>
/// The nurse's wardrobe: a list for each kind of thing to wear, and she herself before the mirror in whatever was tapped last.
/// </summary>
public sealed partial class FashionController : OneScreen<FashionController>
{
    private const float PoseTime = 2;
    private const float ToTop = 0.1f;

    /// <summary>A pose is under way; until it ends, she starts no other.</summary>
    private bool isCheckAni;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    /// <summary>What she has on before the mirror, owned or not, by kind.</summary>
    public int[] Tried { get; } = new int[FashionKind.All.Count];

    protected override bool CoversMap => true;

    private static DataFashion Store => DataManager.GetDataModel().fashion;

    public Box TabOf(int kind) => tabs.TabAt(kind);

    /// <summary>The cells of a list by the numbers of their parts; none before it was opened.</summary>
    public IReadOnlyList<ItemFashion> CellsOf(int kind) => _cells[kind];

    public void ClickBody() => Open(FashionKind.Body);

    public void ClickShoer() => Open(FashionKind.Shoes);

    public void ClickAccessory() => Open(FashionKind.Accessory);

    public override void OnClickBtnOutside() { }

    /// <summary>Whoever looks at what he has just bought goes back to the lists first.</summary>
    public override void OnBackKey()
    {
        if (objBuyDone.Active)
        {
            CloseBuyComplete();
        }
        else
        {
            base.OnBackKey();
        }
    }

    /// <summary>Lets her try something on.</summary>
    internal void Try(FashionKind kind, int id)
    {
        Tried[kind.Place] = id;
        nurse.Dress(Tried[FashionKind.Hair], Tried[FashionKind.Body], Tried[FashionKind.Shoes], Tried[FashionKind.Accessory]);
        AudioManager.Sound_BlingSound();
        sparkle.Play();
    }

    /// <summary>She shows what she has put on.</summary>
    internal void Pose(string pose)
    {
        if (!isCheckAni)
        {
            isCheckAni = true;
            nurse.Play(pose, loop: false);
            CallLater(nameof(Pose), PoseTime, () =>
            {
                nurse.Play("pose1-idle");
                isCheckAni = false;
            });
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var kind in FashionKind.All)
        {
            Tried[kind.Place] = kind.Worn(Store);
        }
    }

    protected override void OnStart()
    {
        Open(FashionKind.Hair);
        LoadRankButton();
        // Whoever has found the way needs nobody to show it.
        DataSyncUtils.ByItself(static () => TutorialManage.SetTutorial("OpenWardrobe", 1));
    }

    /// <summary>Opens a list. It is made when it is seen for the first time.</summary>
    private void Open(int place)
    {
        tabs.Show(place);
        isCheckAni = false;
        for (var i = 0; i < lists.Length; i++)
        {
            lists[i].Active = i == place;
        }
        if (_cells[place].Count == 0)
        {
            Fill(FashionKind.All[place]);
        }
        this.Count(lists[place].View.VerticalPosition, 1, ToTop, value => lists[place].View.VerticalPosition = value).OnRealTime();
    }

    /// <summary>What an event gives now comes first; of the accessories, the one that is none stays before it.</summary>
    private void Fill(FashionKind kind)
    {
        var month = FashionMonth.Now();
        foreach (var (_, part) in kind.Parts.OrderBy(static row => row.Key))
        {
            var cell = new ItemFashion(this, kind, part, month);
            _cells[kind.Place].Add(cell);
            lists[kind.Place].Items.Add(cell);
        }
        var first = kind.Place == FashionKind.Accessory ? 1 : 0;
        foreach (var cell in _cells[kind.Place].Where(static cell => cell.IsSpecial))
        {
            cell.Place = FirstCell(lists[kind.Place].Items) + first++;
        }
    }

    private static int FirstCell(Box items) => items.Children.ToList().FindIndex(static child => child is ItemFashion);
}
