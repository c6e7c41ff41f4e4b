/*
 * Shows a row of photos with its gift, drawn from the table's row and from flags in the
 * achievement store: one for each moment, one for the claimed gift. SetUI builds the whole content
 * from these, at first in the constructor and again after a claim. Unlock only sets a flag, so a
 * row already on screen does not change by it.
 */
namespace Lumaren.Game;

/// <summary>A row of memories: photos of great moments, and a gift as soon as none is missing.</summary>
public sealed class MemoryItemController : Box
{
    private readonly MemoryItemData data;

    public MemoryItemController(MemoryItemData row) : base("MemoryItem", (860, 346))
    {
        data = row;
        SetUI();
    }

    private static DataAchievement Store => DataManager.GetDataModel().achievement;

    private bool IsClaimed => Store.GetInt("progress_memory" + data.ID, 0) != 0;

    [Template("Gallery/Memories")]
    internal static SceneObject Template()
    {
        // The flags come first, because the constructor below already draws the photos.
        Unlock(1);
        Unlock(2);
        return new Box("Memories") { new MemoryItemController(GameConfigManager.Instance.tableMemory.datas[0]) };
    }

    /// <summary>The moment has come: its photo lies in the album.</summary>
    public static void Unlock(int memory) => Store.SetInt("unlocked_memory" + memory, 1);

    /// <summary>Shows which moments have come, and whether the gift can be taken.</summary>
    public void SetUI()
    {
        // The old content has to go first, or the redraw after a claim would lie on top of it.
        UIUtils.Destroy(this);
        Add(new Frame("upgrades/card", (80, 80)));
        foreach (var (place, id) in data.ListMemory.Index())
        {
            // Photos start at 32, 228, 424 and so on. Each is 172 wide, which leaves 24 between
            // them.
            var x = 32 + place * 196;
            Add(new AlbumPhoto(IsUnlocked(id) ? new Icon($"achievements/memory-{id}", 130, at: (0, 6)) : null, Palette.Sky) { At = new(x, 28) });
            Add(new Caption("Memories/Content" + id, Lettering.Small, (184, 64), at: (x - 6, -124), anchor: Anchor.Left, align: Anchor.Top));
        }
        // Only the first gift is pictured, though a claim gives the whole list. The list must not
        // be empty.
        Add(new Tile((REWARD_TYPE)data.Rewards[0].type, data.Rewards[0].quantity, at: (-64, 40), anchor: Anchor.Right));
        if (IsClaimed)
        {
            Add(new Icon("ui/check", 84, at: (-80, -80), anchor: Anchor.Right));
        }
        else
        {
            var claim = new PushButton("Common/Claim", size: (200, 80), at: (-22, 38), anchor: Anchor.BottomRight) { Tapped = OnClickBtnClaim };
            // The button is there from the start, but can't be used until the last photo has come.
            claim.Button.Interactable = data.ListMemory.TrueForAll(IsUnlocked);
            Add(claim);
        }
    }

    private static bool IsUnlocked(int memory) => Store.GetInt("unlocked_memory" + memory, 0) == 1;

    private void OnClickBtnClaim()
    {
        GameUtils.SaveListGameRewardItem(data.Rewards, "Reward_MemoryItem", TYPE_ECONOMY.EARN, "Reward_MemoryItem", raiseEvents: true);
        // The flag must be set before SetUI, which reads it to put the check mark in the button's
        // place.
        Store.SetInt("progress_memory" + data.ID, 1);
        SetUI();
    }
}
