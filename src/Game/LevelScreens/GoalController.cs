using System.Globalization;

namespace Lumaren.Game;

/// <summary>Tells for a moment what the level is about, then lets goal and limit fly to their places and begins it.</summary>
public sealed partial class GoalController : PopWindowsBase
{
    private const float UntilPlay = 2;
    private const float Flight = 0.35f;

    public Label txtLevel = null!;
    public Label txtTreat = null!;
    public Icon imgTreat = null!;
    public Label txtWithin = null!;
    public Icon imgWithin = null!;
    public Button btnPlay = null!;

    /// <summary>Nobody may leave; nothing may be thrown away.</summary>
    public Box[] Gr_Condition = [];

    private bool _hasBegun;

    /// <summary>Begins the level.</summary>
    public void PlayGame()
    {
        if (_hasBegun)
        {
            return;
        }
        _hasBegun = true;
        AudioManager.PlaySoundClickBtn();
        LevelBoost.FollowTimes();
        UIController.Instance.InitUIGameplay();
        GameSetting.collectedKey = GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        Run(FlyToBar());
    }

    public override void OnClickBtnOutside() => PlayGame();

    /// <summary>The level begins anyway.</summary>
    public override void OnBackKey() { }

    protected override void UpdateUI()
    {
        AudioManager.PlaySoundPopupGoal();
        CallLater(nameof(PlayGame), UntilPlay, PlayGame);
        GameSetting.GoalLevel = GameSetting.Goal1;
        Tell();
    }

    private void Tell()
    {
        txtLevel.SetTextI18n("Level", With(GameData.OnGetLevel()));
        txtTreat.SetTextI18n("Goal" + GameSetting.Type, With(GameSetting.Goal1));
        imgTreat.Image.Picture = UIGameplay.GoalIcon;
        imgWithin.Image.Picture = UIGameplay.LimitIcon;
        if (GameSetting.Mode == 1)
        {
            txtWithin.SetTextI18n("Goal5", With(GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time)));
        }
        else
        {
            txtWithin.SetTextI18n("Goal4", With(GameSetting.Cus));
        }
        Gr_Condition[0].Active = GameSetting.Condition1 == 1;
        Gr_Condition[1].Active = GameSetting.Condition2 == 1;
    }

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        btnPlay.Clicked = PlayGame;
    }

    private static Dictionary<string, string?> With(int number) => With(number.ToString(CultureInfo.InvariantCulture));

    private static Dictionary<string, string?> With(string text) => new() { ["0"] = text };

    /// <summary>The card closes behind the icons; the level begins when the goal has landed.</summary>
    private IEnumerator<Wait> FlyToBar()
    {
        var hud = UIGameplay.Instance!;
        imgTreat.MoveTo(Object);
        imgWithin.MoveTo(Object);
        root!.ScaleTo(0, 0.2f).With(Ease.InBack).OnRealTime();
        yield return Wait.RealSeconds(0.2f);
        Fly(imgWithin, hud.txtInfor.Icon, null);
        Fly(imgTreat, hud.progressBar.Icon, StartGame);
    }

    private static void Fly(Icon icon, Icon place, Action? landed)
    {
        icon.ScaleTo(1, Flight);
        EffectController.Instance.FlyObject(icon, place.Position, Flight, 0, landed);
    }

    private void StartGame()
    {
        EventDispatcher.instance.Dispatch(EventName.ScaleIcontyleTopbar);
        GameController.Instance?.PlayGame();
        OnHide(true);
    }
}
