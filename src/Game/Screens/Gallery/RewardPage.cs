/*
 * Fills a grid with a tile for each reward type but NONE, read from the enum so that a new type
 * appears by itself, and ends with the locked large rocket.
 */
namespace Lumaren.Game;

/// <summary>Every reward as players see it.</summary>
internal static class RewardPage
{
    [Template("Gallery/Rewards")]
    internal static SceneObject Template()
    {
        var tiles = new Box("Tiles", size: (1500, 920)) { new Grid(Tile.Usual, (Tile.Gap, Tile.Gap)) };
        foreach (var reward in Enum.GetValues<REWARD_TYPE>().Where(static reward => reward != REWARD_TYPE.NONE))
        {
            // Avatars and frames are shown with ids 1 to 6, other rewards with id 1.
            for (var id = 1; id <= (reward is REWARD_TYPE.AVATAR or REWARD_TYPE.FRAME ? 6 : 1); id++)
            {
                tiles.Add(new Tile(reward, id));
            }
        }
        tiles.Add(new Tile(GameUtils.GetRewardIconLock(REWARD_TYPE.ROCKET, REWARD_SIZE.LARGE)));
        return tiles;
    }
}
