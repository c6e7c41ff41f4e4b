/*
 * Holds the thresholds of the features as plain numbers, filled in one go from a single table.
 * LoadLocalCfg hands out a new object at each call and keeps none, so a caller that wants to share
 * the numbers has to hold on to it. If neither the delivered nor the built-in table can be read,
 * the object comes back with 0 in every field.
 */
namespace Lumaren.Game;

/// <summary>The player level from which each feature is there.</summary>
public sealed class TableLevelUnlockFeature
{
    public int Level_unlock_mail;
    public int Level_UnlockBoost_1;
    public int Level_UnlockBoost_2;
    public int Level_UnlockBoost_3;
    public int Level_UnlockBoost_4;
    public int Level_UnlockBoost_5;
    public int Level_UnlockBoost_6;
    public int Level_UnlockBoost_7;
    /// <summary>
    /// Boosts 1 to 4 only: the numbers for 5 to 7 stand near the end of the class, away from their
    /// levels.
    /// </summary>
    public int Num_UnlockBoost_1;
    public int Num_UnlockBoost_2;
    public int Num_UnlockBoost_3;
    public int Num_UnlockBoost_4;
    public int Level_unlock_Piggy;
    public int Level_unlock_SpecialOffer;
    public int Level_unlock_Starting;
    public int Level_unlock_GreatDeal;
    public int Level_unlock_NeverGiveUp;
    public int Level_unlock_DontGiveUp;
    public int Level_unlock_NewBegin;
    public int Level_unlock_Upgrade;
    public int Level_order_2;
    public int Level_unlock_dailyBonus;
    public int Level_unlock_buttonAdsMap;
    public int Level_unlock_avatar;
    public int Level_unlock_buttonFashion;
    public int Level_unlock_RateInMap;
    public int Level_unlock_event_HospitalOpenDay;
    public int Level_unlock_smileMap;
    public int Level_unlock_noAds;
    public int Level_unlock_adsinter;
    public int Level_unlock_achivement;
    public int Level_unlock_fashion;
    public int Level_unlock_ssp;
    public int Level_unlock_Hello_Summer_Pack_01;
    public int Level_unlock_Hello_Summer_Pack_02;
    public int Level_unlock_IAP_SSP;
    public int Level_unlock_Social;
    public int Level_unlock_event_Pharmacy;
    public int Level_unlock_EventRace;
    public int Level_unlock_EventEndlessTreasure;
    public int Level_unlock_Facebook;
    public int Level_unlock_Difficutl_1;
    public int Level_unlock_Difficutl_2;
    public int Level_unlock_Difficutl_3;
    public int Num_UnlockBoost_5;
    public int Num_UnlockBoost_6;
    public int Num_UnlockBoost_7;
    public int Num_Level_show_Fb;
    public int Level_unlock_PickOneOffer;
    public int Level_unlock_EventWeekly;

    /// <summary>
    /// Despite its name it follows GameSetting._stateDatabase like other tables, so delivered data
    /// comes before the built-in.
    /// </summary>
    public static TableLevelUnlockFeature LoadLocalCfg() => TableReader.Read<TableLevelUnlockFeature>("LevelUnlock_Feature");
}
