namespace Lumaren.Game;

/// <summary>The fifty signs from which a team chooses its own.</summary>
public static class TeamSign
{
    public const int Last = 50;

    /// <summary>A number that stands for none of them shows the first one.</summary>
    public static Picture Get(int number) => Pictures.Find($"team-signs/sign-{number}") ?? Pictures.Get("team-signs/sign-1");
}
