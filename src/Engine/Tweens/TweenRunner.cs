/*
 * Holds the tweens that are under way; each adds itself from its constructor. Step moves those
 * that play by themselves, then drops the ended ones and those that a sequence has taken over.
 * StopAll only marks tweens as ended, so they stay listed until the next Step.
 */
namespace Lumaren.Engine;

/// <summary>Lets all tweens go on, in the order in which they were made.</summary>
internal sealed class TweenRunner
{
    private readonly List<Tween> _running = [];

    public void Add(Tween tween) => _running.Add(tween);

    public void Step()
    {
        // What is made meanwhile begins with the next frame.
        var count = _running.Count;
        if (count == 0)
        {
            return;
        }
        for (var i = 0; i < count; i++)
        {
            var tween = _running[i];
            if (tween is { HasEnded: false, IsPart: false })
            {
                Step(tween);
            }
        }
        _running.RemoveAll(static tween => tween.HasEnded || tween.IsPart);
    }

    public void StopAll(SceneObject target, bool atEnd)
    {
        // Jumping to the end can call an action that makes new tweens; an index bears the growing
        // list, foreach would throw.
        for (var i = 0; i < _running.Count; i++)
        {
            if (!_running[i].IsPart && _running[i].IsOn(target))
            {
                _running[i].Stop(atEnd);
            }
        }
    }

    private static void Step(Tween tween)
    {
        // A tween that fails is stopped and the others go on; in strict mode the exception ends
        // the whole step.
        try
        {
            tween.Step();
        }
        catch (Exception failure) when (!World.Current.Options.Strict)
        {
            tween.Stop();
            Log.Error($"A change of {tween.Target} failed and was stopped", failure);
        }
    }
}
