namespace Lumaren.Game;

/// <summary>A sound that is heard while something goes on, like the steps of somebody who walks.</summary>
public sealed class OngoingSound(Action begin, Action end)
{
    private bool _isHeard;

    /// <summary>Comes as often as you like: only a change is heard.</summary>
    public void Follow(bool goesOn)
    {
        if (_isHeard != goesOn)
        {
            _isHeard = goesOn;
            (goesOn ? begin : end)();
        }
    }
}
