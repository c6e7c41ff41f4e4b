namespace Lumaren.Game;

/// <summary>A customer of the pharmacy: walks up the street as far as the line allows, and asks for something at the counter.</summary>
/// <param name="figure">How the customer looks.</param>
/// <param name="places">The places in the street; the last one is at the counter.</param>
public sealed class CusMedicineStore(Figure figure, IReadOnlyList<Spot> places) : Component
{
    /// <summary>People in the street are in a hurry, for it rains.</summary>
    private const float Pace = 2;

    private int _next;
    private string _pose = "";
    private bool _hasArrived;

    /// <summary>How far the customer may go, by the number of the place.</summary>
    public int Place { get; set; }

    /// <summary>Who it is.</summary>
    public int idPatient { get; init; }

    /// <summary>Hears once when the customer stands at the counter.</summary>
    public Action? Arrived { get; set; }

    /// <summary>Has got everything: a hop for joy, and gone.</summary>
    public void AniFinish()
    {
        Enabled = false;
        figure.Speed = 1;
        figure.Play(0, "HappyOut", loop: false, 1);
    }

    protected override void OnFrame()
    {
        figure.Speed = GameSetting.IsRunning ? 1 : 0;
        if (!GameSetting.IsRunning)
        {
            return;
        }
        var (here, there) = (Object.LocalPosition, places[_next].LocalPosition);
        if (!here.IsAt(there))
        {
            Show(Walks.OfCustomers.Towards(here, there));
            Object.LocalPosition = here.MovedTowards(there, GameSetting.SpeedDoctorNPC * Clock.Delta);
        }
        else if (_next < Place)
        {
            _next++;
        }
        else
        {
            Show("IdleFR");
            if (!_hasArrived && _next == places.Count - 1)
            {
                _hasArrived = true;
                Arrived?.Invoke();
            }
        }
    }

    private void Show(string pose)
    {
        if (_pose != pose)
        {
            figure.Play(0, _pose = pose, loop: true, Pace);
        }
    }
}
