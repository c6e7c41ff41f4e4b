namespace Lumaren.Game;

/// <summary>
/// Teaches the game by doing: it runs one lesson at a time, step by step. A step waits until the game has come to what it is
/// about, shows that with light, hand and a few words, and ends with the player's answer. Every scene with lessons has its own.
/// </summary>
public sealed partial class TutorialManage : OneInScene<TutorialManage>
{
    /// <summary>The lessons of the ward that is played, and those of the map.</summary>
    public static List<DataTutorialGamePlay> TutorialGamePlay = [];
    public static List<DataTutorialMap> TutorialMap = [];

    /// <summary>The steps of the running lesson.</summary>
    public static List<ItemStepTutorial> ListTutorial = [];

    /// <summary>A lesson has begun and not come to its end.</summary>
    public static bool HaveTutorials;

    public TutorialTarget tutorialTarget = null!;
    public TutorialConversation tutorialConversation = null!;

    /// <summary>Keeps all taps from the game.</summary>
    public Box objBlock = null!;

    /// <summary>The player's first star, before it flies to its counter.</summary>
    public Icon objStar = null!;

    public Canvas objCanvas = null!;

    /// <summary>Hides all of it.</summary>
    public Group Sight { get; } = new();

    /// <summary>Arrivals, patience and the clock stand still for the lesson.</summary>
    public bool isTutorial;

    /// <summary>The step has chosen what the first patient asks for.</summary>
    public bool isOrder;

    /// <summary>The nurse waits for the lesson.</summary>
    public bool isMoveNurse;

    /// <summary>A lesson runs.</summary>
    public bool hasTutorial;

    public bool isCanDragCus;

    /// <summary>The hand that helps whoever hesitates may show between two steps.</summary>
    public bool isCanShowAutoHand;

    /// <summary>The lesson belongs to the map.</summary>
    public bool isTutorialsMap;

    public int idStep;
    public int _typeShow = 1;
    public string KeySaveTut = "";

    /// <summary>What a tap beside the lit places does.</summary>
    public Action? action;

    /// <summary>Whoever started the lesson goes on with this.</summary>
    public Action? FinishAction;

    /// <summary>Arrivals, patience and the clock stand still for a lesson.</summary>
    public static bool HoldsLevel => Instance is { isTutorial: true };

    private ItemStepTutorial? CurrentStep => idStep >= 0 && idStep < ListTutorial.Count ? ListTutorial[idStep] : null;

    private static CusController? Ward => ManagerHospital.Instance is null ? null : CusController.Instance;

    /// <summary>Whether something has been learnt, shown or taken: a mark that many features share.</summary>
    public static bool HasTutorial(string _key) => DataManager.Instance.GetTutorial(_key) != 0;

    public static void SetTutorial(string _key, int _state) => DataManager.Instance.SetTutorial(_key, _state);

    /// <summary>Marks all lessons as done, for games whose player knows everything.</summary>
    public static void LearnAll()
    {
        IEnumerable<DataTutorial> ward = Enumerable.Range(1, MapScene.Count).SelectMany(static hospital => TableReader.Read<List<DataTutorialGamePlay>>($"Tutorials{hospital}"));
        foreach (var lesson in ward.Concat(TableReader.Read<List<DataTutorialMap>>("TutorialsMap")))
        {
            SetTutorial(lesson.KeySaveTut, 1);
        }
        foreach (var boost in s_boosts.Values)
        {
            SetTutorial(boost, 1);
        }
    }

    protected override void OnEnable() => World.Current.Input.Arrived += Hear;

    protected override void OnDisable() => World.Current.Input.Arrived -= Hear;

    /// <summary>Taps that the lesson keeps from the game have an answer of their own.</summary>
    private void Hear(InputEvent input)
    {
        if (input is PointerEvent { Action: PointerAction.Press } && !objBlock.Active)
        {
            _tap = Pointer.WorldPosition;
        }
    }

    /// <summary>A hint about the map or its screens makes room for whatever the player opens instead, a level too, and comes back with the map.</summary>
    protected override void OnLateFrame()
    {
        Sight.TakesTaps = !((Ward is null || IsHint) && hasTutorial && !objBlock.Active && (IsCovered || UIController.Instance.isLoadingScene));
        Sight.Opacity = Sight.TakesTaps ? 1 : 0;
    }
}
