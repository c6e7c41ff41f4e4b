using System.Text.Json;

namespace Lumaren.Game;

/// <summary>What the server says of an event that comes each month: which one it is, and its days.</summary>
public class MonthConfig
{
    /// <summary>Its number, which never comes twice.</summary>
    public int id;

    /// <summary>The month whose tables and pictures it has; 0 leaves that to the calendar of this device.</summary>
    public int id_bundle;

    public string time_from = "";
    public string time_to = "";

    /// <summary>The versions of the game for which it is meant, with commas; empty for all.</summary>
    public string version = "";

    /// <summary>It has begun, also by the clocks of this place.</summary>
    public bool HasBegun => TimeUtils.HasBegunHere(time_from);

    /// <summary>There is one, and for this version of the game.</summary>
    protected virtual bool IsThere => version.Length == 0 || version.Split(',').Contains(GameVersion.Text);

    /// <summary>
    /// Asks the server which one runs. While a screen shows the present one, the answer waits: nothing changes under the player's
    /// hands.
    /// </summary>
    /// <param name="protocol">The last word of the question's address.</param>
    /// <param name="present">The event that the answer is about.</param>
    /// <param name="take">Hears the answer, if there is one of use.</param>
    /// <param name="warn">Called when no answer has come.</param>
    public static void Ask<TConfig>(string protocol, LiveEvent present, Action<TConfig> take, Action warn) where TConfig : MonthConfig
    {
        var server = APIServerManager.Instance;
        server.Ask<APIResultBase>(new Question(protocol), reply => server.Run(Hear(reply)), warn);

        IEnumerator<Wait> Hear(APIResultBase reply)
        {
            yield return Wait.Until(() => !present.IsOnScreen);
            if (Read<TConfig>(reply.data) is { IsThere: true } config)
            {
                take(config);
            }
        }
    }

    private static TConfig? Read<TConfig>(string text) where TConfig : MonthConfig
    {
        try
        {
            return Json.ReadWhole<TConfig>(text);
        }
        catch (JsonException)
        {
            // An empty list: there is none.
            return null;
        }
    }
}
