namespace Lumaren.Game;

/// <summary>One of the four kinds of things that the nurse wears.</summary>
/// <param name="Place">Its place among the lists of the wardrobe.</param>
/// <param name="Worn">The number of the part that she wears.</param>
/// <param name="Wear">Puts on another one.</param>
public sealed record FashionKind(int Place, Func<DataFashion, int> Worn, Action<DataFashion, int> Wear)
{
    public const int Hair = 0;
    public const int Body = 1;
    public const int Shoes = 2;
    public const int Accessory = 3;

    public static readonly IReadOnlyList<FashionKind> All =
    [
        new(Hair, static store => store.currentHead, static (store, id) => store.currentHead = id),
        new(Body, static store => store.currentBody, static (store, id) => store.currentBody = id),
        new(Shoes, static store => store.currentShoes, static (store, id) => store.currentShoes = id),
        new(Accessory, static store => store.currentAccessory, static (store, id) => store.currentAccessory = id),
    ];

    /// <summary>The number by which tables and saves call it.</summary>
    public int Type => Place + 1;

    public Dictionary<int, TableFashion> Parts => ConnectDB.GetTableFashion(Type)!;
}
