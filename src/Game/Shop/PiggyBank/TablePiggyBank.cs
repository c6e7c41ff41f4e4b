namespace Lumaren.Game;

/// <summary>The piggy bank; everybody has the same.</summary>
public sealed class TablePiggyBank
{
    public PiggyBankData data = new();

    public static TablePiggyBank LoadLocalCfg() => new()
    {
        data = TableReader.Read<Dictionary<int, PiggyBankData>>("PiggyBank").GetValueOrDefault(1) ?? new(),
    };
}
