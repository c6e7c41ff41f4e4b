/*
 * Fills the hospital's doctor list from its table, then compares how many doctors are due at the
 * present level with how many there are, and hires until the numbers match or nobody is left to
 * add.
 */
namespace Lumaren.Game;

public static partial class ConnectDB
{
    /// <summary>Which doctors come at which level; whoever is due and missing is hired now.</summary>
    public static void LoadInfoDoctor(int idHospital)
    {
        GameSetting._LoadInfoDoctor = [];
        var level = GameData.OnGetLevel();
        // The check fails for a delivered table that lacks this hospital or has fewer rows for it
        // than the built-in one.
        var hospitals = TableReader.Read<Dictionary<int, List<TableinfoDoctor>>>(
            "UnlockDoctor", (delivered, builtIn) => delivered.GetValueOrDefault(idHospital)?.Count >= builtIn[idHospital].Count);
        var rows = hospitals[idHospital];
        var (due, present) = (0, 0);
        for (var i = 0; i < rows.Count; i++)
        {
            var (row, speciality) = (rows[i], i + 1);
            GameSetting._LoadInfoDoctor.Add(i, new GameSetting.LoadInfoDoctor(row.ID, row.Lv_unlock, row.LevelUnlockBs));
            // Strictly below: a row with Lv_unlock 3 is first due at level 4.
            if (row.Lv_unlock < level)
            {
                if (GameData.GetDataDoctor(speciality).numDoctor == 0)
                {
                    GameData.SetDataDoctor(speciality, 0);
                }
                due++;
            }
            if (row.LevelUnlockBs < level)
            {
                due++;
            }
            present += GameData.GetDataDoctor(speciality).numDoctor;
        }
        // Second doctors go to specialities with exactly one, in row order: with 3 due and 2
        // present, one is added.
        for (var speciality = 1; speciality <= rows.Count && present < due; speciality++)
        {
            if (GameData.GetDataDoctor(speciality).numDoctor == 1)
            {
                GameData.SetDataDoctor(speciality, 0);
                present++;
            }
        }
    }
}
