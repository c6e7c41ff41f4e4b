namespace Lumaren.Game;

/// <summary>
/// Owns the top bar and remembers which counters each open popup asked for. Whoever shows some gives them back once, with
/// <see cref="UpdateTopBarState"/>.
/// </summary>
public sealed partial class TopbarManager : SingletonPersistent<TopbarManager>
{
    public void ShowTopbarCoinGemBoost(bool blockClick, bool addToLists, bool updateCoinGem) { }

    public void UpdateTopBarState() { }
}
