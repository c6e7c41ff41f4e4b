namespace Lumaren.Game;

/// <summary>The service that sells products.</summary>
public interface IPurchases
{
    /// <summary>What a product costs; nothing for one that is not sold.</summary>
    ProductPrice? PriceOf(string product);

    /// <summary>
    /// Lets the player buy a product. <paramref name="finished"/> hears why it failed, or nothing when it is paid for; it may
    /// never be called.
    /// </summary>
    /// <param name="product">Its name at the store.</param>
    /// <param name="goods">What it holds.</param>
    /// <param name="finished">Hears how it went.</param>
    void Buy(string product, IReadOnlyList<GameRewardItem> goods, Action<string?> finished);
}
