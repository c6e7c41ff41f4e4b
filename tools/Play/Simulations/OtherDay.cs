namespace Lumaren.Play.Simulations;

/// <summary>Time goes by as always, but it began on another day.</summary>
/// <param name="beginning">The time it was in the moment <paramref name="since"/>.</param>
internal sealed class OtherDay(DateTimeOffset beginning, DateTimeOffset since) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => beginning + (System.GetUtcNow() - since);
}
