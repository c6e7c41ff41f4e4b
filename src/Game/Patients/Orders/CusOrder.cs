namespace Lumaren.Game;

/// <summary>
/// What a patient shows: patience and sickness while waiting, the wish for a doctor and for things while in bed, and what has
/// just been earned. Switched off, its object shows nothing at all.
/// </summary>
public sealed partial class CusOrder : Component
{
    // Places of the signs in pixels, from the feet of whoever stands and from the neck of whoever lies.
    private static readonly Vector2 s_besideHead = new(62, 130);
    private static readonly Vector2 s_besideBed = new(102, 59);
    private static readonly Vector2 s_besideEmergency = new(80, 70);
    private static readonly Vector2 s_emergencyPatience = new(2, 112);
    private static readonly Vector2 s_atCheckup = new(34, 172);

    /// <summary>At Rainford the air dryer stands above the checkup, at Fernwood somebody waits there: both have to be tapped in time.</summary>
    private static readonly Vector2 s_beforeCounter = new(48, 66);

    private static readonly Vector2 s_aboveHead = new(0, 190);
    private static readonly Vector2 s_abovePillow = new(0, 80);

    private readonly PatienceSign _waiting = new();
    private readonly OrderSign _doctor = new("Doctor");
    private readonly OrderSign _service = new("Order");
    private readonly OrderSign _checkup = new("Checkup");
    private readonly Earning _coins = new("Coins");
    private readonly Earning _goal = new("Goal");

    public CusObject _cus = null!;

    /// <summary>A doctor has been called.</summary>
    public bool isClickOderDoctor;

    /// <summary>The patient waits for a doctor to be called.</summary>
    public bool isOderDoctor;

    /// <summary>The coins for the place have been paid.</summary>
    public bool _isCheckAddCoin;

    /// <summary>The hint that a machine is busy is seen.</summary>
    public bool isCheckShowSuggest;

    /// <summary>Shown while the patient still brings a smile.</summary>
    public SceneObject objSmile => _waiting.Smile;

    /// <summary>The badge of the sickness.</summary>
    public SceneObject Badge => _waiting.Badge;

    /// <summary>Shown while the boost against impatience runs.</summary>
    public SceneObject EffBoot1 => _waiting.Song;

    /// <summary>Shown while the weather makes waiting harder.</summary>
    public SceneObject _imgWeather => _waiting.Cold;

    /// <summary>Shown while the patient is thirsty or drinks.</summary>
    public Icon _ShowOrderWater => _waiting.Thirst;

    private bool LiesInBed => (_cus.isSleep || _cus.isSoS) && !_cus.isOutBed;

    /// <summary>The signs of a new patient, to stand on the patient's own object.</summary>
    public static SceneObject Template(out CusOrder order)
    {
        order = new CusOrder();
        return new WorldCanvas("Signs", (0, 0), layer: Layer.Gameplay)
        {
            order,
            order._waiting,
            order._doctor,
            order._service,
            order._checkup,
            order._coins,
            order._goal,
        };
    }

    /// <summary>The ring of patience and its face.</summary>
    /// <param name="mood">How the patient bears the waiting.</param>
    /// <param name="left">What is left of the patience, from 0 to 1.</param>
    /// <param name="isUrgent">Nobody will leave sooner.</param>
    public void ShowPatience(Mood mood, float left, bool isUrgent = false)
    {
        _waiting.Show(mood, left);
        _waiting.SetUrgent(isUrgent);
    }

    protected override void OnCreate()
    {
        _waiting.At = s_besideHead;
        _waiting.Active = false;
        _waiting.Pressed = SetClickBBSos;
        _doctor.Pressed = PressDoctor;
        // The sign stands where the bed's screen is, so a tap on it is one on the bed.
        _service.Pressed = () => Bed.Shape.Pressed?.Invoke();
        _service.Clicked = () => Bed.Shape.Clicked?.Invoke();
        _checkup.Clicked = ClickBBCheckUp;
    }
}
