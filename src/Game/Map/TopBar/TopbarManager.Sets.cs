/*
 * Offers ready-made sets of counters, each built as a new TopbarState and passed to
 * ShowTopbarCustom, which does nothing while there is no bar. The state is not returned to the
 * caller, so a set added to the list is taken back with UpdateTopBarState, which removes the
 * newest, and not with GiveBack, which needs the same object.
 */
namespace Lumaren.Game;

// Sets of counters, and the counters that the screens after a level let follow. A popup names its own set with Counters, and
// need not give it back.
public sealed partial class TopbarManager
{
    public void ShowTopbarFull(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showCoin = true, showGem = true, showHeart = true }, addToLists, updateCoinGem);

    public void ShowTopbarCoinGem(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showCoin = true, showGem = true }, addToLists, updateCoinGem);

    public void ShowTopbarGem(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showGem = true }, addToLists, updateCoinGem);

    public void ShowTopbarUsdGem(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showUsd = true, showGem = true }, addToLists, updateCoinGem);

    /// <summary>
    /// updateCoinGem counts coins and gems only; the cards are counted by UpdateCardGameWin.
    /// </summary>
    public void ShowTopbarCoinGemCard(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showCoin = true, showGem = true, showCard = true }, addToLists, updateCoinGem);

    public void ShowTopbarCoinGemBoost(bool blockClick, bool addToLists, bool updateCoinGem) =>
        ShowTopbarCustom(new(blockClick) { showCoin = true, showGem = true, showBoost = true }, addToLists, updateCoinGem);

    /// <summary>
    /// Counts the coins that a set shown with updateCoinGem false has left waiting; without a bar
    /// nothing happens.
    /// </summary>
    public void UpdateCoinGameWin() => Bar?.UpdateCoin();

    public void UpdateGemGameWin() => Bar?.UpdateGem();

    public void UpdateCardGameWin() => Bar?.UpdateCard();

    public void UpdateKeyGameWin() => Bar?.UpdateKey();
}
