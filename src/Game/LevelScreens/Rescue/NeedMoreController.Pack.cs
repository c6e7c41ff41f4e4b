namespace Lumaren.Game;

// A pack beside the chances: it holds the chance itself, and something for the rest of the level.
public sealed partial class NeedMoreController
{
    /// <summary>What helps most against the way in which the level is being lost.</summary>
    private LevelBoost Bonus => LevelBoost.All.First(boost => boost.Type == dguType switch
    {
        DGU_TYPE.PATIENCE => BOOST_TYPE.SuperMachine,
        DGU_TYPE.NSC => BOOST_TYPE.DoctorSkill,
        DGU_TYPE.NMT when GameSetting.Type == GoalType.Coins => BOOST_TYPE.DoubleRevenue,
        _ => BOOST_TYPE.Rocket,
    });

    private void ShowPack()
    {
        var row = dguType switch { DGU_TYPE.NMT => 0, DGU_TYPE.NMC => 1, _ => 2 };
        if (GameConfigManager.Instance.tableStore.Servival.ElementAtOrDefault(row) is not { } item)
        {
            return;
        }
        var (bonus, location) = (Bonus, "ServivalPack_" + Boost);
        item = item with { ListRewardID = [.. item.ListRewardID, (int)BoostRewards.RewardOf(bonus.Type)], ListReward = [.. item.ListReward, 1] };
        var isNarrow = GameUtils.IsScreenIpad();
        root!.Add(new PackPanel("Product/Survival", new(item, location, location, location)
        {
            // The level waits until the player has seen what he got.
            Bought = () => root.Active = _isOver,
            Closed = () =>
            {
                // A late answer does not bring back a level that was given up.
                if (_isOver)
                {
                    return;
                }
                UseBoost();
                bonus.UseNow();
                UIGameplay.Instance?.AnimUseBoost();
            },
        }, isNarrow ? (584, 0) : (654, 0)).Times(isNarrow ? 0.74f : 1));
    }
}
