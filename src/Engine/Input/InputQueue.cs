namespace Lumaren.Engine;

/// <summary>
/// What the player did since the last frame, in its order. The window or a test posts it; the game hears it at the start
/// of its next frame.
/// </summary>
public sealed partial class InputQueue
{
    private readonly Queue<InputEvent> _waiting = [];

    /// <summary>Hears each event; <see cref="Pointer"/> already tells what it changed.</summary>
    public event Action<InputEvent>? Arrived;

    public Clipboard Clipboard { get; set; } = new();

    internal Vector2 PointerPosition { get; private set; }

    internal bool PointerIsDown { get; private set; }

    internal HashSet<Key> Keys { get; } = [];

    internal float Wheel { get; set; }

    public void Post(InputEvent input)
    {
        if (!IsEcho(input))
        {
            FollowDraft(input);
            _waiting.Enqueue(input);
        }
    }

    /// <summary>
    /// Hands out what waits, or this frame's share of it: a list that is let go needs to know how fast it was drawn. What is posted
    /// meanwhile belongs to the next frame.
    /// </summary>
    internal void Deliver(int frames)
    {
        Keys.Clear();
        Wheel = 0;
        for (var left = (_waiting.Count + frames - 1) / frames; left > 0; left--)
        {
            var input = _waiting.Dequeue();
            if (input is PointerEvent pointer)
            {
                PointerPosition = pointer.At;
                PointerIsDown = pointer.Action == PointerAction.Press || (PointerIsDown && pointer.Action != PointerAction.Release);
            }
            try
            {
                Arrived?.Invoke(input);
            }
            catch (Exception failure) when (!World.Current.Options.Strict)
            {
                // What the player writes may be a password.
                Log.Error($"Answering {(input is TextEvent or DraftEvent ? input.GetType().Name : input)} failed", failure);
            }
        }
    }
}
