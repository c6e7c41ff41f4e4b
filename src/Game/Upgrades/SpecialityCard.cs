/*
 * Draws one choice in the hiring popup: who works in a speciality now, the empty place, and the
 * count before and after hiring. The constructor reads the doctor data once, so the card does not
 * follow later changes. Speciality lets UIChooseDoctor find the card to mark.
 */
namespace Lumaren.Game;

/// <summary>A speciality with the doctor who works in it and the place that is still free.</summary>
public sealed class SpecialityCard : ChoiceCard
{
    public SpecialityCard(int speciality, Action chosen) : base("Speciality", (388, 430), chosen)
    {
        Speciality = speciality;
        var owned = GameData.GetDataDoctor(speciality);
        Add(new Icon(UpgradePictures.OfDoctor(speciality), 46, at: (-130, 168)));
        // Specialities count from 1, the rows of the table from 0.
        Add(new Caption("Upgrade/" + GameConfigManager.Instance.upgradeData.Doctor[speciality - 1].NameKey, Lettering.Heading, (230, 50), at: (34, 168), align: Anchor.Left));
        var room = new Box("Room", (344, 250), at: (0, 4)) { new Frame("upgrades/panel", (60, 60)) { Colour = DoctorUpgradeThing.ColourOf(speciality) } };
        if (owned is { numDoctor: > 0, IdGender: [var gender, ..] })
        {
            room.Add(new FigureBox(DoctorMovement.MakeFigure(speciality, gender), "idleLeft", (160, 246), (0, -104), 1.2f, at: (-80, 0)));
        }
        // With nobody there yet, the free place stands in the middle instead of on the right.
        room.Add(new Box("Free", (96, 190), at: (owned.numDoctor > 0 ? 80 : 0, -4)) { new Image("upgrades/free-doctor") });
        Add(room);
        Add(new Caption($"{owned.numDoctor}", Lettering.Number with { Size = 40, Colour = Palette.Quiet }, (60, 56), at: (-78, -168)));
        Add(new Icon("upgrades/arrow-to", at: (0, -168)));
        Add(new Caption($"{owned.numDoctor + 1}", Lettering.Number with { Size = 46 }, (60, 56), at: (78, -168)));
        AddTick();
    }

    public int Speciality { get; }
}
