using System.Globalization;

namespace Lumaren.Game;

/// <summary>How an upgrade looks at a rank: as an icon of its own, or as the thing stands in the ward.</summary>
public static class UpgradePictures
{
    private const int LooksOfStations = 3;

    public static Picture? Of(UpgradeItemData item, int rank) => item.Group switch
    {
        "Doctor" => OfDoctor(item.ID),
        "Revenue" => OfStation("revenue", item.ID, StationRank(item.ID)),
        _ => Pictures.Find($"upgrades/{item.IconName}-{rank}") ?? Pictures.Find("upgrades/" + item.IconName)
            ?? LocalPictures.Find($"stations/{item.IconName}-{rank}")
            ?? OfStation("upgrade", item.ID, rank),
    };

    /// <summary>The bag of a speciality.</summary>
    public static Picture OfDoctor(int speciality) => Pictures.Get(speciality switch
    {
        1 => "upgrades/doctor-bone",
        2 => "upgrades/doctor-liver",
        3 => "upgrades/doctor-heart",
        4 => "upgrades/doctor-stomach",
        _ => "upgrades/doctor-ear",
    });

    /// <summary>What a rank is good for.</summary>
    public static Picture OfEffect(string effect) => Pictures.Get(effect switch
    {
        "Walks_faster" => "upgrades/effect-speed",
        "Works_faster" => "upgrades/effect-faster",
        "More_coins" => "upgrades/effect-coins",
        "Waits_longer" => "upgrades/effect-patience",
        "Cleans_beds" or "Works_by_itself" => "upgrades/effect-auto",
        _ => "upgrades/effect-places",
    });

    /// <summary>The station whose row this is, in the look of a rank, with what stands before it as long as nobody is there.</summary>
    private static Picture? OfStation(string table, int row, int rank)
    {
        var number = row.ToString(CultureInfo.InvariantCulture);
        var pieces = Scenery.Load("hospital" + GameSetting.IDHospital).Pieces;
        var station = pieces.FirstOrDefault(piece => piece.Data.GetValueOrDefault(table) == number);
        return station is null ? null
            : pieces.Where(IsBefore).Select(Look).Aggregate(Fill(station, Look(station)), static (below, above) => above is null ? below : below?.With(above));

        bool IsBefore(Scenery.Piece piece) => piece.Data.GetValueOrDefault("part") is "front" or "step" or "tank"
            && piece.Data.GetValueOrDefault("station") == station.Data.GetValueOrDefault("station");

        Picture? Look(Scenery.Piece piece) =>
            LocalPictures.Find($"stations/{piece.Name}-{Math.Min(rank / 2 + 1, LooksOfStations)}") ?? Pictures.Find(piece.Picture);
    }

    /// <summary>Shelves differ by what lies there.</summary>
    private static Picture? Fill(Scenery.Piece station, Picture? look)
    {
        if (look is null || !station.Name.StartsWith("shelf-", StringComparison.Ordinal))
        {
            return look;
        }
        var thing = Orders.OfStation(int.Parse(station.Data["station"], CultureInfo.InvariantCulture));
        return HospitalLayout.FullShelf.Aggregate(look, (shelf, place) => shelf.With(LocalPictures.Get($"items/{thing}-carried"), place));
    }

    /// <summary>What a station pays is shown on the station as it stands there now.</summary>
    private static int StationRank(int revenue)
    {
        var number = revenue.ToString(CultureInfo.InvariantCulture);
        var piece = Scenery.Load("hospital" + GameSetting.IDHospital).Pieces
            .FirstOrDefault(piece => piece.Data.GetValueOrDefault("revenue") == number);
        return piece?.Data.GetValueOrDefault("upgrade") is { } upgrade
            && GameConfigManager.Instance.upgradeData.Device.ElementAtOrDefault(int.Parse(upgrade, CultureInfo.InvariantCulture) - 1) is { } device
                ? UpgradeValues.RankOf(device) : 1;
    }
}
