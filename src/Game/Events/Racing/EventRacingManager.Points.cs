namespace Lumaren.Game;

// What brings points, and how they reach the server.
public static partial class EventRacingManager
{
    /// <summary>Asks the server which race there is.</summary>
    public static void GetData()
    {
        if (!Contest.CanAsk)
        {
            return;
        }
        EventConfig.Ask<EventRacingConfig>(new Question("event_racing_get_current", ("event_id", ID), ("score", ScoreERCurrent)), Event, Begin);
        if (!isLoadEventDone && CanShowButton())
        {
            Analytics.TrackEventRacing(("IDEvent", Words.Digits(ID)), ("Type", "OpenGameWhenEvennOpen"));
        }
    }

    /// <summary>The server has named this race.</summary>
    public static void Begin(EventRacingConfig config)
    {
        DataSyncUtils.ByItself(() =>
        {
            Event.Set(config.id, config.time_from, config.time_to);
            Store.SetInt("IDEvent", config.id_event);
            Store.SetString("ERTimeShowFrom", config.time_show_from);
            // Nothing leads to a race whose prize the player has.
            Store.SetString("ERTimeShowTo", ClaimBoxRankTop == 1 ? config.time_to : config.time_show_to);
        });
        isLoadEventDone = true;
        // What was won without a connection, or before the game was closed.
        if (CanPlayEvent() && ERScoreNeedPush > 0)
        {
            s_contest.Push();
        }
    }

    /// <summary>Brings the player to a board.</summary>
    /// <param name="showNoticeWarning">He has asked for it, and hears if it does not work.</param>
    /// <param name="action">Called when he takes part.</param>
    public static void JoinGroup(bool showNoticeWarning, Action? action)
    {
        if (!Contest.CanAsk)
        {
            Warn(WARNING_TYPE.NO_INTERNET, showNoticeWarning);
            return;
        }
        s_contest.Join(
            isIn =>
            {
                if (isIn)
                {
                    // Whoever looks at it takes part, but has not played yet.
                    DataSyncUtils.ByItself(static () => JoinEvent = 1);
                    Analytics.TrackEventRacing(("IDEvent", Words.Digits(ID)), ("Type", "Join Event"));
                    action?.Invoke();
                }
            },
            () => Warn(WARNING_TYPE.SERVER_ERROR_EVENTRACING, showNoticeWarning));
    }

    /// <summary>Counts what the running level brings: 1 medicine served, 2 a bed cleaned, 3 a patient healed, 4 coins.</summary>
    public static void AddScore(int idevent, int scoreAdd)
    {
        GameSetting.Ward.RacePoints[idevent] += scoreAdd;
        if (idevent == IDEvent && JoinEvent == 1)
        {
            EventDispatcher.instance.Dispatch(EventName.UpdateUIScoreEventRacing);
        }
    }

    /// <summary>The level is lost or given up, and its points with it.</summary>
    public static void ClearScore() => Array.Clear(GameSetting.Ward.RacePoints);

    /// <summary>A level is won: what it has brought is the player's, and goes to the server with all that still waits.</summary>
    public static void PushScore()
    {
        var points = score;
        if (!CanPlayEvent() || points == 0 && ERScoreNeedPush == 0)
        {
            return;
        }
        if (points > 0)
        {
            s_contest.Own.Add(points);
            ScoreERCurrent = Amount.Plus(ScoreERCurrent, points);
            ClearScore();
            GameSetting.Ward.RacePointsWon = points;
            SortIn();
        }
        s_contest.Push();
    }

    private static void Warn(WARNING_TYPE type, bool isAsked)
    {
        if (isAsked && UIController.Instance.IsOnMap && !TutorialManage.HoldsMap)
        {
            UIController.Instance.InitUIWarning(popup => popup.SetTextContent(type, 0));
        }
    }
}
