namespace Lumaren.Game;

// What boosts take off her hands.
public sealed partial class NurseMovement
{
    /// <summary>The bed that she is cleaning is clean at once.</summary>
    public void UsingBoostClearMachine() { }

    /// <summary>The helping robot serves what was examined or tested: records, samples and results leave the tray.</summary>
    public void NurseUseBootRobotService()
    {
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            if (_lstIDMedicine_Tray[i] is > 20 and not 22 and not 220)
            {
                SetTray(i, 0);
            }
        }
    }

    /// <summary>The record that she waited for at the desk is written.</summary>
    public void FinishMedicalRecords()
    {
        StandIdle();
        Release();
    }
}
