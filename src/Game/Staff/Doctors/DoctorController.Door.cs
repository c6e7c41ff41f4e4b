namespace Lumaren.Game;

// The doctors' door: it opens for whoever passes and closes by itself.
public sealed partial class DoctorController
{
    private const float SecondsOpen = 1;

    private float _timeCloseDoor;

    /// <summary>The leaves of the door.</summary>
    public DoorLeaf[] Door { get; init; } = [];

    /// <summary>With the shoes boost everything at the door happens twice as fast.</summary>
    private static float Pace => GameSetting.isUsingRocket ? 2 : 1;

    public void OpenDoor()
    {
        _timeCloseDoor = SecondsOpen / Pace;
        TurnDoor(open: true);
    }

    public void CloseDoor()
    {
        _timeCloseDoor = 0;
        TurnDoor(open: false);
    }

    protected override void OnFrame()
    {
        HearSteps();
        if (!GameSetting.IsRunning)
        {
            return;
        }
        if (_timeCloseDoor > 0)
        {
            _timeCloseDoor -= Clock.Delta;
        }
        else
        {
            CloseDoor();
        }
    }

    private void TurnDoor(bool open)
    {
        foreach (var leaf in Door)
        {
            leaf.Turn(open, Pace);
        }
    }
}
