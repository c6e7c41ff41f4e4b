namespace Lumaren.Game;

// What the player has put into the village, or is about to.
public sealed partial class DecorateController
{
    /// <summary>While a decoration is offered, its card stands to its right.</summary>
    private static readonly Vector2 s_besideCard = new(2.1f, 0.35f);

    private readonly Dictionary<int, ItemDecorate> _standing = [];

    /// <summary>Everything that has been put here, in the order in which it came.</summary>
    public IReadOnlyCollection<ItemDecorate> lstItemDeco => _standing.Values;

    /// <summary>Lets the player look at a decoration where it would stand, and buy it.</summary>
    /// <param name="ID">Which one.</param>
    /// <param name="closed">Called when it is bought, or not wanted.</param>
    public void InitDecor(int ID, Action? closed = null)
    {
        if (ConnectDB.dictDecorate.TryGetValue(ID, out var row) && PlaceOf(ID) is not null)
        {
            UIController.Instance.InitUISelectDecor(row, closed);
        }
        else
        {
            closed?.Invoke();
        }
    }

    /// <summary>Puts a decoration into the village for a look, and lets the camera fly there.</summary>
    public void Show(int id)
    {
        if (Put(id) is { } item)
        {
            DisableAds();
            CallNurse(isAway: true);
            item.LoopZoom();
            CameraController.Instance?.ZoomInCam(item.Object.Position + s_besideCard);
        }
    }

    /// <summary>The nurse does not walk through the village while she is looking forward to a decoration beside its card.</summary>
    public void CallNurse(bool isAway) => Object.Find("nurse-0")?.Active = !isAway;

    /// <summary>Where a decoration stands, as the camera sees it.</summary>
    public Vector2 PositionOf(int id) => _standing.TryGetValue(id, out var item) ? item.Object.Position : Object.Position;

    /// <summary>Calls for the eye once more, as it is the player's now.</summary>
    public void Celebrate(int id) => _standing.GetValueOrDefault(id)?.LoopZoom();

    /// <summary>The player does not want it now: what lay there comes back.</summary>
    public void TakeBack(int id)
    {
        if (!DecorateManager.IsBought(id) && _standing.Remove(id, out var item))
        {
            item.Object.Destroy();
            Clear(id, isCleared: false);
        }
    }

    /// <summary>Everything that is the player's stands in its place.</summary>
    public void PlaceBought()
    {
        foreach (var id in ConnectDB.dictDecorate.Keys.Where(DecorateManager.IsBought))
        {
            Put(id);
        }
        Log.Info($"Decorations in the village: {_standing.Count}.");
    }

    private static Vector2? PlaceOf(int id) => ConnectDB.dictDecorate.GetValueOrDefault(id)?.Place ?? DecorationSheet.Current.PlaceOf(id);

    private ItemDecorate? Put(int id)
    {
        if (_standing.TryGetValue(id, out var there))
        {
            return there;
        }
        if (PlaceOf(id) is not { } place || DecorationSheet.Current.Make(id) is not { } thing)
        {
            Log.Error($"Decoration {id} has no place or no picture.");
            return null;
        }
        Object.Add(thing.At(place));
        Clear(id, isCleared: true);
        return _standing[id] = thing.Get<ItemDecorate>()!;
    }

    private void Clear(int id, bool isCleared)
    {
        foreach (var name in DecorationSheet.Current.ThingsBefore(id))
        {
            Object.Find(name)?.Active = !isCleared;
        }
    }
}
