namespace Lumaren.Game;

/// <summary>What team screens ask of the server while the player waits.</summary>
internal static class TeamQuestions
{
    /// <summary>Then the player goes on without an answer.</summary>
    public const float LongestWait = 20;

    /// <param name="host">The screen that asks. Once it is gone, nobody hears the answer.</param>
    /// <param name="question">What is asked.</param>
    /// <param name="done">Hears that it has been done.</param>
    /// <param name="refused">Hears that it has not, and answers whether the player has been told. If not, the sign that the game waits goes by itself.</param>
    public static void AskAndWait<TResult>(this Component host, APIBase question, Action<TResult> done, Func<TResult, bool>? refused = null)
        where TResult : APIResultBase, new()
    {
        if (!Connection.IsThereOrWarn())
        {
            return;
        }
        UIController.Instance.InitUILoading(LongestWait);
        UIController.Instance.Ask<TResult>(question, Hear, Warn);

        void Hear(TResult reply)
        {
            if (!reply.IsSucessRequest())
            {
                if (refused?.Invoke(reply) == true)
                {
                    UIController.DestroyLoading();
                }
                return;
            }
            UIController.DestroyLoading();
            if (host.Exists())
            {
                done(reply);
            }
        }
    }

    /// <summary>Nobody has answered.</summary>
    public static void Warn() => Warn(closed: null);

    /// <param name="closed">Called when the player has read it.</param>
    public static void Warn(Action? closed)
    {
        UIController.DestroyLoading();
        UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR, closed);
    }

    /// <summary>Asks for a team and who is in it.</summary>
    public static void AskForTeam(this Component host, int team, Action<TeamData, List<MemberData>> show) =>
        host.AskAndWait<APITeamMeResult>(new Question("team_get_info", ("team_id", team)), reply =>
        {
            if (reply.teamDatas is { } found)
            {
                show(found, reply.memberDatas ?? []);
            }
        });

    /// <summary>Asks to be let in. If the leader has to agree first, or somebody has refused, the player hears that.</summary>
    /// <param name="host">The screen that asks.</param>
    /// <param name="joined">Called when the player is in it.</param>
    public static void JoinTeam(this Component host, int team, Action joined) =>
        host.AskAndWait<APIResultBase>(new Question("team_join", ("team_id", team), ("confirmed", 1)), _ => LookWhetherIn(joined), static _ => Wait());

    private static void LookWhetherIn(Action joined)
    {
        UIController.Instance.InitUILoading(LongestWait);
        SocialDataManager.Instance.LoadTeamDatas(Hear, raiseEvent: true, UIController.DestroyLoading);

        void Hear()
        {
            UIController.DestroyLoading();
            if (SocialDataManager.Instance.IsJoinTeam())
            {
                joined();
            }
            else
            {
                Wait();
            }
        }
    }

    private static bool Wait()
    {
        UIController.Instance.ShowWarning(WARNING_TYPE.Member_Notice);
        return true;
    }
}
