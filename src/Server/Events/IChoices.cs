namespace Lumaren.Server.Events;

/// <summary>What was drawn for players once, and stays.</summary>
internal interface IChoices
{
    /// <param name="happening">The event, by its number.</param>
    /// <param name="player">For whom.</param>
    /// <param name="draw">Asked the first time only.</param>
    int Choose(int happening, long player, Func<int> draw);

    /// <summary>What was drawn for a player counts for another account from now on.</summary>
    void HandOver(long player, long to);
}
