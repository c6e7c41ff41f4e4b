/*
 * Holds one row of the BoostConfig table, which ConnectDB.LoadBoostData reads into dictBooster;
 * its texts start empty, not null.
 */
namespace Lumaren.Game;

/// <summary>A boost: price, strength, and when it opens.</summary>
public sealed class BoostItemData
{
    public int ID;
    public string Boost = "";
    public int LevelUnlock;
    public int Unlock;
    public int ID_Reward;
    public int NumReward;
    public int Price;
    public float Effect;
    public int TimeOfEffect;
    public int Pos;
    public string Note = "";
    public string I2_name = "";
    public string I2_infor = "";
}
