namespace Lumaren.Game;

// How the patient feels about the waiting, how that is seen, and what a place is still worth.
public sealed partial class CusObject
{
    // The moods that the patient has entered. Each is entered once, until somebody cheers the patient up.
    public bool isAcsionBlue;
    public bool isAcsionYellow;
    public bool isAcsionRed;

    /// <summary>What the patient pays for a bed.</summary>
    public int _CoinBed;

    /// <summary>The smiles that a checkup brings.</summary>
    public int _SmileBedvCheck;

    /// <summary>What the patient shows and pays by.</summary>
    internal Mood Mood => isAcsionRed ? Mood.Upset : isAcsionYellow ? Mood.Uneasy : Mood.Calm;

    /// <summary>Not much patience is left.</summary>
    internal bool IsUpset => MoodAt(_fillAmount) == Mood.Upset;

    private static bool CountsSmiles => GameSetting.Type == GoalType.Smiles;

    private static Mood MoodAt(float left) => left switch
    {
        >= 0.5f => Mood.Calm,
        >= 0.25f => Mood.Uneasy,
        _ => Mood.Upset,
    };

    private void Feel(Mood mood)
    {
        switch (mood)
        {
            case Mood.Calm:
                if (!isAcsionBlue)
                {
                    BeCalm();
                    ShowMood();
                }
                _CoinBed = GameSetting.CoinBed;
                _SmileBedvCheck = GameSetting.SmileBedvCheck;
                break;
            case Mood.Uneasy when !isAcsionYellow:
                isAcsionYellow = true;
                GrowImpatient(GameSetting.CoinBed / 2);
                AudioManager.PlaySound_TimeWaitYellow();
                Voice.Yellow();
                break;
            case Mood.Upset when !isAcsionRed:
                isAcsionRed = true;
                GrowImpatient(coins: 0);
                AudioManager.PlaySound_TimeWaitRed();
                Voice.Red();
                break;
        }
        _CusOrder.ShowPatience(mood, _fillAmount, isUrgent: Ward.MostUrgent == this);
    }

    private void BeCalm()
    {
        isAcsionBlue = true;
        isAcsionYellow = isAcsionRed = false;
        _CusOrder.objSmile.Active |= CountsSmiles;
    }

    private void GrowImpatient(int coins)
    {
        _CoinBed = coins;
        _SmileBedvCheck = 0;
        _CusOrder.objSmile.Active = false;
        ShowMood();
    }

    /// <summary>Stands, sits or lies as the mood is. Whoever is on foot shows it on arrival.</summary>
    private void ShowMood()
    {
        if (isSoS)
        {
            LieIn("IdleDown");
        }
        else if (!_isMoving)
        {
            var pose = isInChair ? "Sit" : "Order";
            SetAnim(0, pose + (isAcsionRed ? "3" : isAcsionYellow ? "2" : "1"), loop: true, 1);
        }
    }
}
