/*
 * Shows the player's standing in the weekly mission, which it reads from EventWeekLyManager and
 * never changes. UpdateUI fills the screen through CheckShowItem and starts a check once per
 * second that closes it at the event's end. The play button leads to the map's play action, or
 * back to a level already entered.
 */
namespace Lumaren.Game;

/// <summary>The mission of the week: how far the player is, and what lies on its steps.</summary>
public sealed partial class EventWeekLyController : OneScreen<EventWeekLyController>
{
    private const float UntilExplained = 0.75f;
    private const float FillTime = 0.7f;

    /// <summary>Until then the steps are seen from the first one on.</summary>
    private const int FirstToMove = 3;

    public override LiveEvent Event => EventWeekLyManager.Event;

    /// <summary>The step that comes next.</summary>
    public ItemWeekLy? itemCurrent { get; private set; }

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    protected override void OnStart()
    {
        if (typeShow == TYPE_POPUP.AUTO_SHOW)
        {
            // Only a screen that opened by itself explains itself, after 0.75 seconds.
            this.InvokeSafe(ClickInfo, UntilExplained);
        }
    }

    protected override void UpdateUI()
    {
        CheckShowItem();
        this.InvokeRepeatingSafe(CloseAtEnd, Wait.RealSeconds(1), Wait.RealSeconds(1));
    }

    /// <summary>Begins anew.</summary>
    internal void CheckShowItem()
    {
        var (mission, steps, next) = (EventWeekLyManager.ID_Mission, EventWeekLyManager.Steps, EventWeekLyManager.Next);
        imgIconMission.Image.Picture = Pictures.Get(MissionKind.Icon(mission));
        txtInfoMisstion.Label.SetTextI18n(MissionKind.Term(mission));
        txtPoint.Label.SetTextI18n(EventWeekLyManager.Progress);
        // With all steps reached there is no next one: the empty list gives no amount, and the
        // gift is hidden below.
        var rewards = next?.Rewards ?? [];
        imgReward.Show(rewards);
        imgReward.Active = next is not null;
        txtReward.Label.Text = MissionGift.AmountOf(rewards);
        this.Count(0, EventWeekLyManager.WayToNext, FillTime, way => process.Value = way).OnRealTime();
        UIUtils.Destroy(items);
        foreach (var step in steps)
        {
            var item = new ItemWeekLy(step, isLast: step == steps[^1]);
            items.Add(item);
            // Compares references, which works because Steps and Next read the same loaded table.
            itemCurrent = step == next ? item : itemCurrent;
        }
        scrollRect.Content.Size = new(ItemWeekLy.Way * steps.Count, scrollRect.Content.Size.Y);
        // Keeps the next step in third place: at rank 3 the row moves by 290 * (3 - 2) = 290, so
        // step 4, which begins at 870, lands at 580.
        scrollRect.GlideTo(new(EventWeekLyManager.CurrentRank >= FirstToMove ? ItemWeekLy.Way * (EventWeekLyManager.CurrentRank - 2) : 0, 0));
    }

    /// <summary>On to the next level, or back to the one that is about to begin.</summary>
    private void CLickPlay()
    {
        if (GameSetting.STATE_GAME == StateGame.GAMEPLAY)
        {
            OnHide(true);
            return;
        }
        MapButtonController.Instance?.ClickBtnPlay();
        // Cleared before OnHide, so that no callback follows when the player goes on to a level.
        onHideCallBack = null;
        OnHide(false);
    }

    private void ClickInfo()
    {
        // The delayed call from OnStart may arrive when the screen is already gone.
        if (this.Exists())
        {
            UIController.Instance.InitUIEventWeekLyInfo();
        }
    }
}
