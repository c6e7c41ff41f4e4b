/*
 * Reads the Patient_Unlock rows, each giving a number of looks for its Map, Hosp and Level.
 */
namespace Lumaren.Game;

/// <summary>When new patient looks appear.</summary>
public sealed class TableUnlockPatient
{
    public List<UnlockPatientData> datas = [];

    public static TableUnlockPatient LoadLocalCfg() => new() { datas = TableReader.ReadRows<UnlockPatientData>("Patient_Unlock") };
}
