namespace Lumaren.Game;

/// <summary>The next step that brings something special, and its number. A tap tells what is in a box.</summary>
public sealed class SeasonMilestone : Box
{
    private readonly Halo _halo = new(128);
    private readonly SeasonGift _gift = new(96);
    private readonly StepTag _step = new(at: (110, 0));
    private readonly Button _button = new();

    public SeasonMilestone(Anchor anchor) : base("Milestone", (130, 130), anchor: anchor)
    {
        Add(_button);
        Add(_halo);
        Add(_gift);
        Add(_step);
    }

    internal void Show(SSPRewardData step)
    {
        var rewards = step.Featured;
        _gift.Show(rewards, isGold: step.IsGoldFeatured);
        _step.Show(step.Level, isReached: false);
        _button.Enabled = rewards.Count > 1;
        _button.Tapped = () => UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.TOP, BR_CONTENT_TYPE.REWARD, this, Position, new(0, -70), rewards);
    }
}
