namespace Lumaren.Game;

/// <summary>The three stars of the present hospital. Each needs so many more decoration stars than the one before.</summary>
public static class StarGoals
{
    /// <summary>A star that has been begun can be seen.</summary>
    private const float LeastFill = 0.25f;

    private static DataHospital Store => DataManager.Instance.GetDataHospital(GameSetting.IDHospital);

    private static StarDecor Row => ConnectDB.dictStarDecor[GameSetting.IDHospital];

    private static int[] Steps => [Row.Star1, Row.Star2, Row.Star3];

    /// <summary>Stars whose gift has been given.</summary>
    public static int Completed => Store switch
    {
        { CompleteStar3: 1 } => 3,
        { CompleteStar2: 1 } => 2,
        { CompleteStar1: 1 } => 1,
        _ => 0,
    };

    /// <summary>Decorations that are missing for the next star.</summary>
    public static int Missing => Math.Max(0, StarsFor(Completed + 1) - Store.TotalStars);

    /// <summary>How far the village has come on the way to its last star, from 0 to 1.</summary>
    public static float Progress => Math.Clamp((float)Store.TotalStars / StarsFor(Steps.Length), 0, 1);

    /// <summary>The next star has been reached and its gift waits.</summary>
    public static bool IsGiftDue => Completed < 3 && Store.TotalStars >= StarsFor(Completed + 1);

    /// <summary>How full a star is, counted from 0. One after the other fills up.</summary>
    public static float FillOf(int star)
    {
        var (completed, steps) = (Completed, Steps);
        if (star != completed)
        {
            return star < completed || Store.TotalStars >= StarsFor(steps.Length) ? 1 : 0;
        }
        var fill = (float)(Store.TotalStars - StarsFor(star)) / steps[star];
        return fill <= 0 ? 0 : Math.Clamp(fill, LeastFill, 1);
    }

    /// <summary>What comes with the next star.</summary>
    public static List<GameRewardItem> NextGift => Completed switch
    {
        0 => Row.Rewards_1,
        1 => Row.Rewards_2,
        _ => Row.Rewards_3,
    };

    /// <summary>Decorations up to so many stars. Tables that are delivered may ask for more than anybody can count.</summary>
    private static int StarsFor(int stars) => Steps.Take(stars).Aggregate(0, Amount.Plus);

    /// <summary>The gift of the next star has been given.</summary>
    public static void Complete()
    {
        switch (Completed)
        {
            case 0:
                Store.CompleteStar1 = 1;
                break;
            case 1:
                Store.CompleteStar2 = 1;
                break;
            default:
                Store.CompleteStar3 = 1;
                break;
        }
    }
}
