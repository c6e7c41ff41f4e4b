namespace Lumaren.Game;

/// <summary>Calls in real time: they go on while the game's time stands still.</summary>
public static class MonoExtensions
{
    /// <summary>Calls <paramref name="method"/> once, after a delay.</summary>
    public static Routine InvokeSafe(this Component behavior, Action? method, float delayInSeconds)
    {
        return behavior.Run(Once());

        IEnumerator<Wait> Once()
        {
            yield return Wait.RealSeconds(delayInSeconds);
            method?.Invoke();
        }
    }

    /// <summary>Calls <paramref name="method"/> again and again until the routine is stopped.</summary>
    public static Routine InvokeRepeatingSafe(
        this Component behavior, Action? method, Wait waitForSecondsRealTime, Wait waitForSecondRepeat)
    {
        return behavior.Run(Again());

        IEnumerator<Wait> Again()
        {
            yield return waitForSecondsRealTime;
            while (true)
            {
                method?.Invoke();
                yield return waitForSecondRepeat;
            }
        }
    }
}
