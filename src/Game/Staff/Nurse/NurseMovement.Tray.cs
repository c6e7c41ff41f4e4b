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

    /// <summary>Puts an item into a place; 0 empties it. It comes from the station where she is, or goes there.</summary>
    private void SetTray(int index, int item)
    {
        var before = _lstIDMedicine_Tray[index];
        _lstIDMedicine_Tray[index] = item;
        anmin.Hide(s_slots[index]);
        if (_station is null)
        {
            ShowItem(index);
        }
        else if (PictureOf(item) is { } taken)
        {
            _effects.Catch(taken, _station.Look.Middle, () => ShowItem(index));
        }
        else if (PictureOf(before) is { } given)
        {
            _effects.Hand(given, _station.Look.Middle);
        }
    }

    private void ShowItem(int index)
    {
        if (PictureOf(_lstIDMedicine_Tray[index]) is { } picture)
        {
            anmin.Show(s_slots[index], picture);
        }
    }

    private static Picture? PictureOf(int item) => LocalPictures.Find($"items/{item}-carried");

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
