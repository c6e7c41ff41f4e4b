/*
 * Holds a level's row of data: to the limits and base goals of LevelRules it adds two more goal
 * triples, from which GoalRules.ApplyGoals picks by TypeDB 1 or 2.
 */
namespace Lumaren.Game;

/// <summary>A level: its kind, goals, weather and pace.</summary>
public sealed record TableGameplay : LevelRules
{
    public int Level;
    public int Cus;
    public List<float> Weather = [];
    public int Difficulty;
    public int DifficultLevel;
    public float SpeedCus;
    public float TimeFirstCus;
    public List<float> E_Plus = [];
    public List<float> E_Weather = [];
    public List<float> E_SpeedCus = [];
    public int Type1_Goal1;
    public int Type1_Goal2;
    public int Type1_Goal3;
    public int Type2_Goal1;
    public int Type2_Goal2;
    public int Type2_Goal3;
}
