/*
 * Runs a ward in simulated time and watches when patients arrive and which places they take. The
 * settings go in through the callback of Ward, and arrivals are read from the counter MaxCusInit.
 */
using Lumaren.Game.Tests.Services;

namespace Lumaren.Game.Tests.Patients;

public sealed class ArrivalTests
{
    [Fact]
    public void Patients_come_in_waves_until_all_of_the_level_have_come()
    {
        using var ward = new Ward(change: static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeFirstCus) = (LevelMode.Patients, 6, 1);
            (GameSetting.ListCusWays, GameSetting.ListTimeInitWay, GameSetting.TimeInit) = ([3, 1], [1], 4);
            GameData.SetPatience(GameSetting.PatienceID[0], 2);
        });
        var came = new List<int>();
        for (var halfSeconds = 0; halfSeconds < 60; halfSeconds++)
        {
            ward.Run(0.5);
            while (came.Count < ward.Patients.MaxCusInit)
            {
                // One entry for each newcomer, in whole seconds: steps 14 and 15 both give 7.
                came.Add(halfSeconds / 2);
            }
        }
        // Waves of 3, 1 and 3 are cut off at six patients. Within a wave they come 1 second apart
        // and between waves 4, so 3 + 4 = 7, 7 + 4 = 11 and 11 + 1 = 12.
        Assert.Equal([1, 2, 3, 7, 11, 12], came);
    }

    [Fact]
    public void A_full_line_holds_the_next_one_back_and_moves_up_when_a_place_is_free()
    {
        using var ward = Ward.Full();
        ward.Run(5);
        Assert.Equal(4, ward.Patients.MaxCusInit);
        Assert.Equal([2, 3, 4, 5], ward.Places());

        var diary = new Diary();
        Analytics.Service = diary;
        ward.Tap(ward[1]);
        Assert.True(ward[1].isSleep);
        // The tapped patient leaves place 3, so those behind move from 4 and 5 to 3 and 4, which
        // frees place 5 for the next.
        Assert.Equal([2, 3, 4], [ward[0].id_Point, ward[2].id_Point, ward[3].id_Point]);
        ward.Run(0.1);
        Assert.Equal((5, 5), (ward.Patients.MaxCusInit, ward[4].id_Point));
        Assert.Contains("CusInit", diary.Keys);
    }

    [Fact]
    public void A_look_that_does_not_exist_takes_nobody_s_turn()
    {
        using var ward = new Ward(change: static () => (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeWait) = (LevelMode.Patients, 3, 1, 60));
        CusController.lstCurrentPatient = [99];
        ward.Run(30);
        Assert.Equal((3, 3, 3), (ward.Patients.MaxCusInit, ward.Patients.MinCusInit, ward.Patients._ListCus.Count));
    }
}
