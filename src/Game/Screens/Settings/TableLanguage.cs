namespace Lumaren.Game;

/// <summary>The languages in the order in which they are offered.</summary>
public static class TableLanguage
{
    public const string TABLE_NAME = "Language";

    public static List<LanguageItemData> LoadLocalCfg() => TableReader.ReadRows<LanguageItemData>(TABLE_NAME);
}
