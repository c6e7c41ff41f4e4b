namespace Lumaren.Game;

/// <summary>The village on its way from snowed in to complete, for pictures of it.</summary>
internal sealed class VillagePage : Component
{
    private readonly float _share;

    private VillagePage(float share) => _share = share;

    [Template("Gallery/VillageEmpty")]
    internal static SceneObject Empty() => new Box("Village") { new VillagePage(0) };

    [Template("Gallery/VillageHalf")]
    internal static SceneObject Half() => new Box("Village") { new VillagePage(0.5f) };

    [Template("Gallery/VillageComplete")]
    internal static SceneObject Complete() => new Box("Village") { new VillagePage(1) };

    /// <summary>Buys the decorations in the order in which they open.</summary>
    protected override void OnStart()
    {
        var all = ConnectDB.dictDecorate.Values;
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).TotalCard = all.Sum(static row => row.Star);
        foreach (var row in all.Take((int)(all.Count * _share)))
        {
            DecorateManager.Buy(row);
        }
        DecorateController.Instance!.PlaceBought();
        DecorateController.Instance.OfferSmiles();
    }
}
