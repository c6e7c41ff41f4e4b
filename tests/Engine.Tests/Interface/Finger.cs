/*
 * Turns points of scene objects into window pixels and posts them as input, so that tests pass
 * through the same hit testing as a player. After an event the world is stepped by 0.02 seconds,
 * so its effect can be read when the call returns.
 */
namespace Lumaren.Engine.Tests;

/// <summary>Does what a player's finger does, through the window.</summary>
internal sealed class Finger(World world)
{
    public void Tap(SceneObject thing)
    {
        Press(thing);
        Release();
    }

    public void Press(SceneObject thing, float x = 0, float y = 0) => Go(PointerAction.Press, thing, x, y);

    public void Move(SceneObject thing, float x = 0, float y = 0) => Go(PointerAction.Move, thing, x, y);

    /// <summary>
    /// Lets go wherever the pointer was last, so a press or move has to come before.
    /// </summary>
    public void Release() => Post(new PointerEvent(PointerAction.Release, Pointer.Position));

    /// <summary>Throws a list upwards.</summary>
    public void Flick(SceneObject list)
    {
        Press(list);
        // Lets go straight after the last move, without a rest, so the list keeps its speed.
        for (var way = 50; way <= 200; way += 50)
        {
            Move(list, 0, way);
        }
        Release();
    }

    public void Turn(float notches, float sideways = 0) => Post(new PointerEvent(PointerAction.Wheel, Pointer.Position, notches, sideways));

    public void Write(string text) => Post(new TextEvent(text));

    public void Press(params Key[] keys) => Array.ForEach(keys, key => Post(new KeyEvent(key)));

    public void Rest(float seconds)
    {
        // Steps until nothing is left: 0.05 makes three steps, and zero makes none.
        for (; seconds > 0; seconds -= 0.02f)
        {
            world.Step(0.02);
        }
    }

    /// <summary>Goes to a point of a thing, counted from its pivot in its own pixels or units.</summary>
    private void Go(PointerAction action, SceneObject thing, float x, float y)
    {
        var pixel = world.Camera.ToWindow(Vector2.Transform(new Vector2(x, y), thing.Matrix));
        // The pointer arrives first, so things under it can notice it before the press.
        Post(new PointerEvent(PointerAction.Move, pixel));
        Post(new PointerEvent(action, pixel));
    }

    private void Post(InputEvent input)
    {
        world.Input.Post(input);
        world.Step(0.02);
    }
}
