/*
 * Keeps one hospital's stars, marks and doctor level as numbers, with separate stores for
 * decorations and upgrades. The three share a prefix made from the hospital's number, and
 * SetPrefix keeps them in step. DataManager.GetDataHospital makes an instance when it is first
 * asked for. DataModel.LoadAllDatas drops them all, so a reference held across a restore is no
 * longer the one in use.
 */
namespace Lumaren.Game;

/// <summary>What the player has reached in one hospital: its stars, its upgrades, its doctors.</summary>
public sealed class DataHospital : DataManagerBase
{
    public DataHospital(int id)
    {
        Id = id;
        // Must come before SetPrefix, whose override below already uses dataDecorate and would
        // meet null.
        dataDecorate = KeepRecordsOf(new DataDecorateSync());
        SetPrefix("hospital" + id);
    }

    public int Id { get; }

    public DataDecorateSync dataDecorate { get; }

    /// <summary>Nothing writes there yet, so it is no part of the progress.</summary>
    public DataUpgrade dataUpgrade { get; } = new();

    /// <summary>
    /// Stored by itself and not summed from the CompleteStar values, so setting one of those leaves
    /// it unchanged.
    /// </summary>
    public int TotalStars
    {
        get => GetInt("TotalStar", 0);
        set => SetInt("TotalStar", value);
    }

    public int CompleteStar1
    {
        get => GetInt("CompleteStar1", 0);
        set => SetInt("CompleteStar1", value);
    }

    public int CompleteStar2
    {
        get => GetInt("CompleteStar2", 0);
        set => SetInt("CompleteStar2", value);
    }

    public int CompleteStar3
    {
        get => GetInt("CompleteStar3", 0);
        set => SetInt("CompleteStar3", value);
    }

    /// <summary>1 once the gift for this hospital has been opened.</summary>
    public int HospitalGift
    {
        get => GetInt("HospitalGift", 0);
        set => SetInt("HospitalGift", value);
    }

    public int OpenMap
    {
        get => GetInt("OpenMap", 0);
        set => SetInt("OpenMap", value);
    }

    public int ShowStaterPack
    {
        get => GetInt("ShowStaterPack", 0);
        set => SetInt("ShowStaterPack", value);
    }

    public int OpenComingSoon
    {
        get => GetInt("OpenComingSoon", 0);
        set => SetInt("OpenComingSoon", value);
    }

    public int Lv_UpDoctor
    {
        get => GetInt("Lv_UpDoctor", 0);
        set => SetInt("Lv_UpDoctor", value);
    }

    /// <summary>
    /// For hospital 3 the prefixes are hospital3, upgrade_hospital3 and decorate_hospital3, which
    /// keeps equal keys in the three stores apart.
    /// </summary>
    public override void SetPrefix(string prefix)
    {
        base.SetPrefix(prefix);
        dataUpgrade.SetPrefix("upgrade_" + prefix);
        dataDecorate.SetPrefix("decorate_" + prefix);
    }

    public override void DeleteAll()
    {
        base.DeleteAll();
        dataUpgrade.DeleteAll();
    }
}
