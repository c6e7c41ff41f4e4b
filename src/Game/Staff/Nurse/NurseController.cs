namespace Lumaren.Game;

/// <summary>Makes the nurse and keeps the list of stations that the player has sent her to, in the order of the taps.</summary>
public sealed partial class NurseController : Component
{
    public static NurseController Instance { get; private set; } = null!;

    /// <summary>Where the nurse stands when the level begins.</summary>
    public required Spot _PstartNurse;

    /// <summary>The points that the nurse can walk to.</summary>
    public required SceneObject[] _List_Point;

    /// <summary>The stretches between them.</summary>
    public required NodeConnection[] _ListConnection;

    public required NurseSetLayer _NurseSetLayer;

    /// <summary>The room's own ways from station to station, if it has such.</summary>
    public NursePointHos _NursePointHos = new();

    /// <summary>Moving stairs, if the room has such.</summary>
    public StairAnimation? animThang;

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
        nurseMovement = new NurseMovement();
        Object.Add(new SceneObject("nurse")
        {
            new Figure("people", "nurse") { Order = _PstartNurse.Order, Stands = true },
            nurseMovement,
            new PathfinderController(),
        }.At(_PstartNurse.LocalPosition));
    }
}
