namespace Lumaren.Game;

/// <summary>Three days for players who came back, each with a task and a gift.</summary>
public sealed partial class WelcomeBackController : OneScreen<WelcomeBackController>
{
    public const int Days = 3;

    /// <summary>Tasks for the second and the third day; the first one is never drawn.</summary>
    private readonly List<int> lstRandom = [1, 2, 3, 4];

    /// <summary>A gift is on its way. Until it has landed the quest stays open.</summary>
    private bool _isClaiming;

    protected override bool HasFlyingGifts => _isClaiming;

    protected override TopbarState Counters => TopbarState.ForRewards();

    protected override bool CoversMap => true;

    protected override void UpdateUI()
    {
        GetTimeClose();
        Random();
        this.InvokeRepeatingSafe(CountDown, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    /// <summary>Draws the tasks, once, and shows all days as they are.</summary>
    public void Random()
    {
        if (Quest is not { } quest)
        {
            return;
        }
        if (quest.GetTask(1) == 0)
        {
            quest.SetTask(1, FirstTask);
            for (var day = 2; day <= Days; day++)
            {
                var drawn = Chance.Range(1, lstRandom.Count);
                quest.SetTask(day, lstRandom[drawn]);
                lstRandom.RemoveAt(drawn);
            }
        }
        foreach (var day in lstTask)
        {
            day.SetUIItem(quest);
        }
    }

    /// <summary>Gives the gift of a day. It is the player's before anything flies.</summary>
    internal void ClaimTask(DataWelcomeBack quest, int day, Vector2 place)
    {
        if (_isClaiming)
        {
            return;
        }
        _isClaiming = true;
        Analytics.TrackWelcomeBack(("Type", $"CompletedDay{day}"));
        quest.Claim(day);
        var (gift, detail) = (Table[day - 1], day == 2 ? "Reward_WCb" : "Reward_Wcb");
        GameUtils.SaveGameRewardType((REWARD_TYPE)gift.ID_Reward, gift.Num_Reward, "Reward_Wcb", TYPE_ECONOMY.EARN, detail, raiseEvents: false);
        EffectController.Instance.CollectRewards((REWARD_TYPE)gift.ID_Reward, place, () =>
        {
            _isClaiming = false;
            if (this.Exists())
            {
                Random();
                GiftsHaveLanded();
            }
        });
    }

    private void CountDown()
    {
        if (GetTimeCountDown() is > 0 and var seconds)
        {
            txtTimeclose.Text = GameUtils.GetTimeStringUIMap(seconds);
        }
        foreach (var day in lstTask)
        {
            day.CountDown();
        }
    }
}
