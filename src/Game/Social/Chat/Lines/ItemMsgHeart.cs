namespace Lumaren.Game;

/// <summary>Somebody asks for lives.</summary>
public sealed class ItemMsgHeart(bool isMine) : ItemRequest(isMine, "chat/card-lives", "chat/ask-lives", "ui/heart", "chat/fill-rose")
{
    /// <summary>So many lives fill a request, however many helpers there may be.</summary>
    private const int Goal = 3;

    protected override void UpdateUi()
    {
        Show(IsMine ? "Social/You_ask_lives" : "Social/Asks_lives", data.accepted_number, Goal);
        if (data.accepted_number >= Goal)
        {
            HideHelp();
        }
    }

    /// <summary>The reward comes when the server has taken note.</summary>
    protected override void Help()
    {
        if (!GameSocketManager.IsHeardOrWarn())
        {
            return;
        }
        HideHelp();
        ChatController.instance?.Fly("ui/heart", HelpButton.Position, Speaker);
        GameSocketManager.AcceptRequestHeart(data.request_id);
    }
}
