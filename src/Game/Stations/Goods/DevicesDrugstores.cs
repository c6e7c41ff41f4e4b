namespace Lumaren.Game;

/// <summary>The pharmacist's work: fills up the shelves from which the nurse has taken something, the emptiest first.</summary>
/// <param name="pharmacist">Who does it.</param>
/// <param name="shelves">The shelves with the place before each; among equally empty ones the first is served first.</param>
public sealed class DevicesDrugstores(Assistant pharmacist, params (TypeMedicine Shelf, Spot Place)[] shelves) : Component
{
    private TypeMedicine? _shelf;
    private Spot? _place;
    private bool _isThere;

    public static DevicesDrugstores Instance { get; private set; } = null!;

    /// <summary>The pharmacist stands at this shelf and fills it up.</summary>
    public bool IsFilling(TypeMedicine shelf) => _isThere && _shelf == shelf && shelf.IsShort;

    protected override void OnEnable() => Instance = this;

    protected override void OnDisable() => StopPouring();

    protected override void OnFrame()
    {
        pharmacist.IsFrozen = !GameSetting.IsRunning;
        if (GameSetting.isEndGame)
        {
            StopPouring();
        }
        if (!GameSetting.IsRunning)
        {
            return;
        }
        if (_shelf is not { IsShort: true })
        {
            ChooseShelf();
        }
        if (_place is not null && !_isThere && pharmacist.GoTo(_place, GameSetting.SpeedDoctorNPC))
        {
            _isThere = true;
            pharmacist.Show("WorkRight");
            // The shelves of Rainford and Fernwood are filled quietly.
            if (GameSetting.IDHospital is not (3 or 4))
            {
                AudioManager.PlaySound_pouring();
            }
        }
    }

    private void ChooseShelf()
    {
        StopPouring();
        (_shelf, _place) = (null, null);
        foreach (var (shelf, place) in shelves)
        {
            if (shelf.IsShort && (_shelf is null || shelf._Min < _shelf._Min))
            {
                (_shelf, _place) = (shelf, place);
            }
        }
        if (_shelf is null)
        {
            pharmacist.Rest();
        }
    }

    private void StopPouring()
    {
        if (_isThere)
        {
            _isThere = false;
            AudioManager.StopSound_pouring();
        }
    }
}
