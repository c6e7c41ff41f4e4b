namespace Lumaren.Game;

// Lessons that are due on the map, each for whoever has come so far and does not know it yet.
public sealed partial class MapController
{
    private ChainStep Tutorial(int type) => next => Teach(lessons => lessons.InitStepTutorial(isMap: true, type, next));

    /// <summary>A lesson that may have been due for some levels.</summary>
    private ChainStep LateTutorial(int type) => next => Teach(lessons => lessons.InitStepTutorialMap(isMap: true, type, next));

    private bool Teach(Action<TutorialManage> begin)
    {
        if (!IsHere || TutorialManage.Instance is not { } lessons)
        {
            return false;
        }
        begin(lessons);
        return true;
    }

    /// <summary>A new player gets a star before the village is to be decorated.</summary>
    private bool FirstStar(Action next) => !TutorialManage.HasTutorial("FirstTimeOpenGame") && Tutorial(3)(next);

    private bool PinLesson(Action next) => CanLearn(MiniGameTab.Pins) && Tutorial(23)(next);

    private bool DrawingLesson(Action next) => CanLearn(MiniGameTab.Drawing) && LateTutorial(25)(next);

    /// <summary>Whoever has never won a mini-game of this kind is shown where they are.</summary>
    private static bool CanLearn(int kind) =>
        MapButtonController.Instance is { btnMiniGame.Active: true } && MiniGameTab.IsOpen(kind) && !MiniGameProgress.HasWon(kind);

    private bool UpgradeLesson(Action next) => UIController.HasUpgrades && Tutorial(2)(next);

    /// <summary>Whoever knows quick shoes is shown where the next ones are a gift, if nothing else has introduced itself.</summary>
    private bool ShopLesson(Action next) => !isFirstShowPopup && BoostTile.HasGift && TutorialManage.HasTutorial("Unlock-Speed") && LateTutorial(13)(next);

    /// <summary>Shows the way to the tasks of the day until the player has followed it. What comes after it waits so long, so most comes before.</summary>
    private bool TaskLesson(Action next) => !isFirstShowPopup && HappinessManager.CanShowButton() && LateTutorial(29)(next);

    /// <summary>The first hospital goes on after its last level.</summary>
    private bool EndlessLesson(Action next) =>
        GameSetting.IDHospital == 1 && GameData.OnGetLevel() > GameSetting.TotalLevelHos(1)
        && !TutorialManage.HasTutorial("Tutorial-PlayEndless") && LateTutorial(21)(next);

    /// <summary>Teams are open and can be reached, and nothing else has introduced itself.</summary>
    private bool TeamLesson(Action next) => !isFirstShowPopup && Connection.IsThere && SocialManager.CanShowButton() && LateTutorial(22)(next);
}
