namespace Lumaren.Game;

// The walk to the bed and home again, stretch by stretch.
public sealed partial class DoctorMovement
{
    private Leg[] _wayIn = [];
    private Leg[] _wayHome = [];
    private int _leg;
    private bool _isUnderWay;

    /// <summary>A stretch of the way.</summary>
    private sealed record Leg(Spot To, int Order, Action? SetOff = null, Action? Arrive = null);

    private static DoctorController Controller => DoctorController.Instance;

    /// <summary>Units of the room a second; the shoes boost makes doctors hurry as well.</summary>
    private static float CurrentSpeed => GameSetting.SpeedMove * Haste;

    private Leg[] PlanWayIn()
    {
        var way = Route.ToBed.Select(static stop => new Leg(stop, stop.Order)).ToArray();
        way[^1] = way[^1] with { Arrive = StartExamine };
        return [new(Route.Door, Route.Door.Order, Controller.OpenDoor), .. way];
    }

    /// <summary>On the way home each stretch keeps the order that it had on the way in.</summary>
    private Leg[] PlanWayHome()
    {
        var stops = Route.ToBed;
        var way = new List<Leg>();
        for (var i = stops.Length - 1; i > 0; i--)
        {
            way.Add(new(stops[i - 1], stops[i].Order));
        }
        way.Add(new(Route.BeforeDoor, stops[0].Order, Arrive: Controller.OpenDoor));
        way.Add(new(Route.Door, stops[0].Order, Arrive: () => Controller.TakeBack(this)));
        way.Add(new(Route.Home, Route.Home.Order, Arrive: EndExamine));
        return [.. way];
    }

    /// <summary>Walks for one frame.</summary>
    private void Follow(Leg[] way)
    {
        while (_leg < way.Length)
        {
            var leg = way[_leg];
            if (Object.LocalPosition.IsAt(leg.To.LocalPosition))
            {
                _leg++;
                _isUnderWay = false;
                leg.Arrive?.Invoke();
                continue;
            }
            if (!_isUnderWay)
            {
                _isUnderWay = true;
                _figure.Order = leg.Order;
                TurnTo(leg.To.LocalPosition);
                leg.SetOff?.Invoke();
            }
            Object.LocalPosition = Object.LocalPosition.MovedTowards(leg.To.LocalPosition, CurrentSpeed * Clock.Delta);
            return;
        }
    }
}
