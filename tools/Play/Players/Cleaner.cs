namespace Lumaren.Play.Players;

/// <summary>A machine that cleans tools.</summary>
/// <param name="Number">1, or 2 for the second one of its station.</param>
/// <param name="Item">The clean tool that it holds or will hold; 0 for none.</param>
/// <param name="Seconds">Until that is clean.</param>
internal readonly record struct Cleaner(int Number, int Item, float Seconds)
{
    public bool Works => Seconds > 0;

    /// <summary>What it holds now.</summary>
    public int Clean => Works ? 0 : Item;

    /// <summary>All machines of the ward, as they are.</summary>
    public static IEnumerable<Cleaner> Look()
    {
        if (SterilizationArea.Instance is { } area)
        {
            return new[] { area._may1, area._may2 }.Where(static machine => machine.Object.Active && machine.IsTappable).Select(static machine => new Cleaner(
                machine.IDMachines,
                machine.ID_ItemFinish > 0 ? machine.ID_ItemFinish : Orders.CleanOf(machine.ID_ItemIn),
                machine._isReady ? machine._wordTime - machine._time + 0.01f : 0));
        }
        return WardView.Stations.Get<DevicesNeedlesPasteurize>(StationNumber.Steriliser) is { IsTappable: true } tray
            ? [new Cleaner(1, tray._Min > 0 || tray._isReady ? OrderNumber.CleanTool : 0, tray is { _isReady: true, _Min: 0 } ? tray._wordTime - tray._time + 0.01f : 0)]
            : [];
    }
}
