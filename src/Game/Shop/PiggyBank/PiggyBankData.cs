namespace Lumaren.Game;

/// <summary>How a piggy bank fills and what it takes to break it.</summary>
public sealed class PiggyBankData
{
    public int ID;

    /// <summary>Gems in a new one.</summary>
    public int Free;

    /// <summary>Gems from which it can be broken.</summary>
    public int Rank1;

    /// <summary>Gems that it can hold.</summary>
    public int Rank2;

    public float Price;

    /// <summary>Gems for a win, below and from the first mark.</summary>
    public int GemLevel1;

    public int GemLevel2;
    public int Time1;

    /// <summary>Seconds to break a full one.</summary>
    public int Time2;

    public string Bundle = "";
    public float Regular;
    public float Hard;
    public float SuperHard;

    /// <summary>Levels until the next one.</summary>
    public int Level;
}
