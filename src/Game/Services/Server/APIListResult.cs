using System.Text.Json;

namespace Lumaren.Game;

/// <summary>An answer that brings a list. What cannot be read leaves it empty, and a row without anything is none.</summary>
public sealed class APIListResult<T> : APIResultBase
{
    public List<T> Rows { get; private set; } = [];

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        try
        {
            Rows = dataJArray is null ? [] : Json.Read<List<T>>(data).FindAll(static row => row is not null);
        }
        catch (JsonException wrong)
        {
            Log.Error("The list of an answer could not be read", wrong);
        }
        return this;
    }
}
