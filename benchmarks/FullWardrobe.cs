namespace Lumaren.Benchmarks;

/// <summary>All outfits there are. The nurse wears something of four of them, as much as she ever can.</summary>
internal static class FullWardrobe
{
    /// <summary>Gives them to the player of the present game.</summary>
    public static void Open()
    {
        var wardrobe = DataManager.GetDataModel().fashion;
        foreach (var kind in FashionKind.All)
        {
            var parts = kind.Parts.Keys.Order().ToArray();
            Array.ForEach(parts, part => wardrobe.AddFashion(part, kind.Type));
            kind.Wear(wardrobe, parts[^(kind.Place + 1)]);
        }
    }
}
