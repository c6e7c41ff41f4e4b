using System.Text.Json;

namespace Lumaren.Game;

/// <summary>What the server's calendar says of an event.</summary>
public abstract class EventConfig
{
    /// <summary>When it begins and ends.</summary>
    public string time_from = "";
    public string time_to = "";

    /// <summary>The server does not let the player take part.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>There is one, and for this game.</summary>
    protected virtual bool IsThere => true;

    /// <summary>
    /// Asks the server which one runs. While a screen shows the present one, the answer waits: nothing changes under the player's
    /// hands.
    /// </summary>
    /// <param name="question">What is asked.</param>
    /// <param name="present">The event that the answer is about.</param>
    /// <param name="take">Hears the answer, if there is one of use.</param>
    /// <param name="warn">Called when no answer has come.</param>
    public static void Ask<TConfig>(APIBase question, LiveEvent present, Action<TConfig> take, Action? warn = null) where TConfig : EventConfig
    {
        var server = APIServerManager.Instance;
        server.Ask<APIResultBase>(question, reply => server.Run(Hear(reply)), warn);

        IEnumerator<Wait> Hear(APIResultBase reply)
        {
            yield return Wait.Until(() => !present.IsOnScreen);
            if (Read<TConfig>(reply) is { IsThere: true } config)
            {
                take(config);
                // It may have come after the map was opened.
                MapButtonController.Instance?.ShowFeatures();
            }
        }
    }

    private static TConfig? Read<TConfig>(APIResultBase reply) where TConfig : EventConfig
    {
        try
        {
            // Some are told as the only one of a list.
            var config = Json.ReadWhole<TConfig>(reply.dataJArray is [{ } only, ..] ? only.ToJsonString() : reply.data);
            config.IsRefused = !reply.IsSucessRequest();
            return config;
        }
        catch (JsonException)
        {
            // An empty list: there is none.
            return null;
        }
    }
}
