/*
 * Follows doctors from the tap on a patient's sign to the bed and back to the door. A tap sends
 * one only if the team has somebody free, and the doctor appears in the controller's list until he
 * has left. Most tests start from Bedside, where two patients with known orders already lie in
 * bed, and then compare the list, the flags of the patients and the sounds at chosen moments.
 */
namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class DoctorTests
{
    [Fact]
    public void A_doctor_is_free_again_at_the_door()
    {
        using var ward = Bedside.WithPatientsInBed(orders: 1);
        var (first, second) = (ward[0], ward[1]);
        var team = DoctorController.Instance.Team(1);
        Assert.Equal(1, team.Hired);
        ward.TapSign(first, "Doctor");
        ward.TapSign(second, "Doctor");
        // Only one doctor is hired, so the second tap has no effect: the flag of the second
        // patient stays false and one doctor is in use.
        Assert.Equal((true, false, 1), (first._CusOrder.isClickOderDoctor, second._CusOrder.isClickOderDoctor, team.InUse));

        ward.RunUntil(() => first.isCheckOrder);
        first.Serve();
        ward.RunUntil(() => team.HasFreeDoctor);
        // He is counted as free while still in the list, so the next tap brings the list to two
        // doctors although one is hired.
        Assert.Single(DoctorController.Instance._Doctor);
        ward.TapSign(second, "Doctor");
        Assert.Equal((true, 2), (second._CusOrder.isClickOderDoctor, DoctorController.Instance._Doctor.Count));
        ward.RunUntil(() => second.isCheckOrder);
        // By the time the second patient has been seen, the first doctor must have left the list.
        Assert.Single(DoctorController.Instance._Doctor);
    }

    [Fact]
    public void An_order_is_seen_even_if_the_doctor_comes_at_once()
    {
        using var ward = Bedside.WithPatientsInBed(orders: 1);
        // At this speed the doctor arrives almost at once, and the sign of the order must still
        // come up.
        GameSetting.SpeedMove = 100;
        ward.TapSign(ward[0], "Doctor");
        ward.Run(3);
        Assert.Equal((true, true), (ward[0].isCheckOrder, ward[0]._CusOrder.Object.Find("Order")!.ActiveInScene));
    }

    [Fact]
    public void Shoes_throw_sparks_as_soon_and_as_long_as_they_are_quick()
    {
        using var ward = Bedside.WithPatientsInBed(orders: 1);
        ward.TapSign(ward[0], "Doctor");
        var sparks = DoctorController.Instance._Doctor[0].Object.FindAll<Particles>().Single();
        // Sparks must go on and off during the same walk, so the flag changes twice while the
        // doctor is out.
        foreach (var isQuick in (ReadOnlySpan<bool>)[false, true, false])
        {
            GameSetting.isUsingRocket = isQuick;
            ward.Run(0.1);
            Assert.Equal(isQuick, sparks.Object.ActiveInScene);
        }
    }

    [Fact]
    public void Steps_are_heard_until_the_last_doctor_has_arrived()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: 1);
        ward.TapSign(ward[0], "Doctor");
        // The head start makes the first doctor arrive while the second is still walking. Only
        // then can the test show that one arrival does not silence the steps of both.
        ward.Run(1);
        ward.TapSign(ward[1], "Doctor");
        var (first, second) = (DoctorController.Instance._Doctor[0], DoctorController.Instance._Doctor[1]);
        var steps = Sounds.Find(nameof(AudioType.Sound_steps_doctor))!;
        ward.RunUntil(() => first.isReady);
        ward.Run(0.1);
        Assert.Equal((true, true), (second.IsWalking, steps.IsPlaying));
        ward.RunUntil(() => second.isReady);
        ward.Run(0.1);
        Assert.False(steps.IsPlaying);
    }

    [Fact]
    public void At_the_end_of_a_level_only_those_on_the_way_home_go_on()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: 1);
        var (first, second) = (ward[0], ward[1]);
        ward.TapSign(first, "Doctor");
        ward.RunUntil(() => first.isCheckOrder);
        first.Serve();
        ward.RunUntil(() => first.isOutBed);
        ward.TapSign(second, "Doctor");
        ward.Run(0.5);
        // At this point the first doctor is on the way home and the second on the way to a bed.
        var coming = DoctorController.Instance._Doctor[1].Object.Position;

        GameSetting.isEndGame = true;
        DoctorController.Instance.LoadDoctorEndGame();
        ward.Run(10);
        // Ten seconds later the first has left the list, and the second stands exactly where he
        // was when the level ended.
        Assert.Equal(coming, Assert.Single(DoctorController.Instance._Doctor).Object.Position);
    }
}
