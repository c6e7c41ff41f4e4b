/*
 * Draws a speciality as a coloured panel with its first doctor or a bag, an effect icon and the
 * current rank. The constructor builds the layers once; Show recolours and toggles them, and
 * builds a new figure only when the gender differs from the one kept in _shown.
 */
namespace Lumaren.Game;

/// <summary>Whoever works in a speciality, on its colour, with the rank that levels ask for.</summary>
public sealed class DoctorUpgradeThing : UpgradeThing
{
    private readonly Image _panel = new Frame("upgrades/panel", (60, 60));
    private readonly Icon _bag = new((Picture?)null, 62);
    private readonly Icon _effect = new("upgrades/effect-faster", 54, at: (62, 20));
    private readonly Box _rank;

    /// <summary>
    /// Gender of the figure that Picture holds, -1 before there is one. As genders start at 0, the
    /// first doctor always differs and gets drawn.
    /// </summary>
    private int _shown = -1;

    public DoctorUpgradeThing() : base((212, 116), at: (0, 42))
    {
        Picture = new Box("Doctor", (130, 112), at: (-38, 0));
        _rank = MakeBadge((60, -30));
        Add(_panel);
        Add(Picture);
        Add(_bag);
        Add(_effect);
        Add(_rank);
    }

    public override void Show(UpgradeItemBase item, UpgradeEffect effect)
    {
        // Only the first entry of IdGender counts; without doctors, or with an empty list, the
        // result is -1.
        var gender = GameData.GetDataDoctor(item.id) is { numDoctor: > 0, IdGender: [var first, ..] } ? first : -1;
        _panel.Colour = ColourOf(item.id);
        _bag.Image.Picture = UpgradePictures.OfDoctor(item.id);
        _bag.Image.Colour = Colour.White.WithOpacity(item.unlocked ? 1 : 0.35f);
        // The bag stands in while the item is locked or nobody works there. Picture takes the
        // opposite state below, so exactly one of the two shows.
        _bag.Active = !item.unlocked || gender < 0;
        _effect.Active = item.unlocked && !item.maxedRank;
        ShowValue(_rank, item.unlocked ? Words.Number(item.currentRank) : "");
        Picture.Active = !_bag.Active;
        if (Picture.Active && _shown != gender)
        {
            _shown = gender;
            UIUtils.Destroy(Picture);
            Picture.Add(new FigureBox(DoctorMovement.MakeFigure(item.id, gender), "idleLeft", (130, 112), (0, -138), 1.15f));
        }
    }

    /// <summary>The lining of the coats in this speciality, but paler.</summary>
    public static Colour ColourOf(int speciality) => Colour.Hex(speciality switch
    {
        1 => "FFE0AE",
        2 => "E2D6F8",
        3 => "FFCDD4",
        4 => "D3ECBC",
        _ => "CFE8FA",
    });
}
