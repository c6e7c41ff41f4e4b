namespace Lumaren.Game;

// What the week sells, and when that could open by itself on the map, too. The map does not ask yet.
public sealed partial class DataFashionWeek
{
    private const int TiersUntilPacks = 3;
    private const int TiersUntilEmeralds = 5;

    /// <summary>The packs have opened by themselves on the map since the game began.</summary>
    public static bool FirstTimeShowPopupIAP;

    /// <summary>The emeralds have opened by themselves since then, on the map or among the gifts.</summary>
    public static bool FirstTimeShowPopupIAPEmerald;

    /// <summary>The player has won a level of the week since then.</summary>
    public static bool isPass1Level;

    /// <summary>Whoever has got a taste of it finds packs on the map.</summary>
    public static bool CanShowButtonIAP() => CanShowButton() && Store.EmeraldRank >= TiersUntilPacks && Packs is not null;

    /// <summary>Emeralds are of use until the last gift is reached.</summary>
    public static bool CanShowButtonIAPEmerald() => CanShowButton() && Store.EmeraldRank >= TiersUntilEmeralds && Store.Next is not null && Emeralds is not null;

    /// <summary>Once in a run of the game, if there is a pack left.</summary>
    public static bool CanAutoShowPopupIAP() =>
        !FirstTimeShowPopupIAP && CanShowButtonIAP() && Store.SetFashionweekIAP < FreePack && Store.HasClaimed(TiersUntilPacks) && (FirstTimeShowPopupIAP = true);

    /// <summary>Once in a run of the game, after a won level.</summary>
    public static bool CanAutoShowPopupIAPEmerald() =>
        !FirstTimeShowPopupIAPEmerald && isPass1Level && CanShowButtonIAPEmerald() && Store.HasClaimed(TiersUntilEmeralds) && (FirstTimeShowPopupIAPEmerald = true);
}
