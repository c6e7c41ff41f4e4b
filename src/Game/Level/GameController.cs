namespace Lumaren.Game;

/// <summary>Runs a level from its first patient to its result.</summary>
public sealed partial class GameController : Component
{
    /// <summary>Per cent off the stay in bed, won with an advertisement.</summary>
    public static float timePTAds;

    /// <summary>Seconds more of patience, won with an advertisement.</summary>
    public static float timeCusAds;

    /// <summary>Per cent that the nurse is faster, won with an advertisement.</summary>
    public static float speedAds;

    public static GameController? Instance { get; private set; }

    /// <summary>Begins the level.</summary>
    public void PlayGame()
    {
        CusController.SetDataNewPatient();
        CusController.Instance.LoadPatience();
        DevicesController.Instance.LoadLevelUp();
        DoctorController.Instance.LoadInfo();
        GameSetting.isEndGame = GameSetting.isPauseGame = false;
        GameSetting.isPlayGame = true;
    }

    /// <summary>A patient was tapped and there is no bed: says why.</summary>
    public void CheckShowNotBed() { }

    /// <summary>Says that the nurse came to an empty shelf.</summary>
    public void Unfinished() { }

    /// <summary>Says that the nurse's tray is full.</summary>
    public void NotTray() { }

    protected override void OnEnable()
    {
        Instance = this;
        CusController.Instance.LoadInfo();
    }

    protected override void OnStart() => PlayGame();

    protected override void OnDestroy() => Instance = null;
}
