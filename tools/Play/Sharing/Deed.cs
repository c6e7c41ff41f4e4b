using System.Text.Json.Nodes;

namespace Lumaren.Play.Sharing;

/// <summary>What players do here: they win, or they buy. The name of a deed says what it brings.</summary>
internal static class Deed
{
    /// <summary>Where a save carries the names of all its deeds.</summary>
    public const string Key = "witness";

    public static string[] In(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static string[] InCopy(string copy) =>
        JsonNode.Parse(copy)?["common_s"] is { } texts && JsonNode.Parse((string)texts!)?[Key] is { } deeds ? In((string)deeds!) : [];

    /// <summary>Does it: everything in one frame, as in the game.</summary>
    public static void Do(string name)
    {
        var common = DataManager.GetDataModel().common;
        common.SetString(Key, $"{common.GetString(Key)} {name}");
        var map = DataManager.Instance.GetDataWorldmap(1);
        map.Level += LevelsOf(name);
        // In another store, so that a save made of two shows.
        var hospital = DataManager.Instance.GetDataHospital(1);
        hospital.SetInt(Key, hospital.GetInt(Key) + PointsOf(name));
    }

    public static int LevelsOf(string name) => IsWon(name) ? 1 : 0;

    public static int PointsOf(string name) => IsWon(name) ? 100 + name.Length : -30;

    private static bool IsWon(string name) => name.EndsWith('w');
}
