namespace Lumaren.Server.Events;

/// <summary>What was drawn for players once, and stays.</summary>
internal interface IChoices
{
    /// <param name="happening">The event, by its number.</param>
    /// <param name="player">For whom.</param>
    /// <param name="draw">Asked the first time only.</param>
    int Choose(int happening, long player, Func<int> draw);
}
