/*
 * Fills the lose screen and plays its little scene. UpdateUI writes the advice, the goal and the
 * coins on offer, then calls ShowWays for the buttons. Present counts bar and number up from zero,
 * breaks and mends the heart, and lets the nurse encourage the player. Goal is at least 1, so the
 * share that Present divides out never has a zero below it.
 */
namespace Lumaren.Game;

// A heart breaks, and is mended.
public sealed partial class GameLoseController
{
    /// <summary>From this share of the goal on it was close.</summary>
    private const float Close = 0.7f;

    /// <summary>Whoever has to hold out was on the way to the first mark.</summary>
    private static int Goal => Math.Max(1, GameSetting.Mode == LevelMode.Survive ? GameSetting.Goal1 : GameSetting.GoalLevel);

    protected override void UpdateUI()
    {
        var goal = Goal;
        imgFinish.Image.Picture = UIGameplay.GoalIcon;
        txtCoin.Text = "";
        txtGoal.Text = "/" + GoalWords.Count(goal);
        // A broken rule counts only if the level had set it. When both are broken, the patient who
        // left decides the advice and the icon.
        var (isLeft, isWasted) = (GameSetting.Condition1 == 1 && GameSetting._CusOut, GameSetting.Condition2 == 1 && GameSetting._CusTrash);
        // With a goal of 12 the close mark lies at 8.4, so 9 to 11 reached gives "SoClose", and 10
        // reached passes 2 as the number still missing.
        txtAdvice.SetTextI18n(
            isLeft ? "GameLose/PatientLeft"
            : isWasted ? "GameLose/ThrownAway"
            : GameSetting.Reached >= Close * goal && GameSetting.Reached < goal ? "GameLose/SoClose"
            : "GameLose/Comfort",
            I18nExtension.Number(goal - GameSetting.Reached));
        imgRule.Image.Picture = Pictures.Get(isLeft ? "level/nobody-leaves" : "level/nothing-wasted");
        imgRule.Active = isLeft || isWasted;
        txtCoinAds.Text = $"+{coinAdsUpgrade}";
        objCoinAds.Active = coinAdsUpgrade > 0;
        ShowWays();
    }

    private IEnumerator<Wait> Present()
    {
        progress.Value = 0;
        yield return Wait.Seconds(1);
        this.Count(0, (float)GameSetting.Reached / Goal, 0.5f, value => progress.Value = value);
        this.Count(0, GameSetting.Reached, 0.5f, value => txtCoin.Text = GoalWords.Count((int)MathF.Round(value)));
        // The counting takes half a second but the wait only a quarter, so the heart breaks while
        // the numbers are still running.
        yield return Wait.Seconds(0.25f);

        // A run for survival has cost no life.
        if (GameSetting.ModeGameplay != PlayKind.Survival)
        {
            heart.Break();
            yield return Wait.Seconds(1.2f);
            heart.Mend();
        }
        nurse.Play("encourage");
    }

    /// <summary>
    /// Bought calls this again on the open screen, so each button is set to shown or hidden afresh,
    /// never only switched on.
    /// </summary>
    private void ShowWays()
    {
        var (isNormal, skips) = (GameSetting.ModeGameplay == PlayKind.Level, Skips);
        btnSkip.Object.Active = isNormal && skips > 0;
        btnWatchAds.Object.Active = CanShowBtnWatchAdsPassLevel();
        txtProcessSkip.SetTextI18n("GameLose/Skip", I18nExtension.Number(skips));
        txtAds.SetTextI18n("Gamelose_Bubble_SkipbyAds", I18nExtension.Number(data.Num - PassedToday));
        // With a single way on, it stands in the middle.
        var isAlone = !btnSkip.Object.Active && !btnWatchAds.Object.Active;
        // The other two buttons stand at -200, so this one moves to 180 as soon as either is
        // visible.
        btnTryAgain.At = new(isAlone ? 0 : 180, 0);
        btnTryAgain.Label.Term = CanTryAgain ? "GameLose/TryAgain" : "GameLose/ToMap";
        btnTryAgain.Icon!.Image.Picture = Pictures.Get(CanTryAgain ? "ui/restart-white" : "ui/map");
    }
}
