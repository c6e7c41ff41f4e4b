using System.Globalization;

namespace Lumaren.Game;

/// <summary>What a player asks of the server. Who he is goes along, and after that what he wants.</summary>
public sealed class Question : APIBase
{
    /// <param name="protocol">The last word of its address. Reports call "team_get_info" "APITeamGetInfo", unless it is given a name.</param>
    /// <param name="fields">What the server needs to know.</param>
    public Question(string protocol, params ReadOnlySpan<(string Name, object Value)> fields)
    {
        this.protocol = protocol;
        Name = "API" + string.Concat(protocol.Split('_').Select(static word => char.ToUpperInvariant(word[0]) + word[1..]));
        AddIdentity();
        foreach (var (name, value) in fields)
        {
            AddField(name, Convert.ToString(value, CultureInfo.InvariantCulture)!);
        }
    }

    public override string protocol { get; }
}
