/*
 * Runs the two panels beside the chat that ask the team for lives and for coins.
 * OnGetRequestTimeEvent keeps the ends of both waits in two fields; the CheckBtn methods turn them
 * into button states, there and at each Tick. A tap works out the time left anew, then asks the
 * team or offers a way to shorten the wait.
 */
namespace Lumaren.Game;

// What the player asks the team for, and the waits in between.
public sealed partial class ChatController
{
    internal const int Lives = 0;

    private DateTime boostRequestTime;
    private DateTime heartRequestTime;

    /// <summary>The player has asked for that, and somebody can still help.</summary>
    public static bool HasAnyInCompleteRequest(IEnumerable<MessageData> data, MESSAGE_TYPE type) =>
        data.Any(line => line.IsMine && line.Type == type && line.IsOpen);

    /// <summary>Makes a wait shorter.</summary>
    /// <param name="host">The screen that asks.</param>
    /// <param name="type">0 for lives, 1 for coins.</param>
    /// <param name="reset">It ends now.</param>
    /// <param name="done">Called when the server has agreed.</param>
    /// <param name="isPaid">For gems. Then help is certain.</param>
    public static void SpeedUpRequest(Component host, int type, bool reset, Action done, bool isPaid = false) => host.AskAndWait<APIResultBase>(
        new Question("team_request_wait_speedup", ("type", type), ("is_reset", reset ? 1 : 0), ("is_paid", isPaid ? 1 : 0)) { Name = "APITeamRequestSpeedUp" }, _ =>
        {
            // The wait times are asked for again before done runs. The buttons change when the new
            // times arrive, not through done.
            GameSocketManager.EmitGetUserRequestTime();
            done();
        });

    /// <summary>
    /// Positive while the wait lasts. Fractions are cut off, so 0.9 seconds left counts as 0 and
    /// the player may ask already.
    /// </summary>
    private static int SecondsUntil(DateTime time) => (int)(time - TimeUtils.StableServerTime).TotalSeconds;

    private void OnGetRequestTimeEvent(DateTime coins, DateTime lives, DateTime now)
    {
        (boostRequestTime, heartRequestTime) = (coins, lives);
        CheckBtnAskHeart();
        CheckBtnAskBoost();
    }

    private void CheckBtnAskHeart()
    {
        if (SecondsUntil(heartRequestTime) is > 0 and var left)
        {
            // While the player's request for lives is still open, the button only counts down and
            // takes no tap. Once none is open but time remains, it offers an ad.
            if (HasAnyInCompleteRequest(messageDatas, MESSAGE_TYPE.HEART))
            {
                _lives.Wait(left, "Social/ASK_HEART_TIME");
            }
            else
            {
                _lives.OfferAd(left, "Social/SPEEDUP_HEART_TIME");
            }
        }
        else
        {
            _lives.Invite();
        }
    }

    private void CheckBtnAskBoost()
    {
        if (SecondsUntil(boostRequestTime) is > 0 and var left)
        {
            // Unlike the one for lives, this button takes taps throughout the wait, whether or not
            // a request is open, and then opens the speed-up screen.
            _coins.OfferHurry(left);
        }
        else
        {
            _coins.Invite();
        }
    }

    private void OnClickBtnAskHeart()
    {
        if (!GameSocketManager.IsHeardOrWarn())
        {
            return;
        }
        if (SecondsUntil(heartRequestTime) > 0)
        {
            Ads.Watch(this, "WatchAdsSpeedUp", "SpeedUp_Heart", () => SpeedUpRequest(this, Lives, reset: true, static () => { }));
        }
        else
        {
            GameSocketManager.SendRequestHearts();
            AppAnalytics.TrackTeam("TeamAskHeart", "user_id_req");
        }
    }

    private void OnClickBtnAskBoost()
    {
        if (!GameSocketManager.IsHeardOrWarn())
        {
            return;
        }
        if (SecondsUntil(boostRequestTime) > 0)
        {
            UIController.Instance.InitUISpeedUp(boostRequestTime);
        }
        else
        {
            GameSocketManager.SendRequestBoost(1);
        }
    }
}
