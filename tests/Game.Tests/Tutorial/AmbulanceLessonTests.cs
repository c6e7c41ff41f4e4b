/*
 * Starts level 42 of hospital 2 as a newcomer and checks that an ambulance patient is soon
 * waiting, that the lesson holds the level without being saved yet, and that one tap both saves it
 * and lets the level go on.
 */
namespace Lumaren.Game.Tests.Tutorial;

public sealed class AmbulanceLessonTests
{
    [Fact]
    public void The_first_ambulance_comes_at_once_and_is_explained_until_the_player_clicks()
    {
        const string Lesson = "GamePlay2-42";
        using var game = HeadlessGame.Start(isNewcomer: true);
        game.World.Resize(1280, 720);
        GameSetting.IDHospital = 2;
        DataManager.Instance.GetDataWorldmap(1).Level = 42;
        GameStart.PlayLevel();
        game.Run(seconds: 1);
        game.Tap("Common/Play");
        game.Run(seconds: 8);
        Assert.Contains(CusController.Instance._ListCus, static cus => cus is { isSoS: true, isStartCusTimeWait: true });
        Assert.True(TutorialManage.HoldsLevel);
        Assert.False(TutorialManage.HasTutorial(Lesson));

        game.TapAt(new(640, 360));
        game.Run(seconds: 1);
        Assert.True(TutorialManage.HasTutorial(Lesson));
        Assert.False(TutorialManage.HoldsLevel);
    }
}
