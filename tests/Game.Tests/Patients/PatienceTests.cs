/*
 * Checks how patience runs down while patients wait, and what follows from it: their pose, the
 * price of the bed, who is urgent and who leaves. Most tests set timeCus directly, or change a
 * setting, and then run the ward briefly, because poses, prices and departures are updated only as
 * time passes. Chairs, cold, music and a refill of patience each change how fast it runs or how
 * much is left.
 */
namespace Lumaren.Game.Tests.Patients;

public sealed class PatienceTests
{
    [Fact]
    public void Whoever_waits_grows_impatient_pays_less_and_leaves_in_the_end()
    {
        // An odd price shows how halves are rounded: 11 becomes 5.
        using var ward = Ward.Full(change: static () => GameSetting.CoinBed = 11);
        var cus = ward[0];
        Assert.Equal(("Order1", 11), (cus._animation.Playing(0), cus._CoinBed));
        // The shares lie just below the limits. Under one half the pose changes and the price is
        // halved, and under one quarter nothing is paid.
        WaitUntilLeft(0.49f, "Order2", 5);
        WaitUntilLeft(0.24f, "Order3", 0);
        ward.Patients.UseNMP(percent: 50);
        ward.Run(0.1);
        Assert.Equal(("Order1", 11), (cus._animation.Playing(0), cus._CoinBed));

        cus.timeCus = 0.05f;
        ward.Run(0.2);
        Assert.True(cus.isLeave);
        Assert.False(cus.IsTappable);
        Assert.DoesNotContain(ward.Patients._NextPoint, point => point.cus == cus);
        // The loss is noted as soon as he turns away, but the number goes up only once he is gone.
        Assert.Equal((true, 0), (GameSetting.hadCusOut, GameSetting._CusOutOrder));
        // New patience for all does not call back whoever has already turned away.
        ward.Patients.UseNMP(percent: 100);
        ward.RunUntil(() => !cus.Exists());
        Assert.Equal(1, GameSetting._CusOutOrder);
        Assert.DoesNotContain(cus, ward.Patients._ListCus);

        void WaitUntilLeft(float share, string pose, int coins)
        {
            cus.timeCus = cus.TimeWait_Cus * share;
            ward.Run(0.1);
            Assert.Equal((pose, coins), (cus._animation.Playing(0), cus._CoinBed));
        }
    }

    [Fact]
    public void Where_nobody_may_leave_the_level_is_told_and_the_patient_stays()
    {
        using var ward = Ward.Full(change: static () => GameSetting.Condition1 = 1);
        ward[0].timeCus = 0;
        ward.RunUntil(static () => GameSetting._CusOut);
        // Where no loss is allowed he does not walk off. The level learns of it through _CusOut
        // and ends one step later.
        Assert.False(ward[0].isLeave);
        ward.Run(0.1);
        Assert.True(GameSetting.isEndGame);
    }

    [Fact]
    public void A_chair_doubles_patience_once()
    {
        using var ward = new Ward(change: static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeWait) = (LevelMode.Patients, 1, 40);
            GameData.SetPatience(GameSetting.PatienceID[0], 1);
        });
        ward.RunUntil(() => ward.Patients._ListCus is [{ isInChair: true }]);
        ward.Run(10);
        var cus = ward[0];
        // A wait of 40 becomes 80. Ten seconds in the chair must not double it again to 160.
        Assert.Equal(("Sit1", 80), (cus._animation.Playing(0), cus.TimeWait_Cus));
        Assert.InRange(cus.timeCus, 66, 71);
        Assert.Equal(ward.Patients._PointChair[1].Position, cus.Object.Position);
    }

    [Theory]
    [InlineData(3, false, 0)]
    [InlineData(3, true, 2)]
    [InlineData(4, false, 1)]
    [InlineData(4, true, 2)]
    public void Cold_makes_waiting_harder_and_the_first_levels_make_it_easy(int level, bool isCold, int lostEachSecond)
    {
        using var ward = Ward.Full(level);
        DevicesController.Instance.Get<DevicesHarmonic>(14)!.isWeather = isCold;
        var before = ward[0].timeCus;
        ward.Run(5);
        // In the cold two units are lost each second, even on level 3 where waiting otherwise
        // costs nothing: 5 seconds take 10.
        Assert.Equal(lostEachSecond * 5, before - ward[0].timeCus, 0.01f);
    }

    [Fact]
    public void Only_the_one_who_will_leave_first_is_urgent()
    {
        using var ward = Ward.Full();
        (ward[0].timeCus, ward[1].timeCus, ward[2].timeCus) = (9, 8, 7);
        ward.Run(0.1);
        Assert.Equal(ward[2], ward.Patients.MostUrgent);
        ward.Tap(ward[2]);
        // Whoever lies in bed no longer counts, so the title passes to the one with 8 left.
        Assert.Equal(ward[1], ward.Patients.MostUrgent);
    }

    [Fact]
    public void Music_keeps_everybody_calm()
    {
        using var ward = Ward.Full();
        ward[0].timeCus = ward[1].timeCus = 5;
        // Moods must have dropped before the music starts, or there would be nothing to restore.
        ward.Run(0.1);
        ward.Tap(ward[1]);
        (GameSetting.isUsingFreeze, GameSetting.TimeBoostFreeze) = (true, 12);
        ward.Run(3);
        // Patience went from 5 back to 60 and reads exactly 60 after three seconds, so it does not
        // run down meanwhile.
        Assert.Equal((60, "Order1"), (ward[0].timeCus, ward[0]._animation.Playing(0)));
        Assert.Equal("IdleDown", ward[1]._animation.Playing(0));
        Assert.Equal(4, GameSetting.countCusFreeze);
        ward.Tap(ward[0]);
        // The patient sent to bed before the music was upset and did not count; only the one
        // calmed by it does.
        Assert.Equal(1, GameSetting.countPlacePatientGreen);
    }
}
