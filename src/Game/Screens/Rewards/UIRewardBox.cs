namespace Lumaren.Game;

/// <summary>The gift for a star of the hospital: it rises out of the stars in the top bar and opens by itself.</summary>
public sealed class UIRewardBox : RewardBox
{
    private const float RiseTime = 0.5f;

    /// <summary>Gives the next star with all that belongs to it.</summary>
    public void SetData(Action? callBack)
    {
        var start = TopbarMapController.Instance?.boxRewardStars.Position;
        Fill("Reward_Star", "ui/star", StarGoals.NextGift, callBack);
        StarGoals.Complete();
        var rest = animBox.LocalPosition;
        animBox.Position = start ?? animBox.Position;
        animBox.LocalScale = new(0.3f);
        animBox.MoveTo(rest, RiseTime).With(Ease.Linear).OnRealTime();
        animBox.ScaleTo(1, RiseTime).OnRealTime().Then(() => Run(Open(untilRewards: 0.6f, untilContinue: 0.4f)));
    }

    [Template("Prefabs/UI/Map/UIRewardBox")]
    internal static SceneObject Template() => Template(new UIRewardBox());

    [Sample("Prefabs/UI/Map/UIRewardBox", Seconds = 4)]
    internal static void Sample(UIRewardBox box)
    {
        TopbarManager.Instance.ShowTopbarMap();
        box.SetData(null);
    }

    protected override void UpdateCounters() => TopbarMapController.Instance?.UpdateStars();
}
