namespace Lumaren.Game;

/// <summary>
/// Reports for the service that tells players apart. Until it is there events wait, as many as there is room for. A report never
/// fails towards its caller; names are read by others, and stay as they are.
/// </summary>
public static partial class AppAnalytics
{
    private const int Room = 500;

    /// <summary>What is told as soon as somebody hears it.</summary>
    private static Queue<(string Name, Dictionary<string, object> Parameters)> Waiting { get; set; } = [];

    /// <summary>The service has been found, and hears everything at once.</summary>
    private static bool s_isReady;

    private static bool s_isChecking;

    public static IAppAnalytics? Service { get; set; }

    /// <summary>Looks for the service, unless that is done or under way.</summary>
    internal static IEnumerator<Wait> Begin()
    {
        Analytics.CustomEventTracking("StartInitFirebase");
        if (s_isReady || s_isChecking || Service is not { } service)
        {
            yield break;
        }
        s_isChecking = true;
        var check = service.Check();
        yield return Wait.Until(() => check.IsCompleted);
        s_isChecking = false;
        if (check is not { IsCompletedSuccessfully: true, Result: true })
        {
            yield break;
        }
        s_isReady = true;
        Analytics.CustomEventTracking("EndInitFirebase");
        while (Waiting.TryDequeue(out var report))
        {
            TrackEvent(report.Name, report.Parameters);
        }
        SetUserProperties("IS_DEBUB_USER", "0");
        CountSession();
        var asking = service.GetRemoteConfig();
        yield return Wait.Until(() => asking.IsCompleted);
        if (asking.IsCompletedSuccessfully)
        {
            GameSetting.AB_Test = asking.Result.GetValueOrDefault("AB_TEST", GameSetting.AB_Test);
        }
    }

    /// <summary>Whether reports are heard. If not, the service is looked for once more.</summary>
    private static bool IsReady()
    {
        if (!s_isReady && !s_isChecking && Service is not null && AppAnalyticsLine.IsInstanced)
        {
            AppAnalyticsLine.Instance.LookAgain();
        }
        return s_isReady && Service is not null;
    }

    private static void Send(string eventName, params ReadOnlySpan<(string Name, object Value)> parameters)
    {
        if (Service is null)
        {
            return;
        }
        var all = new Dictionary<string, object>();
        foreach (var (name, value) in parameters)
        {
            all[name] = value;
        }
        TrackEvent(eventName, all);
    }

    private static void TrackEvent(string eventName, Dictionary<string, object> parameters)
    {
        if (!IsReady())
        {
            if (Waiting.Count < Room)
            {
                Waiting.Enqueue((eventName, parameters));
            }
            return;
        }
        try
        {
            Service!.Send(eventName, parameters);
        }
        catch (Exception failure)
        {
            Log.Error($"The report {eventName} was not sent", failure);
        }
    }
}
