/*
 * A row of the "MinigameEndless" table, which ConnectDB.LoadInfoMiniGameEndless looks up by number
 * for GameSetting.SurvivalRow; a number without a row leaves the former one in place.
 */
namespace Lumaren.Game;

/// <summary>An endless run.</summary>
public sealed class TableinfoMiniGameEndless
{
    public int Mode;
    public int Type;
    public int Condition1;
    public int Condition2;
    public int Time;
    public int Goal1;
    public int Goal2;
    public int Goal3;
    /// <summary>
    /// The lists start empty, so a new row can be enumerated without null checks.
    /// </summary>
    public List<float> E_TimeFirstCus = [];
    public List<float> E_SpeedCus = [];
    public List<float> E_TimeWait = [];
    public List<float> E_TimeInit = [];
    public List<float> E_Weather = [];
    public List<float> E_ListCusWays0 = [];
    public List<float> E_ListTimeInitWay0 = [];
    public List<float> E_ListCusWays1 = [];
    public List<float> E_ListTimeInitWay1 = [];
    public List<float> E_ListCusWays2 = [];
    public List<float> E_ListTimeInitWay2 = [];
    public float E_Ratio;
}
