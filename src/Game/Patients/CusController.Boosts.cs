namespace Lumaren.Game;

// What helps all patients at once.
public sealed partial class CusController
{
    /// <summary>Lets the robot boost begin, unless nobody asks for anything.</summary>
    /// <param name="SpawnPos">Where the robots start.</param>
    /// <param name="callBack">Spends the boost.</param>
    public void UseBootRobotService(Vector2 SpawnPos, Action callBack) { }

    /// <summary>Robots serve all that patients ask for.</summary>
    public void LoadUseBootRobotService(Vector2 SpawnPos) { }

    /// <summary>Gives everybody new patience, in percent of the full one.</summary>
    public void UseNMP(int percent) { }
}
