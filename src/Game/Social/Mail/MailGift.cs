namespace Lumaren.Game;

/// <summary>Gives what a letter brings, and notes in the same moment that the player has it.</summary>
public static class MailGift
{
    public static void Take(EmailData mail)
    {
        var rewards = mail.ParseRewards().FindAll(static reward => reward.quantity > 0);
        DataManager.GetDataModel().mail.SetClaimed(mail.id);
        if (mail.SetsValues)
        {
            // Whoever runs this server may bring the player back to his first level, but only here.
            SyncMemory.GiveWay();
            ForcedSettings.Apply(rewards, mail.Type.ToString());
            TopbarMapController.Instance?.OnSetDataUI();
        }
        else
        {
            GameUtils.SaveListGameRewardItem(rewards, "Reward_Email", TYPE_ECONOMY.EARN, "MailReward", false);
            UIController.Instance.ShowRewards(rewards);
        }
        // Somebody who sees no more ads, for one, needs no offer that ends them.
        MapButtonController.Instance?.ShowFeatures();
        EventDispatcher.instance.Dispatch(EventName.ClaimMail, mail.id);
        if (mail.SetsValues && mail.ParseResDatas() is [{ level: >= 1 } first, ..])
        {
            ForcedLevel.Go(first.level);
        }
    }
}
