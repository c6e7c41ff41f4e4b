namespace Lumaren.Game;

// Records, samples and their results, heart curves.
public sealed partial class NurseMovement
{
    /// <summary>More than this a lab does not take in.</summary>
    private const int FullLab = 4;

    /// <summary>The record that she waited for is written.</summary>
    public void FinishMedicalRecords()
    {
        if (_station is DevicesMedicalRecord && isNurseBusy)
        {
            Release();
        }
    }

    /// <summary>Writes the record that a patient waits for. The desk lets her go when it is done.</summary>
    private void LoadMedicalRecord(DevicesMedicalRecord desk)
    {
        if (!desk._isWork)
        {
            WaitForIt();
        }
        else if (InsMedicine(desk.Id_Medicine))
        {
            isNurseBusy = true;
            SetAnim(GameSetting.IDHospital == 4 ? "work3" : "work2");
            desk.StartMedicalRecord();
        }
        else
        {
            RefuseFullTray();
        }
    }

    /// <summary>Hands in all samples for this lab, and takes as many results as her tray holds.</summary>
    private IEnumerator<Wait> TakeSamplesForTesting(DevicesLab lab)
    {
        isNurseBusy = true;
        TurnTo(lab);
        yield return LevelTime.Seconds(0.1f);
        if (lab._isWork)
        {
            Despair();
            yield break;
        }
        var isServed = lab.Lst_IDMedicine.Count <= FullLab && lab.Lst_IdOrder.Count <= FullLab && HandInSamples(lab);
        var results = lab.Lst_IDMedicine.FindAll(static result => result != 0);
        foreach (var result in results)
        {
            if (InsMedicine(result))
            {
                isServed = true;
                lab.ResetQTest(result);
            }
        }
        if (isServed)
        {
            Finish(0.1f);
        }
        else if (results.Count > 0)
        {
            RefuseFullTray();
        }
        else
        {
            WaitForIt();
        }
    }

    private bool HandInSamples(DevicesLab lab)
    {
        var isServed = false;
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            var item = _lstIDMedicine_Tray[i];
            if (lab.IsSample(item))
            {
                SetTray(i, 0);
                lab.HandIn(item);
                isServed = true;
            }
        }
        return isServed;
    }

    private IEnumerator<Wait> TakeECG(DevicesECG scanner)
    {
        if (!scanner._isFinish)
        {
            Despair();
            yield break;
        }
        if (!HasRoom)
        {
            RefuseFullTray();
            yield break;
        }
        TurnTo(scanner);
        yield return LevelTime.Seconds(0.1f);
        InsMedicine(scanner.id_Medicine);
        scanner.NurseTakeDevicesECG();
        Finish(0.1f);
    }
}
