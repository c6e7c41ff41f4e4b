namespace Lumaren.Game;

/// <summary>What the nurse thinks when she can do nothing: a bubble over her head, and marks where the missing things are.</summary>
public sealed class NurseSuggest : Component
{
    private const float MarkTime = 4;

    private const string NotYet = "ui/clock";

    private NurseThought _thought = null!;
    private Routine? _thinking;

    private static float ThoughtTime => GameConfigManager.Instance.tableGameConfig.Time_AutoTut_Show_bubble;

    /// <summary>The station that she came to is empty or at work.</summary>
    public void StartSuggestTimeDevices()
    {
        if (!_thought.Shows(NotYet))
        {
            AudioManager.Sound_SuggestSound();
            Think(NotYet, ThoughtTime);
        }
    }

    /// <summary>She carries nothing that was ordered here: marks the stations that have it.</summary>
    public void NotificationOrder(IReadOnlyList<int> Lst_IdOrder)
    {
        if (Lst_IdOrder.Count > 0)
        {
            AudioManager.Sound_SuggestSound();
            Think("ui/help", ThoughtTime);
        }
        foreach (var order in Lst_IdOrder)
        {
            foreach (var station in StationsFor(order))
            {
                Mark(station);
            }
        }
    }

    /// <summary>Rings a station of this ward: something is to be had there.</summary>
    public void Mark(int station)
    {
        if (DevicesController.Instance._Devices_All[station] is { } place)
        {
            EffectController.Instance.InsEffect(EffectInit.StationRing(), place.Look.Middle, MarkTime, place.Object);
        }
    }

    /// <summary>All visits were called off.</summary>
    public void ShowStop() => Think("ui/stop", 1);

    protected override void OnCreate() => Object.Add(_thought = new NurseThought());

    /// <summary>Where an order is to be had; if its station has none left, also where it is made from.</summary>
    internal static int[] StationsFor(int order)
    {
        if (Orders.Find(order) is not { IsVisit: false, Station: > 0 and var station } row)
        {
            return [];
        }
        if (row.MadeAt > 0)
        {
            return SterilizationArea.Instance?.With(order) is not null || DevicesController.Instance._Devices_All[station]?.Offers(order) == true
                ? [station] : [row.MadeAt, station];
        }
        return row.IsResult && DevicesController.Instance._Devices_All[station] is not DevicesLab { Lst_IDMedicine.Count: > 0 } ? [] : [station];
    }

    private void Think(string picture, float seconds)
    {
        _thinking?.Stop();
        _thought.Show(picture);
        _thinking = CallLater(nameof(Think), seconds, () => _thought.Active = false);
    }
}
