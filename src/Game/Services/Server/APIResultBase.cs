using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

/// <summary>An answer of the server: whether it worked, and what it brings.</summary>
public class APIResultBase
{
    /// <summary>"0" when it worked.</summary>
    public string status = "";

    /// <summary>A word on what went wrong.</summary>
    public string msg = "";

    /// <summary>What it brings, as text.</summary>
    public string data = "";

    public string msg_params = "";

    /// <summary>The same, when it is an object.</summary>
    public JsonObject? dataResponse;

    /// <summary>The same, when it is a list.</summary>
    public JsonArray? dataJArray;

    /// <summary>1: the game logs in again, and learns there what to do.</summary>
    public int needReLogin => Number("need_relogin");

    public virtual bool IsSucessRequest() => status == "0";

    /// <summary>Reads an answer. What cannot be read keeps its first value.</summary>
    public virtual APIResultBase Parse(string text)
    {
        try
        {
            Json.Parse(text, Read);
        }
        catch (JsonException)
        {
            // A login page of a hotel, for example. Without a status it is no success.
        }
        return this;
    }

    /// <summary>The object that it brings; nothing when that is empty, or cannot be read.</summary>
    protected T? ReadObject<T>() where T : class
    {
        try
        {
            return dataResponse is { Count: > 0 } ? Json.Read<T>(data) : null;
        }
        catch (JsonException wrong)
        {
            Log.Error("The object of an answer could not be read", wrong);
            return null;
        }
    }

    protected int Number(string name) => int.TryParse(Text(name), out var number) ? number : 0;

    protected string Text(string name) => TextOf(dataResponse?[name]);

    private void Read(JsonNode all)
    {
        status = TextOf(all["status"]);
        data = TextOf(all["data"]);
        if (all.AsObject().ContainsKey("data"))
        {
            dataResponse = Json.Parse(data, static read => read as JsonObject);
            dataJArray = dataResponse is null ? Json.Parse(data, static read => read.AsArray()) : null;
        }
        msg = TextOf(all["msg"]);
        msg_params = TextOf(all["msg_params"]);
    }

    private static string TextOf(JsonNode? value) => value?.ToString() ?? "";
}
