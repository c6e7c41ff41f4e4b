/*
 * Draws the number of a step on a plate that tells whether the player has reached it, and builds
 * the badge for steps sold in one go. The number stays empty until Show is called.
 */
namespace Lumaren.Game;

/// <summary>The number of a step.</summary>
public sealed class StepTag : Box
{
    private readonly Frame _plate = new("season/tag-ahead", (84, 52));
    private readonly Caption _number = new("", Lettering.Tab, (64, 40), at: (0, 1));

    public StepTag((float X, float Y) at = default, Anchor? anchor = null) : base("Tag", (84, 52), at, anchor)
    {
        Add(_plate);
        Add(_number);
    }

    /// <summary>So many steps are sold at once: it stands at a corner of what sells them.</summary>
    public static Box Ahead(int steps, (float X, float Y) at) => new("Steps", (124, 76), at, Anchor.TopRight)
    {
        new Image("season/tag-reached") { KeepShape = true },
        new Caption("+" + Words.Digits(steps), Lettering.Button, (96, 52)),
    };

    public void Show(int number, bool isReached)
    {
        _plate.Picture = Pictures.Get(isReached ? "season/tag-reached" : "season/tag-ahead");
        // Colour and outline are set in both cases, so a tag that is shown again keeps nothing of
        // its former state.
        var look = isReached ? Lettering.Tab : Lettering.Tab with { Colour = Palette.Quiet, Outline = 0 };
        (_number.Label.Colour, _number.Label.Outline) = (look.Colour, look.Outline);
        _number.Label.Text = Words.Digits(number);
    }
}
