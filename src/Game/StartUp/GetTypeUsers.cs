namespace Lumaren.Game;

/// <summary>Tells once, from the campaign that brought a player here, how they are likely to support the game.</summary>
public static class GetTypeUsers
{
    private const string Key = "TypeUserInstall";

    /// <summary>What is known is kept; a campaign that says nothing is looked at again at the next start.</summary>
    public static void Classify()
    {
        var player = DataManager.GetDataModel().common;
        if (player.GetInt(Key) != 0)
        {
            return;
        }
        var campaign = GameSecrets.Current.Campaign;
        var type = campaign.Length == 0 ? TYPE_USER.ORGANIC
            : ConnectDB.tblType.list_campaign_iaa_and.Exists(campaign.Contains) ? TYPE_USER.IAA
            : ConnectDB.tblType.list_campaign_iap_and.Exists(campaign.Contains) ? TYPE_USER.IAP
            : default;
        if (type != default)
        {
            player.SetInt(Key, (int)type);
        }
        if (type == TYPE_USER.IAA)
        {
            Analytics.CustomEventTracking("UserIAA");
        }
    }
}
