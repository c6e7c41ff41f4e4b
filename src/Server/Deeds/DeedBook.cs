using Lumaren.Server.Protocols;
using Lumaren.Server.Storage;

namespace Lumaren.Server.Deeds;

/// <summary>
/// Carries out what players do with each other. A deed is stored whole; then everybody hears of it, in the order in which deeds
/// were stored.
/// </summary>
internal sealed class DeedBook(Database database, IListeners listeners, IEnumerable<(string Name, Func<Deed, Outcome> Rule)> rules)
{
    private readonly Lock _order = new();
    private readonly Dictionary<string, Func<Deed, Outcome>> _rules = rules.ToDictionary(static rule => rule.Name, static rule => rule.Rule);

    /// <summary>What is to be told when all that is done together is stored.</summary>
    private List<Notice>? _untold;

    public bool Knows(string name) => _rules.ContainsKey(name);

    /// <param name="deed">One of those that the book knows.</param>
    /// <param name="hear">Hears the answer before anybody's next deed is told.</param>
    public Answer Do(Deed deed, Action<Answer>? hear = null)
    {
        lock (_order)
        {
            var outcome = database.Together(() => _rules[deed.Name](deed));
            hear?.Invoke(outcome.Answer);
            if (_untold is null)
            {
                listeners.Tell(outcome.Notices);
            }
            else
            {
                _untold.AddRange(outcome.Notices);
            }
            return outcome.Answer;
        }
    }

    /// <summary>Deeds, and what else belongs to them: all of it is stored or nothing, and no other deed comes between.</summary>
    public T Together<T>(Func<T> work)
    {
        lock (_order)
        {
            _untold = [];
            try
            {
                var result = database.Together(work);
                listeners.Tell(_untold);
                return result;
            }
            finally
            {
                _untold = null;
            }
        }
    }
}
