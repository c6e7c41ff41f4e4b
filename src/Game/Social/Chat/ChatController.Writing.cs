namespace Lumaren.Game;

// What the player writes.
public sealed partial class ChatController
{
    private const float FILTER_WORD_TIME_INTERVAL = 1.5f;
    private const int TooLong = 300;
    private const int Pause = 4;

    /// <summary>Then a line that has not come back may be said again.</summary>
    private const double LongestWay = 10;

    private DateTime timeBlockSpamer = TimeUtils.StableServerTime;
    private double _sentAt = double.NegativeInfinity;

    /// <summary>What is on its way, as it was written.</summary>
    private string _sent = "";

    /// <summary>The player's newest line that has arrived.</summary>
    private int _lastSaid;
    private float elapsedFilterTime;

    private bool InTimeBlockChat => TimeUtils.StableServerTime < timeBlockSpamer;

    protected override void OnFrame()
    {
        // Whoever taps something beside the field, or comes back from another screen, writes on.
        if (UIController.Instance.currentPopup == SocialManager.Instance?.Object)
        {
            inputChat.GoOn();
        }
        elapsedFilterTime += Clock.RealDelta;
        if (elapsedFilterTime >= FILTER_WORD_TIME_INTERVAL && inputChat.Text.EndsWith(' '))
        {
            elapsedFilterTime = 0;
            var clean = WordFilterManager.Replace(inputChat.Text);
            if (clean != inputChat.Text)
            {
                inputChat.Text = clean;
            }
        }
    }

    /// <summary>Says the line, and the field stays ready for the next one.</summary>
    private void OnClickBtnChat()
    {
        inputChat.StartWriting();
        if (GameSocketManager.IsHeardOrWarn() && !InTimeBlockChat && Clock.RealTime - _sentAt > LongestWay)
        {
            OnKeyBoardSubmit(inputChat.Text);
        }
    }

    private void OnKeyBoardSubmit(string msg)
    {
        var text = WordFilterManager.Replace(msg).Trim();
        if (text.Length is 0 or >= TooLong)
        {
            TipText.Create(btnChat, text.Length == 0 ? "Social/TipText_Chat_Msg_Input" : "Social/TipText_Chat_Msg_Long");
            return;
        }
        (_sentAt, _sent) = (Clock.RealTime, msg);
        GameSocketManager.SendChatMsg(text);
        AppAnalytics.TrackTeam("TeamChat");
    }

    /// <summary>Looks whether what is on its way has arrived. After a lost line it comes with all the others.</summary>
    private void NoteWhatIsSaid(IEnumerable<MessageData> lines)
    {
        var last = lines.LastOrDefault(static line => line is { IsMine: true, Type: MESSAGE_TYPE.CHAT, IsSticker: false })?.request_id ?? 0;
        if (last <= _lastSaid)
        {
            return;
        }
        _lastSaid = last;
        if (_sentAt >= 0)
        {
            HasBeenSaid();
        }
    }

    /// <summary>The line is in the chat, and leaves the field. What the player has written behind it or instead of it stays.</summary>
    private void HasBeenSaid()
    {
        var text = inputChat.Text;
        // The field may have cleaned it meanwhile.
        var sent = text.StartsWith(_sent, StringComparison.Ordinal) ? _sent : WordFilterManager.Replace(_sent);
        if (text.StartsWith(sent, StringComparison.OrdinalIgnoreCase))
        {
            inputChat.Text = text[sent.Length..].TrimStart();
            Log.Info("The team has the line.");
        }
        _sentAt = double.NegativeInfinity;
        timeBlockSpamer = TimeUtils.StableServerTime.AddSeconds(Pause);
        NeedBlockChatCheck();
    }

    private void NeedBlockChatCheck()
    {
        btnChat.Button.Interactable = !InTimeBlockChat;
        if (InTimeBlockChat)
        {
            var left = (int)(timeBlockSpamer - TimeUtils.StableServerTime).TotalSeconds;
            btnChat.Label.SetTextI18n("Social/CHAT_TIME", new Dictionary<string, string?> { ["TIME"] = Words.Digits(left) });
        }
        else
        {
            btnChat.Label.SetTextI18n("Social/Send");
        }
    }
}
