namespace Lumaren.Game;

// Gifts fly to their counters, and medals to the way that they fill.
public sealed partial class SeasonPassController
{
    /// <summary>Gifts that are on their way to their counters. Until they have landed the screen stays open.</summary>
    private int _flights;

    public bool claimingReward => _flights > 0;

    protected override bool HasFlyingGifts => claimingReward;

    /// <summary>Lets a gift fly to its counter.</summary>
    internal void FlyReward(GameRewardItem reward, Vector2 from)
    {
        _flights++;
        EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, from, () =>
        {
            _flights--;
            if (this.Exists() && !claimingReward)
            {
                GiftsHaveLanded();
            }
        });
    }

    /// <summary>Lets medals fly to the way that they fill.</summary>
    internal void FlyMedals(Vector2 from, int medals)
    {
        _flights++;
        EffectController.Instance.MoveObjectGameWin(static () => new Icon(SeasonPassManager.LoadObject("medal"), 64), from, progress.Medal.Position, medals, 0.45f, 0, () =>
        {
            _flights--;
            if (this.Exists())
            {
                AudioManager.Sound_FlyItemTopbar();
                UpdateListSsp();
                GiftsHaveLanded();
            }
        });
    }
}
