namespace Lumaren.Game;

/// <summary>Makes patients.</summary>
internal static class PatientTemplate
{
    /// <summary>People dress for the place: what the skins of their summer clothes are called after their own.</summary>
    private static string ClothesHere => GameSetting.IDHospital == 2 ? "-sunny-bay" : "";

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
        var shape = new TapShape(Outline.Box(0.9f, 1.7f, new(0, 0.85f)));
        shape.Enabled = false;
        shape.Pressed = patient.OnMouseDown;
        return new SceneObject("Patient")
        {
            patient._animation,
            shape,
            new CusManager(),
            patient,
            signs,
        };
    }
}
