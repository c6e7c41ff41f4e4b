namespace Lumaren.Game;

/// <summary>Welcomes a player who came back with gifts and with bonuses for some hours, and leads to the quest.</summary>
public sealed partial class RewardWelcomeBackController : PopWindowsBase
{
    public const int Bonuses = 3;

    protected override bool CoversMap => true;

    private static DataWelcomeBack? Quest => DataManager.GetInstance().m_DataWCB;

    private static TableRewardWCB Welcome => GameConfigManager.Instance.tableRewardWCB;

    /// <summary>How much each bonus brings, in per cent, and for how many seconds.</summary>
    private static (int Percent, int Seconds)[] Extras =>
        [(Welcome.Extra_1, Welcome.Time_1), (Welcome.Extra_2, Welcome.Time_2), (Welcome.Extra_3, Welcome.Time_3)];

    /// <summary>Some bonus runs.</summary>
    public static bool CheckshowButtonMap() => Quest is { } quest && Enumerable.Range(1, Bonuses).Any(number => quest.TimeExtra(number).IsRunning);

    /// <summary>Gives everything, and shows it. The quest follows.</summary>
    public void ClaimReward()
    {
        if (Quest is not { ClaimRewardWCB: false } quest)
        {
            return;
        }
        quest.ClaimRewardWCB = true;
        foreach (var (index, extra) in Extras.Index())
        {
            quest.SetExtra(index + 1, Amount.Plus(quest.GetExtra(index + 1), extra.Percent));
            quest.TimeExtra(index + 1).Start(extra.Seconds);
        }
        Analytics.TrackWelcomeBack(("Type", "ClaimRewardWelcomeBack"));
        var gifts = Welcome.Rewards;
        GameUtils.SaveListGameRewardItem(gifts, "welcomeBack", TYPE_ECONOMY.EARN, "Reward_welcomeBack", raiseEvents: false);
        UIController.Instance.ShowRewards(gifts, static () => UIController.Instance.InitUIWelcomeBack());
        OnHide(false);
    }
}
