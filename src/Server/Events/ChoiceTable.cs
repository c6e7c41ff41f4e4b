/*
 * Remembers the choice drawn for a player in a happening, so that asking again gives the same one.
 */
using Lumaren.Server.Storage;

namespace Lumaren.Server.Events;

/// <summary>Choices in the server's file.</summary>
internal sealed class ChoiceTable(Database database) : IChoices
{
    /// <summary>
    /// Looking and storing belong together, or two askers could both find nothing and draw
    /// differently. The draw runs only when nothing is stored.
    /// </summary>
    public int Choose(int happening, long player, Func<int> draw) => database.Together(() =>
    {
        var known = database.Read("SELECT choice FROM choices WHERE happening = $1 AND player = $2", static row => row.GetInt32(0), happening, player);
        if (known.Count > 0)
        {
            return known[0];
        }
        var choice = draw();
        database.Run("INSERT INTO choices (happening, player, choice) VALUES ($1, $2, $3)", happening, player, choice);
        return choice;
    });

    public void HandOver(long player, long to) => database.HandOver("choices", "player", player, to);
}
