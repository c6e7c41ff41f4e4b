namespace Lumaren.Game;

// What a patient pays. The signs above the head only show it.
public sealed partial class CusObject
{
    /// <summary>Pays for a bed, unless a robot was paid before, and asks for a doctor.</summary>
    internal void PayForBed()
    {
        int? paid = _CusOrder._isCheckAddCoin ? null : LevelPay.PayForPlace(this);
        _CusOrder.Run(_CusOrder.IEDelayShowObjCoinBed(paid));
    }

    /// <summary>Pays for being examined by a robot.</summary>
    private void PayForRobot()
    {
        var paid = LevelPay.PayForPlace(this);
        _CusOrder._isCheckAddCoin = true;
        _CusOrder.IEDelayShowObjCoinMedicalRobot(paid);
    }

    /// <summary>Pays for what a robot has found out. Whoever is healthy goes home, the others pay again when they do.</summary>
    private void PayForDiagnosis(bool isSick)
    {
        var paid = isSick
            ? LevelPay.PayForCare(this)
            : LevelPay.PayForHealth(this, GameConfigManager.Instance.tableGameConfig.RevenueFinishRoBot);
        _CusOrder.ShowObjCoinMedicalRobot(isSick, paid);
    }

    private void PayForStay()
    {
        var paid = LevelPay.PayForHealth(this, GameSetting.CoinCusFinishBed + (isSoS ? GameSetting.CoinCusFinishSos : 0));
        _CusOrder.ShowObjCoinFinishOrder(paid);
    }
}
