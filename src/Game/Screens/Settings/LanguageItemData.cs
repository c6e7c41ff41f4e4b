namespace Lumaren.Game;

/// <summary>A language that players may choose.</summary>
public sealed class LanguageItemData
{
    public int ID;

    /// <summary>The name of the file with its texts: "en".</summary>
    public string Name = "";

    /// <summary>Only complete languages are offered.</summary>
    public bool TurnOn;
}
