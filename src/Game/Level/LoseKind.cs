namespace Lumaren.Game;

/// <summary>Why a level was lost, as it is stored.</summary>
public static class LoseKind
{
    public const int ThingThrownAway = 1;
    public const int PatientLeft = 2;
    public const int TooFewCoins = 3;
    public const int TooFewPatients = 4;
}
