namespace Lumaren.Game;

// The patients or the time that are left, and what must not happen.
public sealed partial class UIGameplay
{
    /// <summary>Seconds left at which the clock warns, and from which on it ticks.</summary>
    private const int FirstWarning = 60;
    private const int SecondWarning = 30;
    private const int Ticking = 8;

    public Counter txtCoins = null!;

    /// <summary>Patients who are still to come, or the clock.</summary>
    public Counter txtInfor = null!;

    /// <summary>Nobody may leave; nothing may be thrown away.</summary>
    public Icon[] _img_Condition = [];

    private int _shownInfo = -1;
    private int _shownCoins = -1;

    /// <summary>Where the signs of the level's card land: goal, limit, and the two conditions.</summary>
    internal Icon[] Signs => [progressBar.Icon, txtInfor.Icon, .. _img_Condition];

    /// <summary>Each frame of the running level: patients left, or seconds left or survived, by what it is about.</summary>
    public void SetTextInfo(float value)
    {
        var whole = (int)value;
        if (whole == _shownInfo || GameSetting.Mode == LevelMode.Event)
        {
            return;
        }
        _shownInfo = whole;
        switch (GameSetting.Mode)
        {
            case LevelMode.AgainstTheClock:
                txtInfor.Label.Text = GameUtils.GetTimeString("%m:%ss", whole);
                WarnOfTime(whole);
                break;
            case LevelMode.Survive:
                Advance(whole);
                break;
            default:
                txtInfor.Show(whole);
                break;
        }
    }

    /// <inheritdoc cref="GameController.FollowTime"/>
    public void LoadControllPlus(float value) => GameController.Instance?.FollowTime(value);

    /// <inheritdoc cref="GameController.FollowCoins"/>
    public void LoadControllEvent(float _float) => GameController.Instance?.FollowCoins(_float);

    private void WarnOfTime(int seconds)
    {
        txtInfor.Label.Colour = seconds <= Ticking ? Palette.Rose : Palette.Ink;
        if (seconds is FirstWarning or SecondWarning && GameSetting.Time > seconds)
        {
            AudioManager.PlaySoundCrcleYellowTime();
        }
        else if (seconds == Ticking)
        {
            AudioManager.PlaySoundTimeClock();
        }
        else if (seconds > Ticking)
        {
            return;
        }
        Pop(txtInfor.Icon, from: 1.4f);
    }

    /// <summary>Shows what this level counts and forbids.</summary>
    private void LoadInfoTopBar()
    {
        progressBar.Icon.Image.Picture = GoalIcon;
        progressBar.ShowStars(from: FirstStar);
        txtInfor.Icon.Image.Picture = LimitIcon;
        txtCoins.Active = GameSetting.Type != GoalType.Coins || GameSetting.Mode == LevelMode.Survive;
        _img_Condition[0].Active = GameSetting.Condition1 == 1;
        _img_Condition[1].Active = GameSetting.Condition2 == 1;
        txtInfor.Active = GameSetting.Mode is LevelMode.Patients or LevelMode.AgainstTheClock;
        SetTextInfo(GameSetting.Mode == LevelMode.Patients ? GameSetting.Cus : GameSetting.Mode == LevelMode.AgainstTheClock ? GameSetting.Time : 0);
    }

    /// <summary>The picture of what the level's goals count.</summary>
    internal static Picture GoalIcon => Pictures.Get(GameSetting.Type switch
    {
        _ when GameSetting.Mode == LevelMode.Survive => "ui/clock",
        GoalType.Coins => "ui/coin",
        GoalType.PatientsHealed => "orders/healed",
        _ => "ui/smile",
    });

    /// <summary>The picture of what limits the level: patients or time.</summary>
    internal static Picture LimitIcon => Pictures.Get(GameSetting.Mode == LevelMode.Patients ? "ui/team" : "ui/clock");

    /// <summary>The goal card's icons have landed.</summary>
    private void ScaleIconTyleAfterGoal(EventName name, object? data)
    {
        LoadInfoTopBar();
        foreach (var sign in Signs)
        {
            Pop(sign, from: 1.4f);
        }
    }

    private void ShowCoins()
    {
        if (_shownCoins != LevelPay.Coins)
        {
            _shownCoins = LevelPay.Coins;
            txtCoins.Show(_shownCoins);
            Pop(txtCoins.Icon, from: 1.2f);
        }
    }

    private static void Pop(SceneObject thing, float from)
    {
        thing.StopTweens();
        thing.LocalScale = new(from);
        thing.ScaleTo(1, 0.35f).With(Ease.OutBack).OnRealTime();
    }
}
