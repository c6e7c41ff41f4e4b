namespace Lumaren.Game;

/// <summary>Tells once each season what it is about, and leads there.</summary>
public sealed partial class SSPIntroController : OneScreen<SSPIntroController>
{
    public override LiveEvent Event => SeasonPassManager.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    /// <summary>Goes on to the stairs. Whoever waits for this screen to close waits for them.</summary>
    public void OnClickBtnPlay()
    {
        Analytics.TrackSSP(("Type", "JoinSSP"));
        UIController.Instance.InitUISeasonPass(HandOverCallBack());
        OnHide(false);
    }

    protected override void OnStart()
    {
        nurse.Play("pose1", loop: false);
        // From now on won levels count, and nobody has to be led here.
        DataSyncUtils.ByItself(static () =>
        {
            DataManager.GetDataModel().seasonPass.SetShowIntro(SeasonPassManager.ID, 1);
            TutorialManage.SetTutorial(SeasonPassManager.Lesson, 1);
        });
    }
}
