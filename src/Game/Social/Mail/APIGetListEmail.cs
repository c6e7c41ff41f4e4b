namespace Lumaren.Game;

/// <summary>Asks what lies in the player's letter box.</summary>
public sealed class APIGetListEmail : APIBase
{
    public APIGetListEmail() => AddIdentity();

    public override string protocol => "email_user_get";
}
