namespace Lumaren.Game;

/// <summary>The service that asks players what advertisements may remember.</summary>
public interface IConsent
{
    /// <summary>Shows its form if the player must be asked, and tells how things stand then. It may never answer.</summary>
    void Ask(Action<ConsentStatus> answered);
}
