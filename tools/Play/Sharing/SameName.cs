namespace Lumaren.Play.Sharing;

/// <summary>On every device the player signs in by the same name, without being asked.</summary>
internal sealed class SameName : ISocialLogin
{
    public void SignIn(Action<SocialProfile?> done) => APIExtensions.SendPostAPI<SignInResult>(
        APIServerManager.Instance,
        new APISignIn("player", "a secret that nobody else knows", found: true),
        reply => done(reply.IsSucessRequest() ? reply.Profile : null),
        (_, _) => done(null));
}
