namespace Lumaren.Game;

// What a patient has just paid: shown above the head, and counted with it.
public sealed partial class CusOrder
{
    private const int DoubleCoinsBoost = 9;

    private Vector2 AboveHead => LiesInBed ? s_abovePillow : s_aboveHead;

    /// <summary>The boost that doubles all coins.</summary>
    private static int Factor => GameSetting.isUsingDoubleRevenue ? (int)ConnectDB.dictBooster[DoubleCoinsBoost].Effect : 1;

    /// <summary>The coins for getting a bed; the wish for a doctor follows.</summary>
    public IEnumerator<Wait> IEDelayShowObjCoinBed()
    {
        Object.Active = true;
        if (_isCheckAddCoin)
        {
            ShowOrderDoctor();
            yield break;
        }
        PayForPlace();
        if (_cus.isSoS)
        {
            SetShowObj();
            yield return Wait.Seconds(1);
            Object.Active = false;
            yield break;
        }
        SetShowObj();
        yield return Wait.Seconds(0.1f);
        ShowOrderDoctor();
    }

    /// <summary>The smile for getting a checkup.</summary>
    public IEnumerator<Wait> IEDelayShowObjCoinCheckup(bool _isCheckOrder)
    {
        _smiles.Pop(Pictures.Get("ui/smile"), _cus._SmileBedvCheck, AboveHead);
        yield break;
    }

    /// <summary>The coins for being examined by a robot.</summary>
    public void IEDelayShowObjCoinMedicalRobot()
    {
        Object.Active = true;
        SetShowObj();
        PayForPlace();
        _isCheckAddCoin = true;
    }

    /// <summary>The coins for being healed.</summary>
    public void ShowObjCoinFinishOrder()
    {
        GameSetting._CusFinishOrder++;
        _cus._CountCoinCus += GameSetting.CoinCusFinishBed + (_cus.isSoS ? GameSetting.CoinCusFinishSos : 0);
        SetShowObj();
        PayForStay();
    }

    /// <summary>The coins for a robot's examination; a healthy patient goes home.</summary>
    public void ShowObjCoinMedicalRobot(bool isObjSick)
    {
        if (!isObjSick)
        {
            GameSetting._CusFinishOrder++;
            _cus._CountCoinCus += GameConfigManager.Instance.tableGameConfig.RevenueFinishRoBot;
        }
        SetShowObj(isObjStick: isObjSick);
        PayForStay();
    }

    private void PayForPlace()
    {
        _cus._CoinBed *= Factor;
        GameSetting._CoinCusFinish += _cus._CoinBed;
        AudioManager.PlaySoundCoin();
        _coins.Pop(Pictures.Get("ui/coin"), _cus._CoinBed, AboveHead);
        if (GameSetting.Type == 3 && objSmile.Active)
        {
            _smiles.Pop(Pictures.Get("ui/smile"), 1, AboveHead + new Vector2(0, 46));
        }
        if (GameSetting.Type == 1)
        {
            UIGameplay.Instance?.SetTextComplete(GameSetting._CoinCusFinish, updateUI: true);
        }
    }

    private void PayForStay()
    {
        _cus._CountCoinCus *= Factor;
        GameSetting._CoinCusFinish += _cus._CountCoinCus;
        Object.Active = true;
        AudioManager.PlaySoundCoin();
        AudioManager.Sound_FinishOrder();
        _coins.Pop(Pictures.Get("ui/coin"), _cus._CountCoinCus, AboveHead);
        UIGameplay.Instance?.SetTextComplete(
            GameSetting.Type == 1 ? GameSetting._CoinCusFinish : GameSetting._CusFinishOrder, updateUI: GameSetting.Type != 3);
    }
}
