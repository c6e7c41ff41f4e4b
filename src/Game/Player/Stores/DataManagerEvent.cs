/*
 * Static events link the code that changes a value to whoever shows it. They carry no arguments
 * and handlers run at once within the raise, so the new value must be stored before, as
 * DataWorldmap.SetCoin does.
 */
namespace Lumaren.Game;

/// <summary>Tells the screens that something the player owns has changed.</summary>
public static class DataManagerEvent
{
    public static event Action? onCoinChange;

    public static event Action? onGemChange;

    public static event Action? onBoostChange;

    /// <summary>Also the general word to refresh the top bar.</summary>
    public static event Action? onHeartChange;

    public static event Action? onInfinityHeartChange;

    public static event Action? onSSPPointChange;

    public static event Action? onSSPLevelChange;

    public static event Action? onTypeUserChange;

    public static event Action? onHappinessTaskComplete;

    public static void RaiseCurrencyEvents(REWARD_TYPE type)
    {
        // Named types are tried first, then boosts. Whatever is left falls to onHeartChange, so a
        // type without its own arm still refreshes the top bar.
        var changed = type switch
        {
            REWARD_TYPE.COIN => onCoinChange,
            REWARD_TYPE.GEM => onGemChange,
            REWARD_TYPE.INFINITY_HEART => onInfinityHeartChange,
            REWARD_TYPE.POINT_SSP => onSSPPointChange,
            REWARD_TYPE.RANK_SSP => onSSPLevelChange,
            _ when BoostRewards.IsBoost(type) => onBoostChange,
            _ => onHeartChange,
        };
        // Null while nobody has subscribed.
        changed?.Invoke();
    }

    public static void RaiseOnTypeUserChange() => onTypeUserChange?.Invoke();

    public static void RaiseOnHappinessTaskComplete() => onHappinessTaskComplete?.Invoke();
}
