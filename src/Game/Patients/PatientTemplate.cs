namespace Lumaren.Game;

/// <summary>Makes patients.</summary>
internal static class PatientTemplate
{
    /// <summary>Someone of this look, with everything a patient needs.</summary>
    public static SceneObject Make(IDPatientData look)
    {
        var bubble = new CusOrder
        {
            objSmile = new("Smile"),
            EffBoot1 = new("Calm"),
            _imgWeather = new("Cold"),
            _ShowOrderWater = new("Water"),
        };
        var patient = new CusObject
        {
            idPatient = look.ID,
            Voice = PatientVoice.Of(look.idPatient),
            _animation = new Figure("people", look.skinName) { Stands = true },
            _CusOrder = bubble,
        };
        bubble._cus = patient;
        var shape = TapShape.Box(0.9f, 1.7f, new(0, 0.85f));
        shape.Enabled = false;
        shape.Pressed = patient.OnMouseDown;
        return new SceneObject("Patient")
        {
            patient._animation,
            shape,
            new CusManager(),
            patient,
            new SceneObject("Order") { bubble },
        };
    }
}
