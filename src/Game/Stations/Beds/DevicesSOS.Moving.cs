/*
 * Moves the ambulance, its door and the beds, while the rest of the class decides who comes and
 * goes. An arrival runs Approach beside its own delay, then OpenDoor and Roll; a patient out of
 * patience gets DriveUp, OpenDoor and Roll at once. The pending closing is shared through
 * _closing, so a new ambulance can cancel what the last one left behind.
 */
namespace Lumaren.Game;

// The ambulance behind its door, and beds that roll.
public sealed partial class DevicesSOS
{
    private const float RollTime = 1;
    private const float DoorStaysOpen = 3;
    private const float FarAway = 0.55f;

    /// <summary>Beds come from beyond the right wall.</summary>
    private static readonly Vector2 s_outside = new(6.5f, 0);

    private Routine? _closing;

    /// <summary>The two leaves of the sliding door.</summary>
    public required DoorLeaf[] Door { get; init; }

    /// <summary>The ambulance, which stands behind the door.</summary>
    public required SceneObject Ambulance { get; init; }

    private static void Place(DevicesBed bed, CusObject? cus, Vector2 away)
    {
        bed.Look.Away = away;
        if (cus is not null)
        {
            cus.Object.LocalPosition = bed._PosOnBed.LocalPosition + away;
        }
    }

    /// <summary>
    /// Time stands still while the game is not running, so bed and patient wait in mid-roll.
    /// Arrivals start fast and brake, departures start gently: after half the time a bed coming in
    /// has covered about 71% of the way, one going out 50%.
    /// </summary>
    private static IEnumerator<Wait> Roll(DevicesBed bed, CusObject? cus, Vector2 from, Vector2 to)
    {
        for (var time = 0f; time < RollTime; time += GameSetting.IsRunning ? Clock.Delta : 0)
        {
            var share = MathF.Sin(time / RollTime * MathF.PI / 2);
            Place(bed, cus, Vector2.Lerp(from, to, to == Vector2.Zero ? share : share * share));
            yield return Wait.Frame;
        }
        // The loop ends before the share reaches 1, so the last step sets the exact place.
        Place(bed, cus, to);
    }

    /// <summary>It is heard and seen before it is here.</summary>
    private IEnumerator<Wait> Approach()
    {
        AudioManager.Siren_red_lamp();
        DriveUp();
        yield return LevelTime.Seconds(2.4f);
        AudioManager.Instance.StopMusic(AudioType.Siren_red_lamp);
    }

    /// <summary>The ambulance comes, or stays if it is there already.</summary>
    private void DriveUp()
    {
        // A closing left from the last ambulance would otherwise shrink and hide this one.
        // OpenDoor has to follow, as it plans the next closing.
        _closing?.Stop();
        Ambulance.StopTweens();
        if (!Ambulance.Active)
        {
            Ambulance.Active = true;
            Ambulance.LocalScale = new(FarAway);
        }
        Ambulance.ScaleTo(1, 1).With(Ease.OutQuad);
    }

    private void OpenDoor()
    {
        AudioManager.Door_slide_open();
        Turn(open: true);
        _closing?.Stop();
        _closing = Run(CloseDoor());
    }

    private IEnumerator<Wait> CloseDoor()
    {
        yield return LevelTime.Seconds(DoorStaysOpen);
        AudioManager.Door_slide_close();
        Turn(open: false);
        Ambulance.ScaleTo(FarAway, 0.8f).Then(() => Ambulance.Active = false);
    }

    private void Turn(bool open)
    {
        foreach (var leaf in Door)
        {
            leaf.Turn(open, pace: 0.5f);
        }
    }

    private void Rest()
    {
        AudioManager.Instance.StopMusic(AudioType.Siren_red_lamp);
        Ambulance.StopTweens();
        Ambulance.Active = false;
        Turn(open: false);
    }
}
