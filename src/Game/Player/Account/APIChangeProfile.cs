namespace Lumaren.Game;

/// <summary>Tells the server how others see the player.</summary>
public sealed class APIChangeProfile : APIBase
{
    public APIChangeProfile() => AddIdentity();

    public override string protocol => "user_change_profile";
}
