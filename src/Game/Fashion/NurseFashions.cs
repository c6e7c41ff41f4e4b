namespace Lumaren.Game;

/// <summary>Dresses figures of the nurse in what the player has chosen.</summary>
public static class NurseFashions
{
    private const string Uniform = "nurse";

    /// <summary>All of her that no outfit changes.</summary>
    private const string Bare = "nurse-bare";

    /// <summary>Puts on what she wears.</summary>
    /// <param name="figure">A figure of the nurse.</param>
    /// <param name="tray">How many things her tray holds; 0 without one.</param>
    public static void LoadIndexSkin(Figure figure, int tray = 0)
    {
        var worn = DataManager.GetDataModel().fashion;
        UpdateCharacterSkin(figure, worn.currentHead, worn.currentBody, worn.currentShoes, worn.currentAccessory, tray);
    }

    /// <summary>Puts on an outfit that a product contains. Without one of this number she stays as she is.</summary>
    public static void LoadSetSkin(Figure figure, int IDSet)
    {
        if (ConnectDB.loadSetFashion.Count == 0)
        {
            ConnectDB.LoadSetFashionIAP();
        }
        if (ConnectDB.loadSetFashion.GetValueOrDefault(IDSet) is { } set)
        {
            UpdateCharacterSkin(figure, set.F_headIndex, set.F_bodyIndex, set.F_shoesIndex, set.F_accessoryIndex);
        }
    }

    /// <summary>Puts on these parts; if one of them has no drawing, she wears her uniform.</summary>
    public static void UpdateCharacterSkin(Figure figure, int head, int body, int shoes, int accessory, int tray = 0)
    {
        var skins = FindSkins(figure, head, body, shoes, accessory) ?? [Uniform];
        if (tray > 0)
        {
            skins.Add("tray-" + tray);
        }
        figure.Wear([Bare, .. skins]);
    }

    private static List<string>? FindSkins(Figure figure, int head, int body, int shoes, int accessory)
    {
        var names = ConnectDB._LoadName;
        if (names.GetValueOrDefault(head) is not { } headRow || names.GetValueOrDefault(body) is not { } bodyRow
            || names.GetValueOrDefault(shoes) is not { } shoesRow || names.GetValueOrDefault(accessory) is not { } accessoryRow)
        {
            return null;
        }
        List<string> skins = [headRow.Head, headRow.Bangs, headRow.Hair, bodyRow.Body, shoesRow.Leg, accessoryRow.Accessory];
        skins.RemoveAll(static skin => skin.Length == 0);
        return skins.TrueForAll(figure.Model.SkinNames.Contains) ? skins : null;
    }
}
