using System.Text;

namespace Lumaren.Game;

/// <summary>Asks the server now and then whether it is there, for as long as the game runs.</summary>
public sealed class NetworkWatcher : SingletonPersistent<NetworkWatcher>
{
    /// <summary>
    /// As long as screens wait. Where one of several name servers is down, each new line takes 5 seconds or more, and whoever said by
    /// then that there is no connection would keep players from teams that answer.
    /// </summary>
    private const float LongestAnswer = 20;

    private const float UntilNextTime = 30;
    private const float UntilNextTry = 5;

    private bool _isDue;

    /// <summary>Asks at once, for a button that tries again. There is none yet.</summary>
    public void forceReverification() => _isDue = true;

    protected override void OnStart() => Run(Watch());

    private IEnumerator<Wait> Watch()
    {
        var wasThere = false;
        while (true)
        {
            using (var stop = new CancellationTokenSource())
            {
                var answer = Ask(stop.Token);
                var end = Clock.RealTime + LongestAnswer;
                yield return Wait.Until(() => answer.IsCompleted || Clock.RealTime >= end);
                stop.Cancel();
                // Something else may answer in its place, for example the login page of a hotel.
                Connection.IsThere = answer is { IsCompletedSuccessfully: true, Result: "yes" };
            }
            if (Connection.IsThere && !wasThere)
            {
                // Both may have given up for a while.
                APIServerManager.Instance.LoginAfterOutage();
                SupportChat.DoInit();
            }
            wasThere = Connection.IsThere;
            var next = Clock.RealTime + (Connection.IsThere ? UntilNextTime : UntilNextTry);
            yield return Wait.Until(() => _isDue || Clock.RealTime >= next);
            _isDue = false;
        }
    }

    private static async Task<string> Ask(CancellationToken stop) =>
        Connection.Server is { } server ? Encoding.UTF8.GetString(await server.Get("/here", stop)) : "";
}
