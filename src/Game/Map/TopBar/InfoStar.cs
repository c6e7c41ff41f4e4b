namespace Lumaren.Game;

/// <summary>Says how many decorations the next star of the hospital needs, and what comes with it.</summary>
internal static class InfoStar
{
    private static readonly (float X, float Y) s_size = (460, 290);

    /// <param name="x">Where on the screen it will stand, from the middle.</param>
    public static Box Make(float x) => StarGoals.Progress < 1 ? OfNext(x) : BubbleRewardController.WithText(BR_DIRECTION_TYPE.TOP, "Completed", new(240, 90), x);

    private static Box OfNext(float x)
    {
        var edge = BubbleRewardController.EdgeOf(BR_DIRECTION_TYPE.TOP, s_size.X, x);
        var missing = new Caption("", Lettering.Number, (420, 46), at: (0, -18), anchor: Anchor.Top);
        missing.Label.SetTextI18n("Decorate/Point_topbar", I18nExtension.Number(StarGoals.Missing));
        var rewards = new Box("Rewards", (420, 110), at: (0, -8)) { new Row(14) { Align = Anchor.Centre } };
        foreach (var reward in StarGoals.NextGift)
        {
            rewards.Add(BubbleRewardController.Cell((REWARD_TYPE)reward.type, reward.quantity));
        }
        return BubbleRewardController.Template(new Tip("", s_size, edge)
        {
            missing,
            new Caption("Decorate/Receive1", Lettering.Body, (420, 36), at: (0, -62), anchor: Anchor.Top),
            rewards,
            new Caption("Decorate/each_level", Lettering.Body with { Size = 24 }, (420, 64), at: (0, 8), anchor: Anchor.Bottom),
        }, edge);
    }
}
