/*
 * Builds the canvas on which lessons appear: the tap block, the light with its hand, the words and
 * the star. It makes the components first and hangs them into one tree, where Into fills the
 * fields that a running lesson uses.
 */
namespace Lumaren.Game;

public sealed partial class TutorialManage
{
    /// <summary>What a scene needs to have lessons.</summary>
    public static SceneObject Template()
    {
        var lessons = new TutorialManage();
        var light = new TutorialTarget { objBlur = new Spotlight() };
        // Follow lights no more places than there are areas here, so two is the limit. Each area
        // gets a box of its own below, because Follow moves and sizes that box through
        // area.Object.
        light.onClick = [light.MakeArea(), light.MakeArea()];
        var bubble = new TutorialConversation();
        var canvas = new ScreenCanvas("Lessons", Layer.Tutorial)
        {
            lessons,
            lessons.Sight,
            new Box("Block") { new TapArea { Clicked = lessons.OnClick } }.Into(out lessons.objBlock).Later(),
            new Box("Light")
            {
                new Group(),
                light,
                light.objBlur,
                new Box("Place", (100, 100)) { light.onClick[0] }.Later(),
                new Box("Place", (100, 100)) { light.onClick[1] }.Later(),
                new Box("Hand", (64, 64)) { new Image("level/hand") { DrawnFor = new(64) } }.Into(out light.objHand).Later(),
            }.Later(),
            new Box("Words", (0, 0))
            {
                bubble,
                new Box("Nurse", (0, 0)).Into(out bubble.MCDeco),
                new Box("Bubble", (0, 0)).Into(out bubble.objBubbleDeco),
                new Icon("ui/arrow", 44).Into(out bubble.next),
            }.Later(),
            new Icon("ui/star-large", 110, at: (0, 34)).Into(out lessons.objStar).Later(),
        };
        (lessons.tutorialTarget, lessons.tutorialConversation, lessons.objCanvas) = (light, bubble, canvas.Canvas);
        // Prepare and LetGo use objCanvas and tutorialTarget without a null check, so these are
        // set before the canvas is handed out.
        return canvas;
    }
}
