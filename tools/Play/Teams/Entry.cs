namespace Lumaren.Play.Teams;

/// <summary>Something that the server has stored.</summary>
/// <param name="Place">Grows with each entry.</param>
/// <param name="What">"line", "came", "left", "help", "letter" or "team".</param>
/// <param name="Team">Where, if it is known.</param>
/// <param name="Player">Who.</param>
/// <param name="Number">Of the line or the letter.</param>
/// <param name="Kind">Of the line.</param>
/// <param name="Text">What was said.</param>
internal sealed record Entry(int Place, string What, int Team, long Player, int Number, int Kind, string Text)
{
    /// <summary>What a player has said begins with a word of its own; behind it there may be a long sigh.</summary>
    public string Word => WordOf(Text);

    public static string WordOf(string text) => text.Split(' ')[0].TrimEnd('m');
}
