using System.Text.Json.Nodes;

namespace Lumaren.Game;

/// <summary>
/// Points against others: joining, sums that reach the server some day, boards. Race and rush share it.
/// </summary>
/// <param name="runs">The event that it is about.</param>
/// <param name="join">The last word of the address where players join.</param>
/// <param name="push">And of that where points go.</param>
public sealed class Contest(LiveEvent runs, string join, string push)
{
    private const float UntilNextTry = 25;
    private const float UntilNextLook = 20;

    /// <summary>So many seconds after its end the server still takes what was on its way.</summary>
    private const int Late = 60;

    /// <summary>What this device has brought.</summary>
    public ContestSum Own => ContestSum.Of(runs.Name, runs.ID);

    /// <summary>It has been over for so long that nothing changes any more, by a clock that is a little fast as well.</summary>
    public bool IsSettled => runs.HasEnded && runs.SecondsLeft < -2 * Late;

    private static APIServerManager Server => APIServerManager.Instance;

    /// <summary>Whether anybody could answer now.</summary>
    public static bool CanAsk => Connection.IsThere && Server.Exists();

    /// <param name="hear">Hears whether the player takes part now.</param>
    /// <param name="warn">Called when there is no answer.</param>
    public void Join(Action<bool>? hear = null, Action? warn = null)
    {
        var own = Own;
        Server.Ask<APIResultBase>(new Question(join, ("event_id", runs.ID)) { Name = "APIJoinGroup" + runs.Name }, reply =>
        {
            Hear(own, reply);
            hear?.Invoke(reply.IsSucessRequest());
        }, warn);
    }

    /// <summary>Sends all that has not arrived yet. What is lost on the way is sent again as long as the event runs.</summary>
    /// <param name="hear">Called when the server has answered.</param>
    /// <param name="warn">Called when there is no answer.</param>
    public void Push(Action? hear = null, Action? warn = null)
    {
        var own = Own;
        if (!CanAsk)
        {
            Fail();
        }
        else if (!own.isTold)
        {
            Join(_ =>
            {
                if (own.isTold)
                {
                    Push(hear, warn);
                }
                else
                {
                    Fail();
                }
            }, Fail);
        }
        else
        {
            var score = new JsonObject { ["event_id"] = runs.ID, ["score"] = own.Waiting }.ToJsonString();
            Server.Ask<APIResultBase>(new Question(push, ("list_score", score), ("sum", own.sum), ("best", own.best)) { Name = "APIPushScore" + runs.Name }, reply =>
            {
                Hear(own, reply);
                if (reply.IsSucessRequest() || !runs.IsNow)
                {
                    TryAgain();
                    hear?.Invoke();
                    return;
                }
                // A server that has lost its file knows nobody: the player comes to a board again, and then his points.
                Join(_ =>
                {
                    TryAgain();
                    hear?.Invoke();
                }, Fail);
            }, Fail);
        }

        void Fail()
        {
            TryAgain();
            warn?.Invoke();
        }
    }

    /// <summary>Asks for a board. An empty one says that the player is on none; a refusal says nothing at all.</summary>
    /// <param name="board">The last word of its address.</param>
    /// <param name="name">What reports call the question.</param>
    /// <param name="hear">Hears its rows, if the event is still the same.</param>
    /// <param name="warn">Called when there is no answer.</param>
    public void Ask(string board, string name, Action<List<DataItemLeaderBoard>> hear, Action warn)
    {
        if (runs.IsNow && Own.Waiting > 0)
        {
            // A board that was reckoned before these points have come would take them away again.
            Push(AskBoard, warn);
        }
        else
        {
            AskBoard();
        }

        void AskBoard() => Ask(board, name, hear, warn, isBack: false);
    }

    private void Ask(string board, string name, Action<List<DataItemLeaderBoard>> hear, Action warn, bool isBack)
    {
        var id = runs.ID;
        Server.Ask<APIListResult<DataItemLeaderBoard>>(new Question(board, ("event_id", id)) { Name = name }, reply =>
        {
            if (id != runs.ID)
            {
                return;
            }
            if (!reply.IsSucessRequest())
            {
                warn();
                return;
            }
            if (reply.Rows.Count > 0 || isBack || !runs.IsNow)
            {
                hear(reply.Rows);
                return;
            }
            // The player is on no board any more. He comes back to one with all that he has brought.
            Join(isIn =>
            {
                if (isIn)
                {
                    Push(() => Ask(board, name, hear, warn, isBack: true), warn);
                }
                else
                {
                    warn();
                }
            }, warn);
        }, warn);
    }

    /// <summary>
    /// The last places stand a moment after the end. Whoever looks at a board by then does not wait for ever: it is asked for again
    /// as long as a prize waits for them, also after a lost answer.
    /// </summary>
    /// <param name="screen">Where the board is seen.</param>
    /// <param name="isAwaited">A prize waits for the last places.</param>
    /// <param name="ask">Asks for them, without a word if there is no answer.</param>
    public static void AwaitPlaces(PopWindowsBase screen, Func<bool> isAwaited, Action ask) => screen.InvokeRepeatingSafe(
        () =>
        {
            // A prize would lie on whatever the player reads above the board, even on the price of something.
            if (UIController.Instance.currentPopup == screen.Object && isAwaited() && CanAsk)
            {
                ask();
            }
        },
        Wait.RealSeconds(UntilNextLook), Wait.RealSeconds(UntilNextLook));

    private static void Hear(ContestSum own, APIResultBase reply)
    {
        if (reply.IsSucessRequest() && reply.dataResponse is { } data && data["sum"] is { } sum && data["best"] is { } best)
        {
            own.Hear((int)sum, (int)best);
        }
    }

    private void TryAgain()
    {
        if (!Server.Exists())
        {
            return;
        }
        var name = "Push" + runs.Name;
        Server.CancelCall(name);
        if (Own.Waiting > 0 && runs.SecondsLeft > -Late)
        {
            Server.CallLater(name, UntilNextTry, () =>
            {
                // By then somebody else may play here, who has brought nothing yet.
                if (Own.Waiting > 0)
                {
                    Push();
                }
            });
        }
    }
}
