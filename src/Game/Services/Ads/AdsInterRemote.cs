namespace Lumaren.Game;

/// <summary>How often an ad interrupts at one place.</summary>
public sealed class AdsInterRemote
{
    public int Hosp;
    public string Place = "";
    public int LevelUnlockT1;
    public int LevelUnlock;
    public int ShowEvery;
    public int FrequencyT1;
    public int Trequency;
    public int TimeDelay;
}
