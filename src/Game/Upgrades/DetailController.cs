namespace Lumaren.Game;

/// <summary>Explains an upgrade: what it is good for, and how it was, is and will be.</summary>
public sealed partial class DetailController : OneScreen<DetailController>
{
    /// <summary>Explains this upgrade.</summary>
    public void SetUI(UpgradeItemData data)
    {
        var rank = UpgradeValues.RankOf(data);
        txtName.SetTextI18n("Upgrade/" + data.NameKey);
        txtDetail.SetTextI18n("Upgrade/" + data.DetailKey);
        var first = Math.Clamp(rank - 1, 1, Math.Max(1, data.MaxRank - ranks.Length + 1));
        for (var i = 0; i < ranks.Length; i++)
        {
            ranks[i].Show(data, first + i, rank);
        }
    }
}
