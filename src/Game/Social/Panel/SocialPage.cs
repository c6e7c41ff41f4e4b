namespace Lumaren.Game;

/// <summary>The pages of the team screen. A player sees those that fit him.</summary>
public enum SocialPage
{
    Create,
    Join,
    Team,
    Rank,
    Chat,
}
