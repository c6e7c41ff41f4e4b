using System.Text.Json;

namespace Lumaren.Game;

/// <summary>What comes over the team's line: whether it worked, and what it brings.</summary>
public class GameSocketResultBase
{
    /// <summary>As JSON: only the number 0 is a success.</summary>
    public string status = "";

    /// <summary>As JSON; empty if nothing came.</summary>
    public string data = "";

    public string msg = "";

    public bool IsSuccess() => status == "0";

    public static GameSocketResultBase Parse(string what) => Parse(new GameSocketResultBase(), what);

    protected static TResult Parse<TResult>(TResult result, string what) where TResult : GameSocketResultBase
    {
        try
        {
            Json.Parse(what, all =>
            {
                result.status = all["status"]?.ToJsonString() ?? "";
                result.data = all["data"]?.ToJsonString() ?? "";
                result.msg = all["msg"]?.ToJsonString() ?? "";
            });
        }
        catch (JsonException wrong)
        {
            Log.Error("GameSocketResultBase : ", wrong);
        }
        return result;
    }

    /// <summary>Reads what it brings; nothing if there is nothing, or something else.</summary>
    protected T? Read<T>() where T : class
    {
        try
        {
            return data is "" or "{}" ? null : Json.Read<T>(data);
        }
        catch (JsonException wrong)
        {
            Log.Error("GameSocketResultBase : ", wrong);
            return null;
        }
    }
}
