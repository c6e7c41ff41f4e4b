namespace Lumaren.Game;

// What she carries.
public sealed partial class NurseMovement
{
    private const int TrayTrack = 1;

    private static readonly string[] s_slots = ["item1", "item2", "item3", "item4"];

    /// <summary>The items on her tray by their place; 0 where nothing lies.</summary>
    public int[] _lstIDMedicine_Tray = [];

    private bool HasRoom => Array.IndexOf(_lstIDMedicine_Tray, 0) >= 0;

    /// <summary>Puts an item into the first free place; a full tray takes nothing.</summary>
    private bool InsMedicine(int ID_Medicine)
    {
        var place = Array.IndexOf(_lstIDMedicine_Tray, 0);
        if (place >= 0)
        {
            SetTray(place, ID_Medicine);
        }
        return place >= 0;
    }

    /// <summary>Takes an item off the tray; false if she does not carry it.</summary>
    private bool TakeOff(int item)
    {
        var place = Array.IndexOf(_lstIDMedicine_Tray, item);
        if (place >= 0)
        {
            SetTray(place, 0);
        }
        return place >= 0;
    }

    private void EmptyTray(Predicate<int> goes)
    {
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            if (goes(_lstIDMedicine_Tray[i]))
            {
                SetTray(i, 0);
            }
        }
    }

    /// <summary>Puts an item into a place; 0 empties it.</summary>
    private void SetTray(int index, int item)
    {
        _lstIDMedicine_Tray[index] = item;
        if (Pictures.Find($"items/{item}-carried") is { } picture)
        {
            anmin.Show(s_slots[index], picture);
        }
        else
        {
            anmin.Hide(s_slots[index]);
        }
    }

    private void ShowTray(bool shown)
    {
        if (!shown)
        {
            anmin.Stop(TrayTrack);
        }
        else if (anmin.Playing(TrayTrack) is null)
        {
            anmin.Play(TrayTrack, "carry");
        }
    }
}
