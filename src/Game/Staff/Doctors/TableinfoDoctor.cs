namespace Lumaren.Game;

/// <summary>A speciality and the levels after which its doctors are due.</summary>
public sealed class TableinfoDoctor
{
    public int ID;
    public int Lv_unlock;
    public int LevelUnlockBs;
}
