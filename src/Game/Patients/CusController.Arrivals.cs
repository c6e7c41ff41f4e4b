namespace Lumaren.Game;

// When patients come, and who. They come in waves.
public sealed partial class CusController
{
    /// <summary>Patients of the present wave, and whether it is the first or the second kind of wave.</summary>
    private int _inWave;
    private int _wave;

    /// <summary>How many have come in waves.</summary>
    private int _arrived;

    /// <summary>Seconds since the last patient came.</summary>
    public float _timeCus;

    /// <summary>After how many seconds the next one does.</summary>
    public float _timeCreateCus;

    /// <summary>The next patient comes as soon as there is a place.</summary>
    public bool autoInitcus;

    /// <summary>How many come in a wave; with two numbers, waves alternate.</summary>
    public List<float> ListCusWays = [];

    /// <summary>Seconds between the patients of a wave.</summary>
    public List<float> ListTimeInitWay = [];

    /// <summary>Lets a patient in. Whoever could not come does not count and is tried again.</summary>
    public bool InsCus()
    {
        if (TakeLook() is not { } look)
        {
            return false;
        }
        SetPoint(Welcome(look));
        return true;
    }

    /// <summary>Lets in whom a tutorial needs: already at a place, or in bed.</summary>
    /// <param name="IdOrder">What is asked for first, or 0 for any order of the level.</param>
    /// <param name="ListOrder">What a group of things consists of, if that is not left to chance.</param>
    /// <param name="isOrderDoctor">Whether a doctor comes at once to the one in bed.</param>
    public void InitCusTutorials(bool onBed, int IdOrder, List<int>? ListOrder, bool isOrderDoctor)
    {
        if (TakeLook() is not { } look)
        {
            return;
        }
        var cus = Welcome(look);
        cus.RandomOrderCus(cus.LstOrder1, IdOrder, ListOrder);
        _orders.Take(IdOrder);
        SetPoint(cus);
        cus.SkipWalk();
        if (onBed)
        {
            cus.SetCusOnBed(isOrderDoctor);
        }
    }

    /// <summary>Settles whether the next patient is sick (0) or wants a checkup (1).</summary>
    public void AddTypeCusTut(int idOrder) => _deck.AddTypeCusTut(idOrder);

    /// <summary>Makes the next patient, who stands before the door.</summary>
    /// <param name="isSos">An ambulance brings the patient, who needs no place to wait.</param>
    private CusObject Welcome(IDPatientData look, bool isSos = false)
    {
        var cus = World.Place(PatientTemplate.Make(look).At(_pointIns.LocalPosition), Object).Get<CusObject>()!;
        watchAdsNMC = false;
        cus.Index = ++MaxCusInit;
        cus._animation.Order = LayerCusInts;
        _ListCus.Add(cus);
        _deck.Deal(cus, isSos);
        if (_deck.IsEmpty)
        {
            MakeDeck();
        }
        cus.LoadInfoOrder();
        if (!isSos)
        {
            MinCusInit++;
            MarkNewLook(cus);
        }
        AppAnalytics.TrackPatient("CusInit", cus.Index);
        return cus;
    }

    private void InitCus()
    {
        if (GameSetting.Mode == LevelMode.Patients && MaxCusInit >= GameSetting.Cus)
        {
            return;
        }
        _timeCus += Clock.Delta;
        // Whoever would have come during a lesson comes right after it, unless nobody else is here.
        if ((!TutorialManage.HoldsLevel || _ListCus.Count == 0) && (_timeCus >= _timeCreateCus || autoInitcus) && MinCusInit < Point_Cus)
        {
            autoInitcus = false;
            _timeCus = 0;
            if (InsCus())
            {
                _arrived++;
                _timeCreateCus = NextGap();
            }
        }
    }

    /// <summary>Seconds until the next patient: few within a wave, more between two.</summary>
    private float NextGap()
    {
        if (++_inWave < ListCusWays[_wave % ListCusWays.Count])
        {
            return ListTimeInitWay[0];
        }
        _inWave = 0;
        _wave = 1 - _wave;
        return GameSetting.TimeInit;
    }
}
