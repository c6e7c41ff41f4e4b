using Lumaren.Play.Players;

namespace Lumaren.Play.Balancing;

/// <summary>Somebody plays his next level again and again, until it is won.</summary>
internal static class Retries
{
    /// <summary>Each attempt is one result; the last one is won, unless whoever reads them stops before.</summary>
    /// <param name="progress">What the player has reached; it goes on here.</param>
    /// <param name="habits">How he plays.</param>
    /// <param name="buyer">What he does with his coins.</param>
    /// <param name="chance">The same one gives the same games.</param>
    public static IEnumerable<LevelResult> Play(PreferenceStore progress, Habits habits, Buyer buyer, Random chance)
    {
        while (true)
        {
            var game = HeadlessGame.Start(chance.Next(), progress);
            GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(GameSetting.IDHospital);
            Shopping.Buy(buyer, chance);
            HeartController.SetNumHeart(HeartController.GetMaxHeart());
            using var level = new LevelGame(game, habits, chance.Next());
            var result = level.Finish();
            yield return result;
            if (result.IsWon)
            {
                yield break;
            }
        }
    }
}
