/*
 * Fills the goal card from GameSetting and begins the level after two seconds, or sooner if the
 * player taps. UpdateUI sets the timer and calls Tell; the timer, the play button and a tap
 * outside all end in PlayGame. That hands the icons to LevelCard.Begin, which flies them to the
 * bar and starts the game when they land.
 */
namespace Lumaren.Game;

/// <summary>Tells for a moment what the level is about, then lets goal and limit fly to their places and begins it.</summary>
public sealed partial class GoalController : LevelCard
{
    private const float UntilPlay = 2;

    public Label txtLevel = null!;
    public Label txtTreat = null!;
    public Icon imgTreat = null!;
    public Label txtWithin = null!;
    public Icon imgWithin = null!;
    public Button btnPlay = null!;

    /// <summary>Nobody may leave; nothing may be thrown away.</summary>
    public Box[] Gr_Condition = [];
    public Icon[] imgCondition = [];

    /// <summary>Begins the level.</summary>
    public void PlayGame()
    {
        // Timer and taps can both arrive; Begin sets HasBegun, so only the first of them starts
        // the level.
        if (!HasBegun)
        {
            AudioManager.PlaySoundClickBtn();
            LevelBoost.FollowTimes();
            // Goal and limit come first, since LevelCard enlarges the first two and pairs the
            // icons with UIGameplay.Signs by position. Icons of hidden conditions are left out
            // there.
            Begin([imgTreat, imgWithin, .. imgCondition]);
        }
    }

    public override void OnClickBtnOutside() => PlayGame();

    /// <summary>The level begins anyway.</summary>
    public override void OnBackKey() { }

    protected override void UpdateUI()
    {
        AudioManager.PlaySoundPopupGoal();
        CallLater(nameof(PlayGame), UntilPlay, PlayGame);
        // GameLoseController later measures what was reached against GoalLevel, except in Survive
        // mode.
        GameSetting.GoalLevel = GameSetting.Goal1;
        Tell();
    }

    private void Tell()
    {
        txtLevel.SetTextI18n("Level", I18nExtension.Number(GameData.OnGetLevel()));
        // The goal type is part of the term's name, so each type needs a text of its own under
        // "Goal" and its number.
        txtTreat.SetTextI18n("Goal" + GameSetting.Type, I18nExtension.Number(GameSetting.Goal1));
        imgTreat.Image.Picture = UIGameplay.GoalIcon;
        imgWithin.Image.Picture = UIGameplay.LimitIcon;
        if (GameSetting.Mode == LevelMode.AgainstTheClock)
        {
            txtWithin.SetTextI18n("Goal5", I18nExtension.Text(GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time)));
        }
        else
        {
            txtWithin.SetTextI18n("Goal4", I18nExtension.Number(GameSetting.Cus));
        }
        Gr_Condition[0].Active = GameSetting.Condition1 == 1;
        Gr_Condition[1].Active = GameSetting.Condition2 == 1;
    }
}
