namespace Lumaren.Play.Sharing;

/// <summary>On every device the player signs in by the same name, without being asked.</summary>
internal sealed class SameName(string name = "player") : ISocialLogin
{
    public void SignIn(Action<SocialProfile?> done) => APIExtensions.SendPostAPI<SignInResult>(
        APIServerManager.Instance,
        new APISignIn(name, "a secret that nobody else knows", found: true),
        reply => done(reply.IsSucessRequest() ? reply.Profile : null),
        (_, _) => done(null));
}
