namespace Lumaren.Game;

/// <summary>The list of all care levels, which is there while its tab is open.</summary>
public sealed class MiniGameLevel(Box items) : OneInScene<MiniGameLevel>
{
    /// <summary>The first level first.</summary>
    public List<ItemMiniGameLevel> lstItemLevel { get; } = [];

    protected override void OnEnable()
    {
        ItemMiniGameData? before = null;
        foreach (var row in GameConfigManager.Instance.tableLevelMinigame.datas)
        {
            var item = new ItemMiniGameLevel(row);
            lstItemLevel.Add(item);
            items.Add(item.SetUI(before));
            before = MiniGameScenes.HasLevel(MiniGameTab.Care, row.ID) ? row : before;
        }
    }
}
