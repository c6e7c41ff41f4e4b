/*
 * Lists what the villagers' boxes give for an ad, one tile for each table row after the first.
 */
namespace Lumaren.Game;

/// <summary>Everything that can be in the boxes of villagers.</summary>
public sealed class InfoAdsMapController : PopWindowsBase
{
    [Template("Prefabs/UI/Map/UIInfoAdsMap")]
    internal static SceneObject Template()
    {
        // Row 0 is the free gift, which RandomAdsController hands out without a draw.
        var prizes = GameConfigManager.Instance.tableRewardAdsmap.datas.Skip(1).Select(static row => new PrizeTile(row.Rewards));
        return new PopupScreen(new InfoAdsMapController(), new Card("LuckyBox/Info", (900, 500)) { new PrizeGrid(prizes, at: (0, -22)) });
    }
}
