using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Balancing;

/// <summary>Somebody plays all levels of a hospital one after the other, each until it is won, and buys in his own way.</summary>
/// <param name="First">Its first level.</param>
/// <param name="Last">Its last one.</param>
/// <param name="Seed">The same seed gives the same career.</param>
/// <param name="Buyer">What he does with his coins.</param>
internal sealed record Career(int Hospital, int First, int Last, int Seed, Buyer Buyer) : IJob<CareerResult>
{
    /// <summary>Whoever has lost a level so often passes it all the same, so that the rest can be judged too.</summary>
    private const int MostAttempts = 8;

    public IEnumerable<CareerResult> Do()
    {
        var chance = new Random(Seed);
        var progress = new PreferenceStore();
        using (HeadlessGame.Start(Seed, progress))
        {
            GameSetting.IDHospital = Hospital;
            DataManager.Instance.GetDataWorldmap(1).Level = First;
        }
        int[] attempts = [.. Enumerable.Range(First, Last - First + 1).Select(level => Win(level, progress, chance))];
        yield return new CareerResult(attempts, CountGems(progress));
    }

    private static int CountGems(PreferenceStore progress)
    {
        using var game = HeadlessGame.Start(progress: progress);
        var player = DataManager.GetDataModel();
        var gems = player.currency.CurrentGem;
        foreach (var row in GameConfigManager.Instance.tableAchievement.datas)
        {
            while (AchievementManager.CanClaim(row))
            {
                gems += row.ListGemReward[AchievementManager.RecordOf(row).Level];
                player.achievement.AddLevel(row.ID);
            }
        }
        return gems;
    }

    /// <returns>How many attempts it has taken.</returns>
    private int Win(int level, PreferenceStore progress, Random chance)
    {
        var attempts = Retries.Play(progress, Habits.Person, Buyer, chance).Take(MostAttempts).ToList();
        if (attempts[^1].IsWon)
        {
            return attempts.Count;
        }
        using (HeadlessGame.Start(progress: progress))
        {
            DataManager.Instance.GetDataWorldmap(1).Level = level + 1;
        }
        return int.MaxValue;
    }
}
