namespace Lumaren.Play.Lives;

// What a player drags.
internal sealed partial class Hand
{
    private const float Frame = 1 / 60f;
    private const int FramesOfDrag = 12;

    /// <summary>Drags something from one point of the window to another.</summary>
    public void Drag(Vector2 from, Vector2 to)
    {
        game.World.Input.Post(new PointerEvent(PointerAction.Press, from));
        for (var frame = 1; frame <= FramesOfDrag; frame++)
        {
            game.World.Step(Frame);
            game.World.Input.Post(new PointerEvent(PointerAction.Move, Vector2.Lerp(from, to, (float)frame / FramesOfDrag)));
        }
        game.World.Input.Post(new PointerEvent(PointerAction.Release, to));
        game.World.Step(Frame);
    }

    /// <summary>Moves every list of a screen that is long enough far away from its beginning.</summary>
    public void DragLists(PopWindowsBase screen)
    {
        foreach (var list in screen.Object.FindAll<ScrollView>().Where(static list => list.IsOn && list.Range != Vector2.Zero).ToList())
        {
            var middle = game.World.Camera.ToWindow(TutorialTarget.PointOf(list.Object));
            Drag(middle, middle / 4);
        }
    }

    /// <summary>Brings something into sight.</summary>
    /// <returns>Whether there is a list around it.</returns>
    private static bool ScrollTo(SceneObject thing)
    {
        for (var around = thing.Parent; around is not null; around = around.Parent)
        {
            if (around.Get<ScrollView>() is { } list)
            {
                list.Focus((Box)thing, atOnce: true);
                return true;
            }
        }
        return false;
    }
}
