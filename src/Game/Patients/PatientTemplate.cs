namespace Lumaren.Game;

/// <summary>Makes patients.</summary>
internal static class PatientTemplate
{
    private static readonly string[] s_umbrellas = ["umbrella-coral", "umbrella-butter", "umbrella-teal"];

    /// <summary>People dress for the place: what the skins of their clothes there are called after their own.</summary>
    public static string ClothesHere => GameSetting.IDHospital switch { 2 => "-sunny-bay", 3 => "-rainford", 4 => "-fernwood", _ => "" };

    /// <summary>Someone of this look, with everything a patient needs.</summary>
    public static SceneObject Make(IDPatientData look)
    {
        var signs = CusOrder.Template(out var order);
        var patient = new CusObject
        {
            idPatient = look.ID,
            Voice = PatientVoice.Of(look.idPatient),
            _animation = new Figure("people", look.skinName + ClothesHere) { Stands = true },
            _CusOrder = order,
        };
        order._cus = patient;
        var shape = new PatientShape(patient._animation) { Enabled = false, Pressed = patient.OnMouseDown };
        return new SceneObject("Patient")
        {
            patient._animation,
            shape,
            new CusManager(),
            patient,
            signs,
        };
    }

    /// <summary>Somebody of this look in the street before the pharmacy, under an umbrella.</summary>
    /// <param name="look">Who it is.</param>
    /// <param name="places">Where customers wait.</param>
    public static CusMedicineStore MakeCustomer(IDPatientData look, IReadOnlyList<Spot> places)
    {
        var figure = new Figure("people", look.skinName + ClothesHere, s_umbrellas[Chance.Range(0, s_umbrellas.Length)])
        {
            Order = places[0].Order,
            Stands = true,
        };
        var customer = new CusMedicineStore(figure, places) { idPatient = look.ID };
        _ = new SceneObject("Customer") { figure, new PatientShape(figure) { Of = DevicesMedicineStore.Instance!.Shape }, new CusManager(), customer };
        return customer;
    }
}
