namespace Lumaren.Game;

// What a patient pays. The signs above the head only show it.
public sealed partial class CusObject
{
    /// <summary>Pays for a bed, unless a robot was paid before, and asks for a doctor.</summary>
    internal void PayForBed()
    {
        var isDue = !_CusOrder._isCheckAddCoin;
        if (isDue)
        {
            LevelPay.PayForPlace(this);
        }
        _CusOrder.Run(_CusOrder.IEDelayShowObjCoinBed(isDue));
    }

    /// <summary>Pays for being examined by a robot.</summary>
    private void PayForRobot()
    {
        LevelPay.PayForPlace(this);
        _CusOrder._isCheckAddCoin = true;
        _CusOrder.IEDelayShowObjCoinMedicalRobot();
    }

    /// <summary>Pays for what a robot has found out. Whoever is healthy goes home, the others pay again when they do.</summary>
    private void PayForDiagnosis(bool isSick)
    {
        if (isSick)
        {
            LevelPay.PayForCare(this);
        }
        else
        {
            LevelPay.PayForHealth(this, GameConfigManager.Instance.tableGameConfig.RevenueFinishRoBot);
        }
        _CusOrder.ShowObjCoinMedicalRobot(isSick);
    }

    private void PayForStay()
    {
        LevelPay.PayForHealth(this, GameSetting.CoinCusFinishBed + (isSoS ? GameSetting.CoinCusFinishSos : 0));
        _CusOrder.ShowObjCoinFinishOrder();
    }
}
