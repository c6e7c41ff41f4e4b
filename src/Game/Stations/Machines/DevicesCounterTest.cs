namespace Lumaren.Game;

/// <summary>The lab: makes results from the samples that the nurse takes at the beds.</summary>
public sealed class DevicesCounterTest : DevicesLab
{
    /// <summary>The patients of all orders, in their order.</summary>
    private readonly Queue<CusOrder> _patients = [];

    public override bool IsSample(int item) => item is OrderNumber.BloodSample or OrderNumber.CloserSample;

    public override void HandIn(int item)
    {
        AudioManager.Sound_DevicesCounterTest6_5();
        base.HandIn(item);
        Technician.Show("Work");
    }

    /// <summary>A sample was taken and will be brought.</summary>
    /// <param name="type_order"><see cref="OrderNumber.BloodSample"/> or <see cref="OrderNumber.CloserSample"/>.</param>
    /// <param name="id_Sick">The patient's sickness.</param>
    /// <param name="_CusOrder">Hears when the result is ready.</param>
    public void AddOrder(int type_order, int id_Sick, CusOrder _CusOrder)
    {
        AddOrder(type_order + id_Sick);
        _patients.Enqueue(_CusOrder);
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _patients.Clear();
    }

    protected override void FinishWork()
    {
        AudioManager.Machine_TestTube_End();
        AudioManager.ShopMachine_TestTube_Working();
        foreach (var order in Lst_IdOrder)
        {
            if (order > OrderNumber.CloserSample)
            {
                DevicesController.Instance.Get<DevicesEvaluateTest>(StationNumber.Evaluation)?.Expect(order);
            }
            Lst_IDMedicine.Add(order);
            _patients.Dequeue().OrderTubeTest();
        }
        Lst_IdOrder.Clear();
        EndRun();
    }
}
