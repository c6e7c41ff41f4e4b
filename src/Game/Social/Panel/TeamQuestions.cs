namespace Lumaren.Game;

/// <summary>What team screens ask of the server while the player waits.</summary>
internal static class TeamQuestions
{
    /// <summary>Then the player goes on without an answer.</summary>
    public const float LongestWait = 20;

    /// <summary>Asks while a sign says that the game waits. It goes with every answer.</summary>
    /// <param name="host">The screen that asks. Once it is gone, nobody hears the answer.</param>
    /// <param name="question">What is asked.</param>
    /// <param name="done">Hears that it has been done.</param>
    /// <param name="refused">Hears that it has not. Without it the player hears nothing either.</param>
    public static void AskAndWait<TResult>(this Component host, APIBase question, Action<TResult> done, Action<TResult>? refused = null)
        where TResult : APIResultBase, new()
    {
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        UIController.Instance.InitUILoading(LongestWait);
        UIController.Instance.Ask<TResult>(
            question,
            reply => host.End(() => (reply.IsSucessRequest() ? done : refused)?.Invoke(reply)),
            () => host.End(Warn));
    }

    /// <summary>Asks in the same way which team the player is in.</summary>
    /// <param name="host">As above.</param>
    /// <param name="show">Called when the game knows it.</param>
    /// <param name="warn">Called when nobody has answered.</param>
    public static void AskForOwnTeam(this Component host, Action? show = null, Action? warn = null)
    {
        UIController.Instance.InitUILoading(LongestWait);
        SocialDataManager.Instance.LoadTeamDatas(() => host.End(show), raiseEvent: true, () => host.End(warn));
    }

    /// <summary>Nobody has answered.</summary>
    public static void Warn() => UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR);

    /// <summary>Asks for a team and who is in it.</summary>
    public static void AskForTeam(this Component host, int team, Action<TeamData, List<MemberData>> show) =>
        host.AskAndWait<APITeamMeResult>(new Question("team_get_info", ("team_id", team)), reply =>
        {
            if (reply.teamDatas is { } found)
            {
                show(found, reply.memberDatas ?? []);
            }
        });

    /// <summary>Asks to be let in. The player hears if the leader has to agree first, and if the team has no place for him.</summary>
    /// <param name="host">The screen that asks.</param>
    /// <param name="joined">Called when the player is in it.</param>
    public static void JoinTeam(this Component host, int team, Action joined) =>
        host.AskAndWait<APIResultBase>(new Question("team_join", ("team_id", team), ("confirmed", 1)), _ => host.AskForOwnTeam(() =>
        {
            if (SocialDataManager.Instance.IsJoinTeam())
            {
                joined();
            }
            else
            {
                UIController.Instance.ShowWarning(WARNING_TYPE.Member_Notice);
            }
        }), static _ => UIController.Instance.InitUIWarning(static popup => popup.Say("Social/No_place")));

    /// <summary>The sign goes. What comes late is told nowhere but on the map, and to nobody who has closed the screen.</summary>
    private static void End(this Component host, Action? tell)
    {
        UIController.DestroyLoading();
        if (host.Exists() && UIController.Instance.IsOnMap)
        {
            tell?.Invoke();
        }
    }
}
