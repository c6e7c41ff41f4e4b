namespace Lumaren.Game;

// What she carries.
public sealed partial class NurseMovement
{
    private const int TrayTrack = 1;

    private static readonly string[] s_slots = ["item1", "item2", "item3", "item4"];

    /// <summary>The items on her tray by their place; 0 where nothing lies.</summary>
    public int[] _lstIDMedicine_Tray = [];

    /// <summary>Puts an item into the first free place; a full tray takes nothing.</summary>
    public bool InsMedicine(int ID_Medicine)
    {
        var place = Array.IndexOf(_lstIDMedicine_Tray, 0);
        if (place >= 0)
        {
            SetTray(place, ID_Medicine);
        }
        return place >= 0;
    }

    /// <summary>Puts an item into a place; 0 empties it.</summary>
    public void SetTray(int index, int item)
    {
        _lstIDMedicine_Tray[index] = item;
        if (item == 0)
        {
            anmin.ShowAsWorn(s_slots[index]);
        }
        else
        {
            anmin.Show(s_slots[index], Pictures.Get("items/" + item));
        }
    }

    /// <summary>What she carries is drawn with her; it needs no order of its own.</summary>
    public void SetLayerItemTray() { }

    private void ShowTray(bool shown)
    {
        if (shown && anmin.Playing(TrayTrack) is null)
        {
            anmin.Play(TrayTrack, "carry");
        }
        else if (!shown)
        {
            anmin.Stop(TrayTrack);
        }
    }
}
