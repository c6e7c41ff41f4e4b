namespace Lumaren.Game;

/// <summary>Leads from a few products to all of them.</summary>
public sealed class MoreTile() : GoodsTile(
    "More", Pictures.Get("shop/pack-3"), null, "", new("Shop/More", ButtonColour.Blue, size: ButtonSize) { Name = "More", Tapped = static () => StoreController.Instance?.UpdateUIFull(StoreTab.Coins) });
