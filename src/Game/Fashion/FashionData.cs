namespace Lumaren.Game;

/// <summary>Where the outfits are downloaded from.</summary>
public sealed class FashionData
{
    public int ID;
    public string Name = "";

    /// <summary>The version of the outfits, empty when they are built in.</summary>
    public string flagDownload = "";

    public string Link1And = "";
    public string Link2And = "";
    public string Link3And = "";
    public string Link1IOS = "";
    public string Link2IOS = "";
    public string Link3IOS = "";
}
