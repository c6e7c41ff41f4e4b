namespace Lumaren.Play.Neighbours;

/// <summary>A line of the team's chat, as somebody has read it.</summary>
/// <param name="Id">Later lines have larger numbers.</param>
/// <param name="Time">When it was written.</param>
/// <param name="IsVillager">The game plays whoever has written it.</param>
/// <param name="Term">The name of its text, if a villager says something.</param>
/// <param name="Text">What is read.</param>
internal sealed record ChatNote(int Id, DateTime Time, bool IsVillager, MESSAGE_TYPE Type, string Term, string Text)
{
    /// <summary>A villager says something.</summary>
    public bool IsTalk => IsVillager && Type == MESSAGE_TYPE.CHAT;
}
