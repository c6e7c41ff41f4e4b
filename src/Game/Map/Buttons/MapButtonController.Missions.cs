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
        var points = new Icon(MissionKind.Icon(EventWeekLyManager.ID_Mission), 110, at: (0, 150))
        {
            new Caption("+" + Words.Digits(EventWeekLyManager.scoreAdd), Lettering.Shout, (160, 56), at: (0, -62)),
        };
        EventWeekLyManager.isAddPoint = false;
        Run(FlyTo("EventWeekly", points, CountRank, AfterPoints, () =>
        {
            (EventWeekLyManager.isReward, EventWeekLyManager.scoreAdd) = (false, 0);
            if (!CheckShowReward(nextstep))
            {
                nextstep();
            }
        }));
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

    private void CountRank(MapButtonBase button)
    {
        var (from, to) = (EventWeekLyManager.rankOld, EventWeekLyManager.CurrentRank);
        this.Count(0, 1, RankTime, share => button.SetTextRank(Words.Digits(from + (int)((to - from) * share))));
    }
}
