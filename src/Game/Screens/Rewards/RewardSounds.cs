namespace Lumaren.Game;

/// <summary>What is heard when rewards appear and fly: coins sound like coins, everything else like gems.</summary>
internal static class RewardSounds
{
    public static void CheckPlaySoundRiseUp(REWARD_TYPE type)
    {
        if (type == REWARD_TYPE.COIN)
        {
            AudioManager.PlaySoundCoinRiseUp();
        }
        else
        {
            AudioManager.PlaySoundGemRiseUp();
        }
    }

    public static void CheckPlaySoundFlying(REWARD_TYPE type)
    {
        if (type == REWARD_TYPE.COIN)
        {
            AudioManager.PlaySoundCoinFlying();
        }
        else
        {
            AudioManager.PlaySoundGemFlying();
        }
    }
}
