namespace Lumaren.Game;

/// <summary>Where the tables come from: plain test data, the live data set, or only what is built in.</summary>
public enum STATEDATABASE
{
    DEV,
    LIVE,
    LOCAL,
}
