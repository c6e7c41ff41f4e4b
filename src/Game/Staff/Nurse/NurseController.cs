namespace Lumaren.Game;

/// <summary>Makes the nurse and keeps the list of stations that the player has sent her to, in the order of the taps.</summary>
public sealed partial class NurseController : Component
{
    /// <summary>The nurse's order in front of the room before her first step, by hospital.</summary>
    private static readonly Dictionary<int, int> s_firstOrder = new() { [2] = 29, [3] = 4 };

    private const int FirstOrderElsewhere = 6;

    public static NurseController Instance { get; private set; } = null!;

    /// <summary>Where the nurse stands when the level begins.</summary>
    public required SceneObject _PstartNurse;

    /// <summary>The points that the nurse can walk to.</summary>
    public required SceneObject[] _List_Point;

    /// <summary>The stretches between them.</summary>
    public required NodeConnection[] _ListConnection;

    public required NurseSetLayer _NurseSetLayer;

    /// <summary>The nurse.</summary>
    public NurseMovement nurseMovement = null!;

    protected override void OnCreate()
    {
        Instance = this;
        InsNurse();
    }

    /// <summary>Nobody has sent the nurse anywhere yet.</summary>
    public void LoadInfo()
    {
        intStart = 0;
        Forget();
    }

    /// <summary>The level begins anew.</summary>
    public void RestartNurse() => RemoveAllListPoint();

    public void NursePause() => nurseMovement.AniPause();

    public void LoadNursePause() => nurseMovement.AniMoveTo();

    /// <summary>Whether the nurse carries what was ordered.</summary>
    public bool GetHaveOrder(int idOrder) => nurseMovement._lstIDMedicine_Tray.AsSpan().Contains(idOrder);

    private void InsNurse()
    {
        var order = s_firstOrder.GetValueOrDefault(GameSetting.IDHospital, FirstOrderElsewhere);
        nurseMovement = new NurseMovement();
        Object.Add(new SceneObject("nurse")
        {
            new Figure("people", "nurse") { Order = order, Stands = true },
            nurseMovement,
            new PathfinderController(),
        }.At(_PstartNurse.Position));
    }
}
