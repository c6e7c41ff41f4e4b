namespace Lumaren.Game;

// What the level brings to events.
public sealed partial class UIGameplay
{
    // Other counters are close above, and these icons fill their whole square.
    private readonly Counter _missionPoints = new("missions/mission-clean", 96, at: (0, 0), anchor: Anchor.Right) { Icon = { Size = new(Icon.OnButton) } };
    private readonly Counter _racePoints = new("race/race-medicine", 96, at: (0, 0), anchor: Anchor.Right) { Icon = { Size = new(Icon.OnButton) } };
    private int _mission;

    /// <summary>What the level has brought to the race.</summary>
    public Box objEventRacing = null!;

    /// <summary>The work that this week's mission counts.</summary>
    public Box objEventWeekLy = null!;

    /// <summary>Shows what counts now.</summary>
    public void CheckShowEvent()
    {
        objEventRacing.Active = EventRacingManager.CanPlayEvent() && EventRacingManager.JoinEvent == 1;
        if (objEventRacing.Active)
        {
            _racePoints.Icon.Image.Picture = Pictures.Get(RaceKind.Icon);
            _racePoints.Show(EventRacingManager.score);
            this.InvokeRepeatingSafe(LeaveWithRace, Wait.RealSeconds(1), Wait.RealSeconds(1));
        }
        objEventWeekLy.Active = EventWeekLyManager.CanShowEvent();
        if (objEventWeekLy.Active)
        {
            _mission = EventWeekLyManager.ID_Mission;
            _missionPoints.Icon.Image.Picture = Pictures.Get(MissionKind.Icon(_mission));
            _missionPoints.Show(0);
        }
    }

    /// <summary>With the end of the race nothing counts any more.</summary>
    private void LeaveWithRace() => objEventRacing.Active &= EventRacingManager.CanPlayEvent();

    private void UpdateScoreEventRacing(EventName name, object? data)
    {
        _racePoints.Show(EventRacingManager.score);
        Pop(_racePoints.Icon, from: 1.4f);
    }

    /// <summary>The level has brought so much to a mission; only this week's is shown.</summary>
    public void UpdateTextEventWeekly(int idMission, int value)
    {
        if (objEventWeekLy.Active && idMission == _mission)
        {
            _missionPoints.Show(value);
            Pop(_missionPoints.Icon, from: 1.4f);
        }
    }
}
