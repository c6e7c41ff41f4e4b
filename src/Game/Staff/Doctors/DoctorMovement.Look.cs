namespace Lumaren.Game;

// How doctors look and move.
public sealed partial class DoctorMovement
{
    private const float WalkPace = 2.5f;

    private static readonly string[] s_specialities = ["", "bone", "liver", "heart", "stomach", "ear"];

    /// <summary>Who works in each speciality: a man and a woman, all of whom can be told apart from afar.</summary>
    private static readonly (string Man, string Woman)[] s_heads =
    [
        default,
        ("curls-doctor", "scarf-doctor"),
        ("doctor", "bun-doctor"),
        ("ginger-doctor", "knot-doctor"),
        ("silver-doctor", "grandma-doctor"),
        ("raven-doctor", "lilac-scarf-doctor"),
    ];

    private Figure _figure = null!;
    private string _walk = "walkRight";
    private string _playing = "";

    private static float Haste => GameSetting.isUsingRocket ? BoostRewards.RowOf(BOOST_TYPE.Rocket).Effect : 1;

    /// <summary>Doctors of Rainford stand left of their patients, and so do those at Sunny Bay's beds for emergencies.</summary>
    private bool FacesRight => GameSetting.IDHospital == 3 || (GameSetting.IDHospital == 2 && ID_Bed is 7 or 8);

    internal static Figure MakeFigure(int speciality, int gender) =>
        new("people", gender == 1 ? s_heads[speciality].Woman : s_heads[speciality].Man, s_specialities[speciality]) { Stands = true };

    /// <summary>Examines the patient.</summary>
    public void LoadWork() => SetAnim(FacesRight ? "workRight" : "workLeft");

    /// <summary>Waits beside the bed while the patient is at a machine.</summary>
    public void StopLoadWork() => SetAnim(FacesRight ? "idleRight" : "idleLeft", loop: false);

    public void AniPause() => _figure.Speed = 0;

    /// <summary>The level goes on; whoever goes home hurries.</summary>
    public void AniMoveTo() => _figure.Speed = isEnd ? 2 : 1;

    /// <summary>Cheers beside the bed; whoever is on the way home goes on.</summary>
    public void AniGameWin()
    {
        if (!isEnd)
        {
            React("win");
        }
    }

    public void AniGameLose() => React("lose2");

    private void React(string name)
    {
        _figure.Speed = 1;
        SetAnim(name);
    }

    private void TurnTo(Vector2 place)
    {
        _walk = Walks.OfDoctors.Towards(Object.LocalPosition, place, straight: _walk);
        SetAnim(_walk, WalkPace * Haste);
    }

    private void SetAnim(string name, float speed = 1, bool loop = true)
    {
        if (name != _playing)
        {
            _playing = name;
            _figure.Play(0, name, loop, speed);
        }
    }
}
