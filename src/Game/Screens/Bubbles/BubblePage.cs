/*
 * Builds a gallery page of five bubbles through the factories of BubbleRewardController, then
 * opens each by hand, as nothing here starts the usual animation.
 */
namespace Lumaren.Game;

/// <summary>Bubbles in their places, for pictures of them.</summary>
internal static class BubblePage
{
    [Template("Gallery/Bubbles")]
    internal static SceneObject Template() => new Box("Bubbles")
    {
        Show(BubbleRewardController.WithRewards(BR_DIRECTION_TYPE.TOP, Rewards(1), -700), (-700, 430)),
        Show(BubbleRewardController.WithRewards(BR_DIRECTION_TYPE.BOTTOM, Rewards(5), 0), (-400, 50)),
        Show(BubbleRewardController.WithRewards(BR_DIRECTION_TYPE.TOP, Rewards(9), 0), (250, 430)),
        Show(BubbleRewardController.WithText(BR_DIRECTION_TYPE.LEFT, "Social/Infor_BtnCoin", default, 0), (-780, -200)),
        Show(BubbleRewardController.WithText(BR_DIRECTION_TYPE.BOTTOM, "Social/Infor_BtnCoin", default, 800), (700, -200)),
    };

    /// <summary>
    /// Types go round from 1 to 4 while amounts grow: the fifth reward is type 1 again, with 500.
    /// </summary>
    private static List<GameRewardItem> Rewards(int count) =>
        [.. Enumerable.Range(0, count).Select(static i => GameRewardItem.CreateNew((REWARD_TYPE)(1 + i % 4), 100 * (i + 1)))];

    private static Box Show(Box bubble, (float X, float Y) at)
    {
        bubble.At = new(at.X, at.Y);
        var root = bubble.Find("Root")!;
        // The factory leaves the root at scale zero and opacity 0 for SetBeginningStatus to raise;
        // without these two lines the picture would stay empty.
        root.LocalScale = Vector2.One;
        root.Get<Group>()!.Opacity = 1;
        return bubble;
    }
}
