namespace Lumaren.Game;

/// <summary>
/// Two machines that clean tools at one station; the second comes with the first upgrade. The nurse serves them in the order in
/// which they were tapped.
/// </summary>
/// <param name="may1">The first machine, which stands in the middle as long as it is alone.</param>
/// <param name="may2">The second one.</param>
public sealed class SterilizationArea(DevicesSterilizer may1, DevicesSterilizer may2) : OneInScene<SterilizationArea>
{
    /// <summary>The machines that were tapped and not yet served, by their numbers.</summary>
    public List<int> IDMachines { get; } = [];

    public DevicesSterilizer _may1 => may1;

    public DevicesSterilizer _may2 => may2;

    /// <summary>Places the machines that have been bought; nobody has been sent to them.</summary>
    public void LoadInfo()
    {
        IDMachines.Clear();
        may2.LoadInfo();
        Arrange();
    }

    /// <summary>At the start of a level: the machines show what has been bought since the last one.</summary>
    public void LoadLevelUp()
    {
        Arrange();
        if (may2.Object.Active)
        {
            may2.LoadLevelUp();
        }
    }

    /// <summary>The machine for which the nurse has come.</summary>
    public DevicesSterilizer TakeNext()
    {
        var isSecond = IDMachines is [not 1, ..];
        if (IDMachines.Count > 0)
        {
            IDMachines.RemoveAt(0);
        }
        return isSecond ? may2 : may1;
    }

    /// <summary>The machine that holds this clean tool.</summary>
    public DevicesSterilizer? With(int order) => may1.Offers(order) ? may1 : may2.Offers(order) ? may2 : null;

    protected override void OnEnable() => LoadInfo();

    private void Arrange()
    {
        var isAlone = may1._LevelDevices < 2;
        may2.Object.Active = !isAlone;
        may1.Look.Away = isAlone ? (may2.Look.Home - may1.Look.Home) / 2 : Vector2.Zero;
    }
}
