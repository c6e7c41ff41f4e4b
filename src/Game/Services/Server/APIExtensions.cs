namespace Lumaren.Game;

/// <summary>Carries questions to the server, and answers back into the game.</summary>
public static class APIExtensions
{
    private const float LongestWait = 30;

    /// <summary>These never reach the log: what opens accounts, and what players write or are called.</summary>
    private static readonly string[] s_secrets =
        ["token", "password", "client_info", "data_sync", "username", "fullname", "name", "new_profile", "team_name", "team_description"];

    /// <summary>
    /// Asks for the player who is here. Reports tell how it went, and only he hears the answer: whoever plays here by then, or has
    /// closed what asked, hears nothing.
    /// </summary>
    /// <param name="host">Who waits for the answer.</param>
    /// <param name="question">What is asked.</param>
    /// <param name="hear">Hears the answer, a good one or a bad one.</param>
    /// <param name="warn">Called when there is none.</param>
    public static Routine Ask<TResult>(this Component host, APIBase question, Action<TResult>? hear = null, Action? warn = null)
        where TResult : APIResultBase, new()
    {
        var player = DataLoginUtils.SyncUserId;
        Analytics.TrackConnectServer(question.Name, State_ConnectServer.StartConnect);
        return host.SendPostAPI<TResult>(
            question,
            reply => Answer(State_ConnectServer.Connected, () => hear?.Invoke(reply)),
            (_, _) => Answer(State_ConnectServer.ConnectError, () => warn?.Invoke()));

        void Answer(State_ConnectServer state, Action tell)
        {
            Analytics.TrackConnectServer(question.Name, state);
            // Before the first login a player has no number yet.
            if (player == 0 || player == DataLoginUtils.SyncUserId)
            {
                tell();
            }
        }
    }

    /// <summary>
    /// Asks the server. One of both callbacks follows in a later frame, unless the component is gone by then, or the account.
    /// </summary>
    /// <param name="host">Who waits for the answer.</param>
    /// <param name="api">The question.</param>
    /// <param name="success">Hears the answer, a good one or a bad one.</param>
    /// <param name="failure">Hears the code, 0 if nothing came, and what went wrong.</param>
    public static Routine SendPostAPI<TResult>(this Component host, APIBase api, Action<TResult>? success = null, Action<long, string>? failure = null)
        where TResult : APIResultBase, new()
    {
        return host.Run(Ask());

        IEnumerator<Wait> Ask()
        {
            Tell(api);
            var form = api.ToForm();
            var headers = api.Headers;
            var account = DataLoginUtils.Secret;
            // What the server hears of has been saved here before.
            yield return Wait.Frame;
            using var stop = new CancellationTokenSource();
            var asked = Connection.Server?.Post(api.Address, form, headers, stop.Token) ?? Task.FromResult(new ServerAnswer(0, "", "There is no server."));
            var end = Clock.RealTime + LongestWait;
            yield return Wait.Until(() => asked.IsCompleted || Clock.RealTime >= end);
            stop.Cancel();
            if (account != DataLoginUtils.Secret)
            {
                // Somebody else plays here now.
                yield break;
            }
            var answer = asked.IsCompletedSuccessfully ? asked.Result : new ServerAnswer(0, "", "The server has not answered.");
            if (answer.Read<TResult>() is { } reply)
            {
                success?.Invoke(reply);
            }
            else
            {
                failure?.Invoke(answer.Code, answer.Error);
            }
        }
    }

    private static void Tell(APIBase api)
    {
        var known = api.GetPostData().Where(static each => !s_secrets.Contains(each.Key)).Select(static each => $"{each.Key}={each.Value}");
        Log.Info($"api protocol {api.Address} | data {string.Join('&', known)}");
    }
}
