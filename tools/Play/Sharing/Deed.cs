using System.Text.Json.Nodes;

namespace Lumaren.Play.Sharing;

/// <summary>What players do here: they win, buy, spend all their gems, or dress the nurse. The last letter of a deed's name says which.</summary>
internal static class Deed
{
    /// <summary>Where a save carries the names of all its deeds.</summary>
    public const string Key = "witness";

    private const char Won = 'w';
    private const char Bought = 'b';
    private const char Spent = 's';
    private const char Dressed = 'd';

    /// <summary>Most of the time somebody wins.</summary>
    private const string Kinds = "wwwwbbsd";

    private const int Hair = 1;
    private const int GemsOfWin = 20;

    public static string Choose(string name, Random chance) => name + Kinds[chance.Next(Kinds.Length)];

    public static string[] In(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static string[] InCopy(string copy) =>
        JsonNode.Parse(copy)?["common_s"] is { } texts && JsonNode.Parse((string)texts!)?[Key] is { } deeds ? In((string)deeds!) : [];

    /// <summary>Does it: everything in one frame, as in the game.</summary>
    public static void Do(string name)
    {
        var player = DataManager.GetDataModel();
        player.common.SetString(Key, $"{player.common.GetString(Key)} {name}");
        DataManager.Instance.GetDataWorldmap(1).Level += LevelsOf(name);
        // In another store, so that a save made of two shows.
        var hospital = DataManager.Instance.GetDataHospital(1);
        hospital.SetInt(Key, hospital.GetInt(Key) + PointsOf(name));
        switch (name[^1])
        {
            case Won:
                player.currency.CurrentGem += GemsOfWin;
                break;
            case Spent:
                player.currency.CurrentGem = 0;
                break;
            case Dressed:
                var free = ConnectDB.GetTableFashion(Hair)!.Values.Where(static part => part.State == 0).Select(static part => part.ID).ToList();
                player.fashion.currentHead = free[(free.IndexOf(player.fashion.currentHead) + 1) % free.Count];
                break;
        }
    }

    public static int LevelsOf(string name) => name[^1] == Won ? 1 : 0;

    public static int PointsOf(string name) => name[^1] switch { Won => 100 + name.Length, Bought => -30, _ => 1 };
}
