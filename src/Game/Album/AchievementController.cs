namespace Lumaren.Game;

/// <summary>The album: what the player has achieved, how the village can be decorated, and whom the clinic has healed.</summary>
public sealed partial class AchievementController : OneScreen<AchievementController>
{
    public const int Awards = 0;
    public const int Decorations = 1;
    public const int Patients = 2;

    /// <summary>Gifts that are on their way to their counters. Until they have landed the album stays open.</summary>
    private int countClaim;

    public int openingTabID { get; private set; } = -1;

    public bool claimingReward => countClaim > 0;

    protected override bool HasFlyingGifts => claimingReward;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showCard = true };

    /// <summary>The page of patients that comes first.</summary>
    public PatientItem? FirstPage => patients.Children.OfType<PatientItem>().FirstOrDefault();

    protected override bool CoversMap => true;

    /// <summary>The levels of the present hospital are played, and the stars that are left pay for another decoration.</summary>
    public static bool CanAutoShowDeco() =>
        GameData.OnGetLevel() > GameSetting.TotalLevelHos(GameSetting.IDHospital) && DecorateManager.Open.Any(DecorateManager.IsAffordable);

    public Box TabOf(int tabID) => tabs.TabAt(tabID);

    public ConstructionItemController? DecorationAt(int place) => decorations.Children.OfType<ConstructionItemController>().ElementAtOrDefault(place);

    /// <summary>Opens a page.</summary>
    public void SelectTab(int tabID)
    {
        if (tabID == openingTabID)
        {
            return;
        }
        openingTabID = tabID;
        tabs.Show(tabID);
        for (var i = 0; i < pages.Length; i++)
        {
            pages[i].Active = i == tabID;
        }
        Fill();
        if (tabID == Awards)
        {
            // Whoever has found the way needs nobody to show it.
            DataSyncUtils.ByItself(static () => TutorialManage.SetTutorial("OpenAlbum", 1));
        }
        if (tabID == Decorations && DecorateManager.numItemDone > 1)
        {
            ShowNextDecoration();
        }
    }

    /// <summary>Lets something fly from the album to its counter, and shows the page anew when it has landed.</summary>
    public void FlyReward(GameRewardItem reward, Vector2 from)
    {
        countClaim++;
        EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, from, () =>
        {
            countClaim--;
            if (!this.Exists())
            {
                return;
            }
            Fill();
            if (!claimingReward)
            {
                GiftsHaveLanded();
            }
        });
    }

    /// <summary>Gives way to a decoration that the player wants to see in the village.</summary>
    public void LeaveFor(ItemDecorCfg decoration)
    {
        OnHideAnimation(close: false, showNavi: false);
        DecorateController.Instance?.InitDecor(decoration.ID, onHideCallBack);
    }

    private void Fill()
    {
        tabs.Mark(Awards, AchievementManager.CanClaimAchievement());
        tabs.Mark(Decorations, DecorateManager.Open.Any());
        tabs.Mark(Patients, PatientManager.CanClaimPatient());
        switch (openingTabID)
        {
            case Awards:
                AchievementManager.Waiting.Clear();
                Fill(awards, AchievementManager.SortListAchievement(), static row => new AchievementItem(row));
                break;
            case Decorations:
                DecorateManager.SortListDecor();
                Fill(decorations, DecorateManager.lstItemDecor, static row => new ConstructionItemController(row));
                break;
            case Patients:
                Fill(patients, PatientManager.SortListPatient(), static row => new PatientItem(row));
                break;
        }
    }

    /// <summary>What is bought already lies above.</summary>
    private void ShowNextDecoration()
    {
        var next = DecorateManager.lstItemDecor.FindIndex(static row => row.isDone == 0);
        decorationView.Focus(DecorationAt(next)!, atOnce: true);
    }

    private static void Fill<TRow>(Box list, IEnumerable<TRow> rows, Func<TRow, Box> make)
    {
        UIUtils.Destroy(list);
        foreach (var row in rows)
        {
            list.Add(make(row));
        }
    }
}
