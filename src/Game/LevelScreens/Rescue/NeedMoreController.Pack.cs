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

    /// <summary>Sells a pack beside the card. Whoever buys it has the chance as soon as he has seen what he got; until then the level waits.</summary>
    /// <param name="pack">What it sells.</param>
    /// <param name="used">After the chance was used.</param>
    internal PackPanel Sell(StorePurchase pack, Action? used = null)
    {
        var isNarrow = GameUtils.IsScreenIpad();
        var panel = new PackPanel(I18nExtension.GetTextI18n("Product/Survival_" + dguType, I18nExtension.Number(data.indexGem)), pack with
        {
            Bought = () => root!.Active = _isOver,
            Closed = () =>
            {
                // A late answer does not bring back a level that was given up.
                if (!_isOver)
                {
                    UseBoost();
                    used?.Invoke();
                }
            },
        }, isNarrow ? (628, 0) : (654, 0));
        root!.Add(panel.Times(isNarrow ? 0.9f : 1));
        return panel;
    }

    private void ShowPack()
    {
        var row = dguType switch { DGU_TYPE.NMT => 0, DGU_TYPE.NMC => 1, _ => 2 };
        if (revive is not null)
        {
            revive.SetUI(row, this);
            return;
        }
        if (GameConfigManager.Instance.tableStore.Servival.ElementAtOrDefault(row) is not { } item)
        {
            return;
        }
        var (bonus, location) = (Bonus, "ServivalPack_" + Boost);
        item = item with { ListRewardID = [.. item.ListRewardID, (int)BoostRewards.RewardOf(bonus.Type)], ListReward = [.. item.ListReward, 1] };
        Sell(new(item, location, location, location), used: () =>
        {
            bonus.UseNow();
            UIGameplay.Instance?.AnimUseBoost();
        });
    }
}
