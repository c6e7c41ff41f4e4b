using System.Text.Json;

namespace Lumaren.Game;

/// <summary>The player's letters.</summary>
public sealed class APIGetListEmailResult : APIResultBase
{
    /// <summary>All but those whose gift has been taken.</summary>
    public List<EmailData> datas { get; private set; } = [];

    public override APIResultBase Parse(string text)
    {
        base.Parse(text);
        try
        {
            datas = dataJArray is null ? [] : Json.Read<List<EmailData>>(data).FindAll(static mail => mail is { isClaim: 0 });
        }
        catch (JsonException)
        {
            // Whoever cannot be understood has sent nothing.
        }
        return this;
    }
}
