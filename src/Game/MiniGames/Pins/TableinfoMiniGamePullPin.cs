/*
 * Holds one level's settings as plain fields; the lists start empty, and record equality compares
 * them by reference, not by content.
 */
namespace Lumaren.Game;

/// <summary>A level of the pull-the-pin game.</summary>
public record TableinfoMiniGamePullPin
{
    public int Level;
    public int LevelMode;
    public int ModePin;
    public int Goal;
    public int NumReal;
    public int NumFake;
    public List<int> ListIDReward = [];
    public List<int> NumReward = [];
    public List<float> ListBonusReward = [];
    public float SpeedRandom;
    public int StateOnOff;
    public int PlusSpeed;
    public int TypeWin;
}
