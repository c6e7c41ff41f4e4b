namespace Lumaren.Engine.Tests;

/// <summary>Gives each test a game of its own, in which no failure is passed over.</summary>
public abstract class EngineTests : IDisposable
{
    private protected readonly World _world = new(new WorldOptions { Strict = true });

    public void Dispose() => _world.Dispose();
}
