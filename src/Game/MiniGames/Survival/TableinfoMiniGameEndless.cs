/*
 * Holds the numbers of an endless run as lists that start empty, so a record is not whole until
 * its stages have been filled in.
 */
namespace Lumaren.Game;

/// <summary>An endless run.</summary>
public sealed record TableinfoMiniGameEndless : LevelRules
{
    public List<float> E_TimeFirstCus = [];
    /// <summary>
    /// IsWhole wants at least three entries in this list and the next three, one for each stage.
    /// </summary>
    public List<float> E_SpeedCus = [];
    public List<float> E_TimeWait = [];
    public List<float> E_TimeInit = [];
    public List<float> E_Weather = [];
    /// <summary>
    /// IsWhole does not look at the lists of ways, which may be empty in a whole record.
    /// </summary>
    public List<float> E_ListCusWays0 = [];
    public List<float> E_ListTimeInitWay0 = [];
    public List<float> E_ListCusWays1 = [];
    public List<float> E_ListTimeInitWay1 = [];
    public List<float> E_ListCusWays2 = [];
    public List<float> E_ListTimeInitWay2 = [];
    public float E_Ratio;

    /// <summary>It says when patients come, and how each of its three stages goes.</summary>
    public bool IsWhole => E_TimeFirstCus.Count > 0
        && Array.TrueForAll([E_SpeedCus, E_TimeWait, E_TimeInit, E_Weather], static stages => stages.Count >= 3);
}
