/*
 * Builds the object for one reward and gives its controller the group, tile and trail it animates;
 * the trail starts disabled, at the icon's place inside the tile.
 */
namespace Lumaren.Game;

public sealed partial class RewardEffectItemController
{
    internal static Box Template()
    {
        var item = new RewardEffectItemController { canvasGroup = new Group(), _tile = new Tile(null), _trail = new Trail { Width = 30, Enabled = false } };
        var trail = new Box("Trail", (0, 0)) { item._trail };
        item._tile.Add(trail);
        trail.Place = item._tile.Icon.Place;
        return new Box("Reward", Tile.Usual) { new Canvas { Layer = Layer.Popup }, item.canvasGroup, item, item._tile };
    }
}
