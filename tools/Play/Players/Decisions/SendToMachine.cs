namespace Lumaren.Play.Players.Decisions;

/// <summary>Sends a patient from bed to the machine that is wanted, when it is free.</summary>
internal sealed class SendToMachine : IDecision
{
    public Tap? Decide(WardView ward)
    {
        var patient = WardView.Patients.Find(static patient =>
            patient is { isSleep: true, isCheckOrder: true, Lst_IdOrder: [var order, ..] } && WardView.IsVisit(order)
            && WardView.Stations._Devices_All[Orders.VisitOf(order)] is { _isReady: false });
        return patient is null ? null : Tap.On(WardView.Stations._Devices_Bed[patient.id_Bed]!);
    }
}
