using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class HintTests
{
    private static PointingHand Hand => World.Find<HintHand>()!.Object.Children.OfType<PointingHand>().Single();

    [Fact]
    public void A_hand_shows_a_hesitant_player_whom_to_tap()
    {
        using var ward = Ward.Full();
        ward[2].timeCus = 30;
        ward.Run(3.2);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2].Object.Position), 0, 1.2f);
        ward.Run(3);
        Assert.False(Hand.Active);

        ward.Tap(ward[2]);
        ward.Tap(ward[3]);
        Assert.False(Hand.Active);
        // Both beds are taken: now a doctor is wanted.
        ward.Run(4);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2].Object.Position), 0, 1.2f);
    }
}
