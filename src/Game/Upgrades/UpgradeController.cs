using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Stands between map and level: what the coins of the last levels can make better, what comes next, and the way there. It is
/// made once and only hidden when it closes.
/// </summary>
public sealed partial class UpgradeController : OneScreen<UpgradeController>
{
    private const float UntilTabsFollow = 0.25f;
    private const int FreeDoctorLesson = 30;
    private const float Celebration = 1;

    /// <summary>The hospital whose upgrades are listed; 0 without any.</summary>
    public static int CurrentHos { get; private set; }

    /// <summary>The list of the present hospital.</summary>
    public ManageItemUpgrade m_ItemUpgrade { get; private set; } = null!;

    /// <summary>What the screen points at.</summary>
    public UpgradeItemBase? currentHighlyRecommededItem { get; private set; }

    /// <summary>The list glides to a group; its tab is lit already.</summary>
    public bool IsclickTab { get; private set; }

    /// <summary>A doctor's next rank costs nothing, and only at this level.</summary>
    public bool HasFreeDoctor => m_ItemUpgrade.lstItemDoctor.Exists(static doctor => doctor is { unlocked: true, maxedRank: false, currentPrice: 0 });

    protected override TopbarState Counters => new(blockClick: false) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    private static bool IsOnMap => GameSetting.STATE_GAME == StateGame.MAP;

    /// <summary>Each hospital has its own list.</summary>
    public void ShowList()
    {
        var table = GameConfigManager.Instance.upgradeData;
        if (CurrentHos != table.Hospital || m_ItemUpgrade is not { allItem.Count: > 0 })
        {
            CurrentHos = table.Hospital;
            if (m_ItemUpgrade.Exists())
            {
                // Cards that nobody has seen yet would still begin, with rows of the new table.
                m_ItemUpgrade.Object.Active = false;
                m_ItemUpgrade.Object.Destroy();
            }
            currentHighlyRecommededItem = null;
            UIUtils.Destroy(queue);
            Array.ForEach(MakeQueue(), queue.Add);
            m_ItemUpgrade = World.Place(ManageItemUpgrade.Make(table), list).Get<ManageItemUpgrade>()!;
        }
        m_ItemUpgrade.SetUI();
    }

    /// <summary>Shows a group of upgrades.</summary>
    public void ShowUpgrade(TabUpgradeWantShow tabWantShow)
    {
        IsclickTab = true;
        m_ItemUpgrade.OnShowTab(tabWantShow);
        CallLater(nameof(IsclickTab), UntilTabsFollow, () => IsclickTab = false);
    }

    public Box TabOf(TabUpgradeWantShow tab) => tabs.TabAt((int)tab);

    /// <summary>Lights the tab of the group that is seen.</summary>
    public void SetUITabs(int group) => tabs.Show(group);

    /// <summary>The tab of the stations, as if it had been tapped.</summary>
    public void CickButtonDevice()
    {
        AudioManager.PlaySoundClickBtn();
        SetUITabs((int)TabUpgradeWantShow.Devices);
        ShowUpgrade(TabUpgradeWantShow.Devices);
    }

    /// <summary>Points at what is best now.</summary>
    public void CheckShowRecommend(bool ShowHand)
    {
        if (UpgradeAdvice.Order(GameConfigManager.Instance.upgradeData) is not [var best, ..] || m_ItemUpgrade.Find(best) is not { } item)
        {
            currentHighlyRecommededItem?.ShowRecommend(false, false, false);
            return;
        }
        if (currentHighlyRecommededItem != item)
        {
            currentHighlyRecommededItem?.ShowRecommend(false, false, false);
        }
        currentHighlyRecommededItem = item;
        item.ShowRecommend(true, highly: true, ShowHand);
        if (ShowHand && !TutorialManage.HoldsMap)
        {
            // As the screen opens for the first time, its cards have yet to find their places.
            CallLater(nameof(scrollRect.Focus), 0, () =>
            {
                scrollRect.Focus((Box)item.Object);
                // Its price may come to rest under the hand that was about to pay another one.
                MarkUnread();
            });
        }
    }

    /// <summary>Doctors below the level's difficulty need longer; the sign beside it warns of that.</summary>
    /// <param name="ischeck">A doctor has just been trained: the sign may say that it is enough now.</param>
    public void SetDifficulty(bool ischeck)
    {
        var isEnough = GameConfigManager.Instance.upgradeData.Doctor.TrueForAll(static doctor =>
            GameData.GetDataDoctor(doctor.ID).numDoctor < 1 || UpgradeValues.RankOf(doctor) >= GameSetting.Difficulty);
        if (ischeck && isEnough && !difficultyIsMet.Active)
        {
            EffectController.Instance.InsEffect(EffectInit.Eased(), difficultyIsMet.Position, 1, Object);
        }
        difficultyIsMet.Active = isEnough;
        txtDifficulty.Label.Text = GameSetting.Difficulty.ToString(CultureInfo.InvariantCulture);
        difficultySign.Picture = Pictures.Get(isEnough ? "upgrades/value" : "upgrades/value-low");
    }

    /// <summary>Back to the map, also out of a ward whose level has not begun.</summary>
    public override void OnClickBtnClose()
    {
        if (!IsOnMap)
        {
            GameController.Instance?.QuitGameplay();
        }
        else if (GameSetting.ModeGameplay is PlayKind.Survival or PlayKind.Rush)
        {
            UIController.Instance.OpenMap();
        }
        base.OnClickBtnClose();
    }

    public override void OnClickBtnOutside() { }

    /// <summary>Whoever leaves a free rank behind is told of it again.</summary>
    public override void OnHide(bool close)
    {
        if (HasFreeDoctor)
        {
            TutorialManage.Instance?.PutOff();
        }
        base.OnHide(close);
    }

    protected override void OnCreate()
    {
        if (GivesWay())
        {
            return;
        }
        base.OnCreate();
        poolUI = true;
        currentHighlyRecommededItem = null;
    }

    protected override void UpdateUI()
    {
        IsclickTab = false;
        ShowList();
        scrollRect.HorizontalPosition = 0;
        SetUITabs(0);
        ShowLevel();
        SetDifficulty(false);
        if (HasFreeDoctor)
        {
            // Once the new rank has been celebrated, the screen leads on to what is best.
            TutorialManage.Instance?.TeachScreen(FreeDoctorLesson, Object, () => this.InvokeSafe(() => CheckShowRecommend(!HasFreeDoctor), Celebration));
        }
        CheckShowRecommend(ShowHand: !HasFreeDoctor || TutorialManage.Instance is not { _typeShow: FreeDoctorLesson });
        CheckShowBtnAds();
    }
}
