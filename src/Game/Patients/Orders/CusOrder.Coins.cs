namespace Lumaren.Game;

// What a patient has just paid, shown above the head.
public sealed partial class CusOrder
{
    private static readonly Vector2 s_oneHigher = new(0, 46);

    private Vector2 AboveHead => LiesInBed ? s_abovePillow : s_aboveHead;

    /// <summary>The coins for getting a bed; the wish for a doctor follows.</summary>
    /// <param name="paid">Whoever has paid at a robot does not pay again.</param>
    public IEnumerator<Wait> IEDelayShowObjCoinBed(int? paid)
    {
        Object.Active = true;
        if (paid is not { } coins)
        {
            ShowOrderDoctor();
            yield break;
        }
        ShowPlacePaid(coins);
        if (_cus.isSoS)
        {
            SetShowObj();
            yield return Wait.Seconds(1);
            HideUnlessAsking();
            yield break;
        }
        SetShowObj();
        yield return Wait.Seconds(0.1f);
        ShowOrderDoctor();
    }

    /// <summary>The smile for getting a checkup, and those of whoever is still in a good mood.</summary>
    public void IEDelayShowObjCoinCheckup() => PopSmiles(1 + _cus._SmileBedvCheck, AboveHead);

    /// <summary>The coins for being examined by a robot.</summary>
    public void IEDelayShowObjCoinMedicalRobot(int coins)
    {
        Object.Active = true;
        SetShowObj();
        ShowPlacePaid(coins);
    }

    /// <summary>The coins for being healed.</summary>
    public void ShowObjCoinFinishOrder(int coins)
    {
        SetShowObj();
        ShowPayment(coins);
    }

    /// <summary>The coins for a robot's examination; a healthy patient goes home.</summary>
    public void ShowObjCoinMedicalRobot(bool isObjSick, int coins)
    {
        SetShowObj(isObjStick: isObjSick);
        ShowPayment(coins);
    }

    /// <summary>Whoever had to wait pays less or nothing, and looks like it.</summary>
    private void ShowPlacePaid(int coins)
    {
        var bringsSmile = GameSetting.Type == GoalType.Smiles && objSmile.Active;
        AudioManager.PlaySoundCoin();
        // A smile above the coins tells the mood already.
        _coins.Pop(Pictures.Get("ui/coin"), coins, AboveHead, bringsSmile ? null : PatienceSign.FaceOf(_cus.Mood));
        if (bringsSmile)
        {
            PopSmiles(1, AboveHead + s_oneHigher);
        }
    }

    private void PopSmiles(int number, Vector2 place)
    {
        AudioManager.PlaySoundClickSmile();
        _goal.Pop(Pictures.Get("ui/smile"), number, place);
    }

    private void ShowPayment(int coins)
    {
        Object.Active = true;
        AudioManager.PlaySoundCoin();
        AudioManager.Sound_FinishOrder();
        _coins.Pop(Pictures.Get("ui/coin"), coins, AboveHead);
        if (GameSetting.Type == GoalType.PatientsHealed && _cus.isOutBed)
        {
            _goal.Pop(Pictures.Get("orders/healed"), 1, AboveHead + s_oneHigher);
        }
    }
}
