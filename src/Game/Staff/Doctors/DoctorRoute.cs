namespace Lumaren.Game;

/// <summary>
/// A doctor's way from behind the door to the side of a bed. He is drawn in the order of the place that he walks to.
/// </summary>
/// <param name="Home">Behind the door.</param>
/// <param name="Door">In the door.</param>
/// <param name="BeforeDoor">Where the door opens for whoever comes back.</param>
/// <param name="ToBed">From the door to the bed.</param>
public sealed record DoctorRoute(Spot Home, Spot Door, Spot BeforeDoor, Spot[] ToBed);
