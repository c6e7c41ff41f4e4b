namespace Lumaren.Game;

/// <summary>A service at which players have a name that they can use on every device.</summary>
public interface ISocialLogin
{
    /// <summary>Lets the player sign in.</summary>
    /// <param name="done">Hears once who it is; nothing if the player has changed his mind.</param>
    void SignIn(Action<SocialProfile?> done);
}
