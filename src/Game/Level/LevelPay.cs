namespace Lumaren.Game;

/// <summary>
/// What a level earns while it is played, and what it pays when it is won, however it is played. The strip above the ward, the
/// signs beside patients and the screens after the level only show it.
/// </summary>
public static partial class LevelPay
{
    /// <summary>What has to be reached, in coins, patients, smiles or seconds: a goal for each star, or only one.</summary>
    public static IReadOnlyList<int> Goals => GameSetting.ModeGameplay is PlayKind.Level or PlayKind.Survival
        ? [GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3]
        : [GameSetting.GoalLevel];

    /// <summary>The boost that doubles all coins.</summary>
    private static int Factor => GameSetting.isUsingDoubleRevenue ? (int)BoostRewards.RowOf(BOOST_TYPE.DoubleRevenue).Effect : 1;

    /// <summary>A patient pays for a bed or for a robot's time. Whoever had to wait too long pays nothing.</summary>
    /// <returns>What pops up above the patient; so do the others.</returns>
    public static int PayForPlace(CusObject cus)
    {
        cus._CoinBed *= Factor;
        var paid = Earn(cus._CoinBed);
        if (GameSetting.Type == GoalType.Coins)
        {
            FollowGoal();
        }
        return paid;
    }

    /// <summary>A patient goes home healthy, and pays for all that was done and something on top.</summary>
    public static int PayForHealth(CusObject cus, int coins)
    {
        GameSetting._CusFinishOrder++;
        cus._CountCoinCus += coins;
        return PayForCare(cus);
    }

    /// <summary>A patient pays for all that was done, and may still need a bed.</summary>
    public static int PayForCare(CusObject cus)
    {
        cus._CountCoinCus *= Factor;
        var paid = Earn(cus._CountCoinCus);
        if (GameSetting.Type != GoalType.Smiles)
        {
            FollowGoal();
        }
        return paid;
    }

    /// <summary>A customer of the pharmacy pays for the things, and on top as much as everybody who goes home content.</summary>
    public static int PayForThings(int coins)
    {
        var paid = Earn((coins + GameSetting.CoinCusFinishBed) * Factor);
        GameSetting._CusFinishOrder++;
        GameSetting.totalSmile += GameSetting.Type == GoalType.Smiles && GameSetting.Mode is LevelMode.Patients or LevelMode.AgainstTheClock ? 1 : 0;
        FollowGoal();
        return paid;
    }

    public static void AddSmile()
    {
        GameSetting.totalSmile++;
        FollowGoal();
    }

    /// <summary>
    /// Tells how many goals are reached with so many coins, patients, smiles or seconds. Each after the first is worth a key, and so
    /// is an only goal.
    /// </summary>
    public static int Reach(int value)
    {
        var reached = value > 0 ? Goals.TakeWhile(goal => value >= goal).Count() : 0;
        var keys = GameSetting.ModeGameplay == PlayKind.Level ? reached - 1 : Math.Min(reached, 1);
        GameSetting.collectedKey = Math.Max(GameSetting.collectedKey, keys);
        return reached;
    }

    /// <summary>Counts coins.</summary>
    /// <returns>By how much they raise what the level is worth: some levels pay only a share. In the rush each is a point.</returns>
    private static int Earn(int coins)
    {
        var before = Coins;
        GameSetting._CoinCusFinish += coins;
        return GameSetting.ModeGameplay == PlayKind.Rush ? coins : Coins - before;
    }

    private static void FollowGoal()
    {
        Reach(GameSetting.Reached);
        UIGameplay.Instance?.SetTextComplete(GameSetting.Reached, updateUI: true);
    }
}
