namespace Lumaren.Game;

/// <summary>Looks for the service that tells players apart, when the game begins and whenever something is to be told in vain.</summary>
public sealed class AppAnalyticsLine : SingletonPersistent<AppAnalyticsLine>
{
    private bool _isLooking;

    protected override void OnStart() => LookAgain();

    /// <summary>In the next frame, once however much there is to tell.</summary>
    public void LookAgain()
    {
        if (!_isLooking)
        {
            _isLooking = true;
            Run(Look());
        }
    }

    private IEnumerator<Wait> Look()
    {
        yield return Wait.Frame;
        _isLooking = false;
        yield return Wait.Until(Run(AppAnalytics.Begin()));
    }
}
