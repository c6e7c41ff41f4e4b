namespace Lumaren.Game;

// A heart breaks, and is mended.
public sealed partial class GameLoseController
{
    /// <summary>From this share of the goal on it was close.</summary>
    private const float Close = 0.7f;

    protected override void UpdateUI()
    {
        var goal = Math.Max(1, GameSetting.GoalLevel);
        imgFinish.Image.Picture = UIGameplay.GoalIcon;
        txtCoin.Text = "";
        txtGoal.Text = $"/{GameSetting.GoalLevel}";
        txtAdvice.SetTextI18n(
            GameSetting.Condition1 == 1 && GameSetting._CusOut ? "GameLose/PatientLeft"
            : GameSetting.Condition2 == 1 && GameSetting._CusTrash ? "GameLose/ThrownAway"
            : GameSetting.Reached >= Close * goal && GameSetting.Reached < goal ? "GameLose/SoClose"
            : "GameLose/Comfort",
            I18nExtension.Number(goal - GameSetting.Reached));
        txtCoinAds.Text = $"+{coinAdsUpgrade}";
        objCoinAds.Active = coinAdsUpgrade > 0;
        ShowWays();
    }

    private IEnumerator<Wait> Present()
    {
        progress.Value = 0;
        yield return Wait.Seconds(1);
        var share = (float)GameSetting.Reached / Math.Max(1, GameSetting.GoalLevel);
        this.Count(0, share, 0.5f, value => progress.Value = value);
        UIUtils.OnPlayCountAnimation(txtCoin, 0, GameSetting.Reached, 0.5f);
        yield return Wait.Seconds(0.25f);

        heart.Break();
        yield return Wait.Seconds(1.2f);
        heart.Mend();
        nurse.Play("hi", loop: false);
    }

    private void ShowWays()
    {
        var (isNormal, skips) = (GameSetting.ModeGameplay == PlayKind.Level, Skips);
        btnSkip.Object.Active = isNormal && skips > 0;
        btnWatchAds.Object.Active = CanShowBtnWatchAdsPassLevel();
        txtProcessSkip.SetTextI18n("GameLose/Skip", I18nExtension.Number(skips));
        txtAds.SetTextI18n("Gamelose_Bubble_SkipbyAds", I18nExtension.Number(data.Num - PassedToday));
        // With a single way on, it stands in the middle.
        var isAlone = !btnSkip.Object.Active && !btnWatchAds.Object.Active;
        btnTryAgain.At = new(isAlone ? 0 : 180, 0);
        btnTryAgain.Label.Term = CanTryAgain ? "GameLose/TryAgain" : "GameLose/ToMap";
        btnTryAgain.Icon!.Image.Picture = Pictures.Get(CanTryAgain ? "ui/restart-white" : "ui/map");
    }
}
