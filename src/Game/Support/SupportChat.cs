namespace Lumaren.Game;

/// <summary>The way to help, from wherever a screen has a help button.</summary>
public static class SupportChat
{
    /// <summary>Without a service nobody answers.</summary>
    public static ISupportChat? Service { get; set; }

    /// <summary>An answer has come that the player has not read.</summary>
    public static bool hasNewMessage { get; private set; }

    /// <summary>Begins to wait for answers, with the game and after each outage.</summary>
    public static void DoInit()
    {
        Service?.SetUser(SupportUser.Now);
        Service?.Start(OnMessageCountArrived);
    }

    /// <summary>What help buttons do: shows the new answer, or else what others have asked.</summary>
    public static void Open()
    {
        if (Connection.IsThereOrWarn())
        {
            Show();
        }
    }

    /// <summary>The same where the player has just been warned, perhaps that nobody can be reached.</summary>
    public static void Show()
    {
        if (hasNewMessage)
        {
            ShowConversation("Help/Hint");
        }
        else
        {
            Service?.SetUser(SupportUser.Now);
            Service?.ShowAnswers();
        }
    }

    /// <summary>Shows one answer of the book, for a screen that raises its question. None does yet.</summary>
    public static void ShowAnswer(int question)
    {
        Service?.SetUser(SupportUser.Now);
        Service?.ShowAnswer(question);
    }

    /// <summary>Somebody does not like the game yet.</summary>
    /// <returns>False if nobody can be asked now; the player knows why then.</returns>
    public static bool ShowCustomRateMessage()
    {
        if (!Connection.IsThereOrWarn())
        {
            return false;
        }
        ShowConversation("Help/Sorry");
        return true;
    }

    private static void ShowConversation(string welcome)
    {
        Service?.SetUser(SupportUser.Now);
        Service?.ShowConversation(welcome);
        OnMessageCountArrived(0);
    }

    private static void OnMessageCountArrived(int count)
    {
        hasNewMessage = count > 0;
        EventManager.RaiseCheckNotiMessageSupport();
    }
}
