namespace Lumaren.Game;

/// <summary>The ways to play a ward, as <see cref="GameSetting.ModeGameplay"/> holds them.</summary>
public static class PlayKind
{
    /// <summary>A numbered level of a hospital.</summary>
    public const int Level = 0;

    /// <summary>What follows a hospital's last level: each one is a little harder than the one before.</summary>
    public const int Endless = 1;

    /// <summary>The event with emergencies.</summary>
    public const int Rush = 2;

    /// <summary>A run that lasts as long as the player does.</summary>
    public const int Survival = 3;
}
