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
        Assert.Equal(["PointerEvent 10 True", "PointerEvent 20 True", "KeyEvent 20 True", "PointerEvent 30 False"], heard);
        _world.Step(0.1);
        Assert.Equal("TextEvent 30 False", heard[^1]);
    }
}
