/*
 * Checks that posted input waits in a queue until the next step, arrives in its order and moves
 * the pointer as it goes, and that a failing listener is logged without the text typed.
 */
namespace Lumaren.Engine.Tests;

public sealed class InputQueueTests : EngineTests
{
    [Fact]
    public void Everything_arrives_in_order_with_the_next_frame_and_answers_wait_for_the_one_after()
    {
        var heard = new List<string>();
        _world.Input.Arrived += input =>
        {
            heard.Add($"{input.GetType().Name} {Pointer.Position.X} {Pointer.IsDown}");
            if (input is KeyEvent)
            {
                _world.Input.Post(new TextEvent("answer"));
            }
        };
        _world.Input.Post(new PointerEvent(PointerAction.Press, new(10, 0)));
        _world.Input.Post(new PointerEvent(PointerAction.Move, new(20, 0)));
        _world.Input.Post(new KeyEvent(Key.Back));
        _world.Input.Post(new PointerEvent(PointerAction.Release, new(30, 0)));
        Assert.Empty(heard);

        _world.Step(0.1);
        // The key sees the pointer at 20 and down although the release was posted before the step:
        // Pointer follows the event being handed out. The answer posted meanwhile is not among the
        // four.
        Assert.Equal(["PointerEvent 10 True", "PointerEvent 20 True", "KeyEvent 20 True", "PointerEvent 30 False"], heard);
        _world.Step(0.1);
        Assert.Equal("TextEvent 30 False", heard[^1]);
    }

    [Fact]
    public void A_failed_answer_is_logged_without_what_was_written()
    {
        // This world is not strict, unlike _world, so the listener's exception ends up in the log.
        using var world = new World();
        var lines = new List<string>();
        world.Input.Arrived += static _ => throw new InvalidOperationException("no ink");
        foreach (var input in (InputEvent[])[new TextEvent("secret"), new DraftEvent("secret"), new KeyEvent(Key.Enter)])
        {
            world.Input.Post(input);
        }
        Log.Written += Write;
        for (var frame = 0; frame < 5; frame++)
        {
            world.Step(0.1);
        }
        Log.Written -= Write;
        // Five frames log the three inputs once each, so a failed one is not handed out again.
        Assert.Equal(3, lines.Count);
        Assert.DoesNotContain("secret", string.Concat(lines));
        Assert.Contains("Enter", lines[^1]);

        void Write(string level, string text) => lines.Add(text);
    }
}
