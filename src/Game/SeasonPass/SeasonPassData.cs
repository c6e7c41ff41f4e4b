/*
 * Holds one row of numbers for the season pass. SeasonPassManager takes the first row; without
 * one, all numbers are 0, and MaxRankGold 0 keeps the season closed.
 */
namespace Lumaren.Game;

/// <summary>The constants of the season pass.</summary>
public sealed class SeasonPassData
{
    public int ID;
    public int MinPoint;
    public int MaxPoint;
    public int GemNextLevel;
    public int LevelNextGem;
    public int LevelNext_buy;
    public int CountdownSSP;
    public int UnlockDailyQuest;
    public int NumAdsOneTask;
    public int UnlockBonusPoint;
    public string Key_I2 = "";
    public int RewardSkin;
    public int MaxRankFree;
    public int MaxRankGold;
}
