namespace Lumaren.Game;

/// <summary>The lab: makes results from the samples that the nurse takes at the beds.</summary>
public sealed class DevicesCounterTest : DevicesLab
{
    public override bool IsSample(int item) => item is 100 or 250;

    public override void HandIn(int item) => _isWork = true;

    /// <summary>A sample was taken and will be brought.</summary>
    /// <param name="type_order">100 or 250.</param>
    /// <param name="id_Sick">The patient's sickness.</param>
    /// <param name="_CusOrder">Hears when the result is ready.</param>
    /// <param name="ischeck">The lab does not work just now, so it belongs to the run that comes next.</param>
    public void AddOrder(int type_order, int id_Sick, CusOrder _CusOrder, bool ischeck) => Lst_IdOrder.Add(type_order + id_Sick);
}
