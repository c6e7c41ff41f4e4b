namespace Lumaren.Game;

/// <summary>Asks where the player is.</summary>
public sealed class APICountry : APIBase
{
    public override string protocol => "country";
}
