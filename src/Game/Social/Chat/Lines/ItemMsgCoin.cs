namespace Lumaren.Game;

/// <summary>Somebody asks for coins.</summary>
public sealed class ItemMsgCoin : ItemRequest
{
    public ItemMsgCoin(bool isMine) : base(isMine, "chat/card-coins", "chat/ask-coins", "ui/coin", "chat/fill-honey")
    {
        (HelpButton.Label.Size, HelpButton.Label.LineHeight) = (30, 1.15f);
        // When the lines have just moved, he means the one that was here.
        HelpButton.Button.OnceRead = Help;
    }

    private static TableSocial Table => GameConfigManager.Instance.tableSocial;

    protected override void UpdateUi()
    {
        Show(IsMine ? "Social/You_ask_coins" : "Social/Asks_coins", data.accepted_number * Table.helpCoinAmount, Table.helpCoinAmountTotal);
        // These coins are the player's own.
        HelpButton.Label.Text = $"{I18nExtension.GetTextI18n("Social/Help")}\n-{Words.Number(Table.helpCoinAmount)}";
    }

    /// <summary>The coins go when the server has taken note.</summary>
    protected override void Help()
    {
        if (!GameSocketManager.IsHeardOrWarn())
        {
            return;
        }
        if (data.IsExpiredMsg())
        {
            ChatController.instance?.Tell(HelpButton, "Social/request_is_expried");
        }
        else if (DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).CurrentCoin < Table.helpCoinAmount)
        {
            UIController.Instance.InitUIStoreSmallCoin(Table.helpCoinAmount, null, "Click_HelpTeam");
            return;
        }
        else
        {
            ChatController.instance?.Fly("ui/coin", HelpButton.Position, Speaker);
            GameSocketManager.AcceptRequestBoost(data.request_id);
        }
        HideHelp();
    }
}
