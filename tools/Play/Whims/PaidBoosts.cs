/*
 * Compares the stock of each boost with the count at the last look, whenever a boost changes and
 * whenever Look is called. A drop marks the boost as paid for the current attempt, and a new Help
 * begins a new attempt.
 */
namespace Lumaren.Play.Whims;

/// <summary>Watches what leaves the stock for a level: there it works to the end, and nothing is taken twice.</summary>
internal sealed class PaidBoosts
{
    private readonly Dictionary<LevelBoost, int> _stock = LevelBoost.All.ToDictionary(static boost => boost, Owned);
    private readonly HashSet<LevelBoost> _paid = [];
    private LevelHelp _attempt = GameSetting.Help;

    public PaidBoosts() => DataManagerEvent.onBoostChange += Look;

    public void Look()
    {
        if (_attempt != GameSetting.Help)
        {
            _attempt = GameSetting.Help;
            _paid.Clear();
        }
        foreach (var (boost, before) in _stock)
        {
            // From 3 to 2 the boost joins the paid ones; from 2 to 1 in the same attempt Add
            // returns false, and this throws.
            if (Owned(boost) < before && !_paid.Add(boost))
            {
                throw new InvalidOperationException($"{boost.Type} was taken twice for one level.");
            }
            if (_paid.Contains(boost) && !boost.IsOn)
            {
                throw new InvalidOperationException($"{boost.Type} was paid for, and doesn't work.");
            }
            _stock[boost] = Owned(boost);
        }
    }

    private static int Owned(LevelBoost boost) => DataManager.GetDataModel().currency.GetBoost(boost.Type);
}
