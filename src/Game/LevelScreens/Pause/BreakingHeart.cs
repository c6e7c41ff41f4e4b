/*
 * Shows a heart made of overlaid pictures, one whole, two halves and a plaster, and moves them
 * with two clips. The clips reach the pictures by the names of their boxes, so a box and its clip
 * entries must be renamed together. Break puts the halves in place of the whole heart; Mend brings
 * neither half into view itself, so it has to follow a Break.
 */
namespace Lumaren.Game;

/// <summary>A large heart that breaks when a life is lost, and is mended again.</summary>
public sealed class BreakingHeart : Box
{
    private const string Breaking = "Break";
    private const string Mending = "Mend";

    /// <summary>
    /// The halves swing too far and then settle: the left one turns to 15 at 0.12 and rests at 12
    /// from 0.7. Mending starts from those same resting values, 12 and (-22, -4), so whoever
    /// changes the end of one clip must change the start of the other, or the halves jump.
    /// </summary>
    private readonly ClipPlayer _anim = new(
        new Clip(Breaking)
            .Switch("Whole", (0, false))
            .Switch("Left", (0, true))
            .Switch("Right", (0, true))
            .Turn("Left", (0, 0), (0.12f, 15), (0.7f, 12))
            .Move("Left", (0, 0, 0), (0.12f, -26, -6), (0.7f, -22, -4))
            .Turn("Right", (0, 0), (0.12f, -15), (0.7f, -12))
            .Move("Right", (0, 0, 0), (0.12f, 26, -6), (0.7f, 22, -4)),
        new Clip(Mending)
            .Turn("Left", (0, 12), (0.25f, 0))
            .Move("Left", (0, -22, -4), (0.25f, 0, 0))
            .Turn("Right", (0, -12), (0.25f, 0))
            .Move("Right", (0, 22, -4), (0.25f, 0, 0))
            .Switch("Plaster", (0, false), (0.3f, true))
            .Scale("Plaster", (0.3f, 2), (0.48f, 0.92f), (0.6f, 1)));

    public BreakingHeart((float X, float Y) at = default) : base("Heart", (180, 180), at)
    {
        Add(_anim);
        // Through a heart that still fades in one would see that it is going to break.
        Add(new Box("Left", (192, 192)) { new Image("results/heart-left") { DrawnFor = new(192) } }.Later());
        Add(new Box("Right", (192, 192)) { new Image("results/heart-right") { DrawnFor = new(192) } }.Later());
        Add(new Box("Whole", (192, 192)) { new Image("results/heart") { DrawnFor = new(192) } });
        Add(new Box("Plaster", (140, 140)) { new Image("results/plaster") { DrawnFor = new(140) } }.Later());
    }

    public void Break()
    {
        AudioManager.PlaySoundBreakHeart();
        _anim.Play(Breaking);
    }

    public void Mend()
    {
        AudioManager.PlaySoundHeart();
        _anim.Play(Mending);
    }
}
