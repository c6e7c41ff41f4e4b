namespace Lumaren.Game;

/// <summary>Somebody beside a screen, larger than in the ward: the nurse in her clothes, or a patient.</summary>
public sealed class SideFigure : Box
{
    private readonly Figure _figure = new("people", "nurse") { IsCloseUp = true, OnRealTime = true };

    /// <param name="animation">What she does at first.</param>
    /// <param name="at">Where her feet are.</param>
    public SideFigure(string animation, (float X, float Y) at) : base("Nurse", (0, 0), at)
    {
        // Figures are made for the world, where a hundred pixels are one.
        var size = 100 * (_figure.Model.CloseUp?.Size ?? 1);
        // They face what the screen says.
        LocalScale = new(-size, size);
        NurseFashions.LoadIndexSkin(_figure);
        _figure.Play(0, animation);
        Add(_figure);
    }

    /// <summary>A patient takes the nurse's place.</summary>
    public void Show(string skin, string animation)
    {
        _figure.Wear(skin);
        _figure.Play(0, animation);
    }

    /// <summary>The nurse tries something on.</summary>
    public void Dress(int head, int body, int shoes, int accessory) => NurseFashions.UpdateCharacterSkin(_figure, head, body, shoes, accessory);

    public void Play(string animation, bool loop = true) => _figure.Play(0, animation, loop);
}
