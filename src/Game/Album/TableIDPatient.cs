/*
 * Reads the Patient_ID rows into the list that PatientData.GetPatientData searches by ID.
 */
namespace Lumaren.Game;

/// <summary>All patient looks.</summary>
public sealed class TableIDPatient
{
    public List<IDPatientData> datas = [];

    public static TableIDPatient LoadLocalCfg() => new() { datas = TableReader.ReadRows<IDPatientData>("Patient_ID") };
}
