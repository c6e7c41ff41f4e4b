namespace Lumaren.Game;

/// <summary>Who has signed in, or why not.</summary>
public sealed class SignInResult : APIResultBase
{
    public SocialProfile Profile => new(Text("id"), Text("name"), Text("token"));

    public bool IsUnknown => msg == "unknown";

    /// <summary>Somebody has this name, with another password.</summary>
    public bool IsWrong => msg == "wrong";

    /// <summary>What to tell the player.</summary>
    public string Reason => msg switch
    {
        "wrong" => "SignIn/Wrong",
        "too_often" => "SignIn/Too_often",
        "form" => "SignIn/Missing",
        _ => "Social/Server_error",
    };
}
