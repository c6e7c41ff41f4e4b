namespace Lumaren.Game;

/// <summary>
/// A doctor's way from behind the door to the side of a bed. He is drawn in the order of the point that he walks to.
/// </summary>
/// <param name="Home">Behind the door.</param>
/// <param name="Door">In the door.</param>
/// <param name="BeforeDoor">Where the door opens for whoever comes back.</param>
/// <param name="ToBed">From the door to the bed.</param>
public sealed record DoctorRoute(DoctorRoute.Stop Home, DoctorRoute.Stop Door, Vector2 BeforeDoor, DoctorRoute.Stop[] ToBed)
{
    public readonly record struct Stop(Vector2 Place, int Order);
}
