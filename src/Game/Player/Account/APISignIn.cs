namespace Lumaren.Game;

/// <summary>Checks a name and its password.</summary>
public sealed class APISignIn : APIBase
{
    /// <param name="found">A name that nobody has becomes this player's.</param>
    public APISignIn(string name, string password, bool found)
    {
        AddField("name", name);
        AddField("password", password);
        AddField("found", found ? "1" : "0");
    }

    public override string protocol => "user_sign_in";
}
