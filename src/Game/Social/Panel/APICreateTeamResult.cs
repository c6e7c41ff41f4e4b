namespace Lumaren.Game;

/// <summary>Whether a team has been founded. Some servers say so without a status; what is no answer at all founds nothing.</summary>
public sealed class APICreateTeamResult : APIResultBase
{
    /// <summary>Nobody can be called that, or somebody else is.</summary>
    private const string OtherName = "2";

    /// <summary>The name is the reason. The player hears that, and writes another one.</summary>
    public static bool Tell(APIResultBase reply, TextField name)
    {
        if (reply.status != OtherName)
        {
            return false;
        }
        UIController.Instance.ShowWarning(WARNING_TYPE.Name_Notice, name.GoOn);
        return true;
    }

    public override bool IsSucessRequest() => base.IsSucessRequest() || status.Length == 0 && (data.Length > 0 || msg.Length > 0);
}
