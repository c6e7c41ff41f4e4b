namespace Lumaren.Game;

/// <summary>Calls at once and then every second of real time, as long as its object is on.</summary>
public sealed class Clockwork(Action tick) : Component
{
    protected override void OnEnable() => this.InvokeRepeatingSafe(tick, Wait.RealSeconds(0), Wait.RealSeconds(1));
}
