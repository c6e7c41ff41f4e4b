namespace Lumaren.Game.Tests.Patients.Orders;

/// <summary>What happens at beds: the player taps signs, and things are handed over as the nurse does it.</summary>
internal static class Bedside
{
    /// <summary>A full ward whose patients all have the same sickness and are sent to bed, as far as there are beds.</summary>
    public static Ward WithPatientsInBed(int sickness = 1, Action? change = null, params int[] orders)
    {
        var ward = Ward.Full(change: change);
        foreach (var cus in ward.Patients._ListCus.Take(2).ToList())
        {
            (cus.id_Sick, cus.isNotSick, cus.Cus_NumOrder, cus.TimeHospitalBed_Cus) = (sickness, false, 1, 4);
            cus.LoadOrder();
            cus.LstOrder1 = [.. orders];
            ward.Tap(cus);
            Assert.True(cus.isSleep);
        }
        ward.Run(0.5);
        return ward;
    }

    /// <summary>Hands over the first thing that the patient asks for.</summary>
    public static void Serve(this CusObject cus)
    {
        CusManager.Instance.LoadRevenue(cus.Lst_IdOrder[0]);
        cus.Lst_IdOrder[0] = 0;
        cus.LoadNurseServe();
        cus.MedicineFinish();
        cus.Lst_IdOrder.RemoveAt(0);
    }
}
