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

    public bool Knows(string name) => _rules.ContainsKey(name);

    /// <param name="deed">One of those that the book knows.</param>
    /// <param name="hear">Hears the answer before anybody's next deed is told.</param>
    public Answer Do(Deed deed, Action<Answer>? hear = null)
    {
        lock (_order)
        {
            var outcome = database.Together(() => _rules[deed.Name](deed));
            hear?.Invoke(outcome.Answer);
            listeners.Tell(outcome.Notices);
            return outcome.Answer;
        }
    }
}
