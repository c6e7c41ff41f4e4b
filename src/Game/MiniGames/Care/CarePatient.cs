namespace Lumaren.Game;

/// <summary>The patient, whose face tells how he is.</summary>
public sealed class CarePatient(CareDrawing drawing) : OneInScene<CarePatient>
{
    private const float Better = 0.4f;

    private readonly Sprite _mood = new() { Order = 5 };

    /// <summary>Stays below the new mood until that is there.</summary>
    private readonly Sprite _last = new() { Order = 4 };

    /// <summary>How much of the treatment is done, from 0 to 1.</summary>
    public void Feel(float done)
    {
        var mood = Pictures.Get(drawing.Sheet + (done >= 1 ? "happy" : done >= Better ? "better" : "poorly"));
        if (_mood.Picture is not null && _mood.Picture != mood)
        {
            (_last.Picture, _last.Colour) = (_mood.Picture, Colour.White);
            _mood.Colour = Colour.White.WithOpacity(0);
            _mood.FadeTo(1, 0.2f).Then(() => _last.FadeTo(0, 0.15f));
        }
        _mood.Picture = mood;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(new SceneObject("Body") { new Sprite(Pictures.Get(drawing.Sheet + "patient")) }.At(drawing.Patient.Position));
        var face = new SceneObject("Face") { _mood, new SceneObject("Last") { _last } }.At(drawing.Face.Position);
        face.LocalScale = new(drawing.Face.Number("size", 1));
        Object.Add(face);
        Feel(0);
    }
}
