namespace Lumaren.Game;

/// <summary>The nurse beside a screen, larger than in the ward, in the clothes that the player has chosen.</summary>
public sealed class NursePortrait : Box
{
    /// <summary>Figures are made for the world, where a hundred pixels are one.</summary>
    private const float Largeness = 3.2f * 100;

    private readonly Figure _figure = new("people", "nurse");

    /// <param name="animation">What she does at first.</param>
    /// <param name="at">Where her feet are.</param>
    public NursePortrait(string animation, (float X, float Y) at) : base("Nurse", (0, 0), at)
    {
        // She faces what the screen says.
        LocalScale = new(-Largeness, Largeness);
        NurseFashions.LoadIndexSkin(_figure);
        _figure.Play(0, animation);
        Add(_figure);
    }

    public void Play(string animation, bool loop = true) => _figure.Play(0, animation, loop);
}
