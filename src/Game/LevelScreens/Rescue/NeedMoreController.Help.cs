namespace Lumaren.Game;

// What a second chance does.
public sealed partial class NeedMoreController
{
    /// <summary>The level goes on, with so many seconds or patients more, or so much of all patience back.</summary>
    private void Help(int amount)
    {
        var (level, ward) = (GameController.Instance!, CusController.Instance);
        _isOver = true;
        Deeds.BoostUsed(Boost);
        switch (dguType)
        {
            case DGU_TYPE.PATIENCE:
                GameSetting._CusOut = false;
                ward.UseNMP(amount);
                break;
            case DGU_TYPE.NSC:
                GameSetting._CusTrash = false;
                ward.UseNMP(amount);
                break;
            case DGU_TYPE.NMT:
                level._TimePlay += amount;
                break;
            case DGU_TYPE.NMC:
                GameSetting.Cus += amount;
                break;
        }
        ward._timeCus = 0;
        if (dguType != DGU_TYPE.PATIENCE)
        {
            // The next patient comes at once.
            ward._timeCreateCus = 0;
        }
        GameSetting.isEndGame = false;
        level.ResumeGame();
        OnHide(false);
    }

    /// <summary>Paid chances are reported with the level; and a patient held back has not been lost.</summary>
    private void CountUse()
    {
        switch (dguType)
        {
            case DGU_TYPE.PATIENCE:
                GameSetting.hadCusOut = false;
                GameController.numUsingPatience++;
                break;
            case DGU_TYPE.NMT:
                GameController.numUsingNMT++;
                break;
            case DGU_TYPE.NMC:
                GameController.numUsingNMC++;
                break;
            default:
                GameController.numUsingChance++;
                break;
        }
    }
}
