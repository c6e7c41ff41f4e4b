namespace Lumaren.Game;

/// <summary>Its object goes by itself after some seconds.</summary>
public sealed class SelfDestruction(float time) : Component
{
    protected override void OnStart() => CallLater(nameof(SelfDestruction), time, Object.Destroy);
}
