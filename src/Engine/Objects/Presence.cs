using System.Diagnostics.CodeAnalysis;

namespace Lumaren.Engine;

/// <summary>Tells whether a reference still stands for something in the game.</summary>
public static class Presence
{
    /// <summary>False for nothing and for what has been destroyed, even before the frame ends.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    /// <inheritdoc cref="Exists(SceneObject?)"/>
    public static bool Exists([NotNullWhen(true)] this Component? component) =>
        component is { State: not LifeState.Gone } && component.Carrier is null or { IsDestroyed: false };
}
