namespace Lumaren.Play.Players.Decisions;

/// <summary>Sees to the heater when the snow comes in.</summary>
internal sealed class LightHeater : IDecision
{
    public Tap? Decide(WardView ward) =>
        WardView.Stations._Devices_All[StationNumber.Heater] is DevicesHarmonic { isWeather: true } && !ward.IsPlanned(StationNumber.Heater)
            ? Tap.For(new Visit(StationNumber.Heater, Purpose.Heat))
            : null;
}
