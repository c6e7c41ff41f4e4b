/*
 * Reads the Patient_1 rows, on which PatientManager writes percentDone before sorting a copy.
 */
namespace Lumaren.Game;

/// <summary>The patient album.</summary>
public sealed class TablePatient
{
    public List<PatientItemData> datas = [];

    public static TablePatient LoadLocalCfg() => new() { datas = TableReader.ReadRows<PatientItemData>("Patient_1") };
}
