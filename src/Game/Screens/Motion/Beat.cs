namespace Lumaren.Game;

/// <summary>Draws the eye to a counter that has just changed.</summary>
public static class Beat
{
    /// <summary>Grows for a moment, also while the game stands still.</summary>
    public static void Pulse(this SceneObject thing)
    {
        thing.StopTweens();
        thing.LocalScale = Vector2.One;
        new Sequence(thing)
            .Append(thing.ScaleTo(1.3f, 0.12f))
            .Append(thing.ScaleTo(1, 0.25f).With(Ease.OutBack))
            .OnRealTime();
    }
}
