namespace Lumaren.Game;

/// <summary>How often an ad interrupts endless levels.</summary>
public sealed class AdsInterEndLessMode
{
    public int Hosp;
    public string Name = "";
    public int enabled;
    public int frequency;
}
