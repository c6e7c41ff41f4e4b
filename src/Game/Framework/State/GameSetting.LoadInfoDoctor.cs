namespace Lumaren.Game;

public static partial class GameSetting
{
    /// <summary>A speciality and the levels after which its first and second doctor are due.</summary>
    public sealed record LoadInfoDoctor(int ID, int Lv_UnlockBs, int LevelUnlockBs);
}
