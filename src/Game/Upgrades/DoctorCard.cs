namespace Lumaren.Game;

/// <summary>A doctor who would like to come.</summary>
public sealed class DoctorCard : ChoiceCard
{
    public DoctorCard(int speciality, int gender, Action chosen) : base("Doctor", (432, 480), chosen)
    {
        Gender = gender;
        Add(new Box("Light", (352, 352), at: (0, 4)) { new Image("upgrades/disc") { Colour = DoctorUpgradeThing.ColourOf(speciality) } });
        Add(new FigureBox(DoctorMovement.MakeFigure(speciality, gender), "idleLeft", (400, 450), (0, -192), 2, at: (0, 0)));
        AddTick();
    }

    /// <summary>0 is a man, 1 a woman.</summary>
    public int Gender { get; }
}
