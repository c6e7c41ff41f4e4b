/*
 * Runs the same course for two levels: start as a newcomer, wait for the special arrival, leave
 * the lesson unread for a while, then tap it away. The lesson's key is built from hospital and
 * level, such as "GamePlay3-119".
 */
namespace Lumaren.Game.Tests.Tutorial;

/// <summary>Whoever comes in another way than all before is explained as soon as he is there.</summary>
public sealed class ArrivalLessonTests
{
    [Theory]
    [InlineData(2, 42, 8)]
    [InlineData(3, 119, 12)]
    public void The_first_ambulance_and_the_first_customer_come_at_once_and_are_explained_until_the_player_clicks(int hospital, int level, double seconds)
    {
        var lesson = $"GamePlay{hospital}-{level}";
        using var game = HeadlessGame.Start(isNewcomer: true);
        game.World.Resize(1280, 720);
        GameSetting.IDHospital = hospital;
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        GameStart.PlayLevel();
        game.Run(seconds: 1);
        game.Tap("Common/Play");
        game.Run(seconds);
        // In hospital 3 the arrival shows as an order at the medicine store, not as a patient in
        // the list.
        Assert.True(hospital == 3
            ? DevicesMedicineStore.Instance is { _isCusOrder: true }
            : CusController.Instance._ListCus.Exists(static cus => cus is { isSoS: true, isStartCusTimeWait: true }));
        Assert.True(TutorialManage.HoldsLevel);
        Assert.False(TutorialManage.HasTutorial(lesson));

        // Nobody else comes meanwhile, but somebody is due.
        var patients = CusController.Instance;
        // The waiting time goes on by 30 in 30 seconds while the count stands still, so the next
        // patient is overdue and comes within a second of the tap.
        var (due, line) = (patients._timeCus, patients.MinCusInit);
        game.Run(seconds: 30);
        Assert.Equal(30, patients._timeCus - due, tolerance: 0.1f);
        Assert.Equal(line, patients.MinCusInit);

        game.TapAt(new(640, 360));
        game.Run(seconds: 1);
        Assert.Equal(line + 1, patients.MinCusInit);
        Assert.True(TutorialManage.HasTutorial(lesson));
        Assert.False(TutorialManage.HoldsLevel);
    }
}
