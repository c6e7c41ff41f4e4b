namespace Lumaren.Game;

/// <summary>The ways to save a level that is all but lost.</summary>
public sealed class TableDontGiveUp
{
    /// <summary>More time.</summary>
    public DontGiveUpData NMT = new();

    /// <summary>A patient who leaves is held back.</summary>
    public DontGiveUpData Patient = new();

    /// <summary>More patients.</summary>
    public DontGiveUpData NMC = new();

    /// <summary>Something thrown away is forgiven.</summary>
    public DontGiveUpData NSC = new();

    public static TableDontGiveUp LoadLocalCfg() => TableReader.Read<TableDontGiveUp>("DontGiveUp");
}
