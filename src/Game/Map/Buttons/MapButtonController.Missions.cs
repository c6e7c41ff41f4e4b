namespace Lumaren.Game;

// Points of the mission of the week fly to its button after a won level, and the steps that they reach pay.
public sealed partial class MapButtonController
{
    private const float RankTime = 0.5f;
    private const float AfterPoints = 1.25f;

    /// <summary>Shows that the last level has brought points, and hands over the gifts that wait.</summary>
    /// <returns>False when there was neither.</returns>
    public bool CheckShowAnimAddScoreEventWeekly(Action nextstep)
    {
        if (!EventWeekLyManager.CanShowAddScore())
        {
            return CheckShowReward(nextstep);
        }
        Run(FlyPoints(nextstep));
        return true;
    }

    /// <summary>Hands over the gifts of the steps that were reached.</summary>
    /// <returns>False when there were none.</returns>
    public bool CheckShowReward(Action nextstep)
    {
        var gifts = EventWeekLyManager.TakeAllGifts();
        if (gifts.Count == 0)
        {
            return false;
        }
        // With the last gift the mission is over.
        ShowFeature("EventWeekly");
        UIController.Instance.InitUIRewardNormal(popup => popup.SetReward(gifts, I18nExtension.GetTextI18n("EventWeekLy/Title_Reward")), nextstep);
        return true;
    }

    private IEnumerator<Wait> FlyPoints(Action landed)
    {
        Reveal("EventWeekly");
        var (overlay, button) = (UIController.Instance.imgOverlay, ButtonOf("EventWeekly"));
        overlay.Active = true;
        var points = World.Place(new Icon(MissionKind.Icon(EventWeekLyManager.ID_Mission), 110, at: (0, 150)), btnPlay);
        points.Add(new Caption("+" + Words.Digits(EventWeekLyManager.scoreAdd), Lettering.Shout, (160, 56), at: (0, -62)));
        EventWeekLyManager.isAddPoint = false;
        points.LocalScale = Vector2.Zero;
        points.ScaleTo(1, UntilFlight / 2).With(Ease.OutBack);
        yield return Wait.Seconds(UntilFlight);
        EffectController.Instance.FlyObject(points, button.Position, FlightTime, 0, () =>
        {
            button.Zoom();
            var (from, to) = (EventWeekLyManager.rankOld, EventWeekLyManager.CurrentRank);
            this.Count(0, 1, RankTime, share => button.SetTextRank(Words.Digits(from + (int)((to - from) * share))));
        });
        yield return Wait.Seconds(FlightTime + AfterPoints);
        (EventWeekLyManager.isReward, EventWeekLyManager.scoreAdd) = (false, 0);
        overlay.Active = false;
        if (!CheckShowReward(landed))
        {
            landed();
        }
    }
}
