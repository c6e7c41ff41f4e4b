namespace Lumaren.Game;

/// <summary>
/// Explains an upgrade: what it is good for, and how it was, is and will be. Of a speciality it shows who works in it.
/// </summary>
public sealed partial class DetailController : OneScreen<DetailController>
{
    /// <summary>Explains this upgrade.</summary>
    public void SetUI(UpgradeItemData data)
    {
        var rank = UpgradeValues.RankOf(data);
        txtName.SetTextI18n("Upgrade/" + data.NameKey);
        txtDetail.SetTextI18n("Upgrade/" + data.DetailKey);
        var lowest = 1 + data.EmptyRanks;
        var first = Math.Clamp(rank - 1, lowest, Math.Max(lowest, data.MaxRank - ranks.Length + 1));
        for (var i = 0; i < ranks.Length; i++)
        {
            ranks[i].Show(data, first + i, rank);
        }
        for (var i = 0; i < arrows.Length; i++)
        {
            arrows[i].Active = ranks[i + 1].Active;
        }
        if (data.Group == "Doctor" && GameData.GetDataDoctor(data.ID) is { numDoctor: > 0 and var count, IdGender: { } genders })
        {
            SetUIDoctor(data.ID, genders.Take(count));
        }
    }

    /// <summary>The player's doctors take the place of the ranks, which all look alike.</summary>
    private void SetUIDoctor(int speciality, IEnumerable<int> genders)
    {
        objRanks.Active = false;
        objDoctors.Active = true;
        objDoctors.Get<Frame>()!.Colour = DoctorUpgradeThing.ColourOf(speciality);
        foreach (var gender in genders)
        {
            objDoctors.Add(new FigureBox(DoctorMovement.MakeFigure(speciality, gender), "idleLeft", (200, 214), (0, -92), 1.06f));
        }
    }
}
