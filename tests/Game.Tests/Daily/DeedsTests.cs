/*
 * Plays two patients through a ward and compares the achievements, mission points and level
 * counters that their care leaves behind. Only the first is treated and sent home, which tells
 * deeds done for both from those done for one.
 */
using Lumaren.Game.Tests.Patients.Orders;

namespace Lumaren.Game.Tests.Daily;

public sealed class DeedsTests
{
    [Fact]
    public void Whoever_counts_hears_once_of_each_thing_done_for_a_patient()
    {
        using var ward = Bedside.WithPatientsInBed(orders: [1, 5]);
        var (cus, bed) = (ward[0], DevicesController.Instance._Devices_Bed[ward[0].id_Bed]!);
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        ward.Run(2);
        // Serving twice in a row must count as a single treatment, so the second call has to
        // change no counter.
        cus.Serve();
        cus.Serve();
        ward.RunUntil(() => cus.isOutBed);
        ward.Tap(bed);
        ward.RunUntil(() => bed.isReady_Bed);

        // Two were put to bed, one of them was treated and went home, and one bed was cleaned.
        Assert.Equal((2, 2, 1), (Achieved(1), Achieved(17), Achieved(4)));
        Assert.Equal([1, 1, 2], GameSetting.MissionPoints[6..]);
        Assert.Equal(1, GameSetting.MissionPoints[..5].Sum());
        Assert.Equal((2, 1, 1, 1),
            (GameSetting.countPlacePatientGreen, GameSetting.countTreatPatient, GameSetting.countServedOrder, GameSetting.countCleanBed));
    }

    private static int Achieved(int id) => DataManager.GetDataModel().achievement.GetAchievementData(id).Score;
}
