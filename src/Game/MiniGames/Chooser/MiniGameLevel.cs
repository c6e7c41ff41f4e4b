namespace Lumaren.Game;

/// <summary>The list of all care levels, which is there while its tab is open.</summary>
public sealed class MiniGameLevel(Box items) : Component
{
    public static MiniGameLevel? Instance { get; private set; }

    /// <summary>The first level first.</summary>
    public List<ItemMiniGameLevel> lstItemLevel { get; } = [];

    protected override void OnEnable()
    {
        Instance = this;
        GameConfigManager.Instance.tableLevelMinigame.datas.ForEach(row =>
        {
            var item = new ItemMiniGameLevel(row);
            lstItemLevel.Add(item);
            items.Add(item.SetUI());
        });
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;
}
