namespace Lumaren.Game;

/// <summary>A question of the help book with its answer.</summary>
public sealed class HelpEntry
{
    public int ID;

    /// <summary>Ends of their terms.</summary>
    public string Question = "";
    public string Answer = "";

    public string AskedAs => I18nExtension.GetTextI18n("Help/" + this.Question);

    public string AnsweredAs => I18nExtension.GetTextI18n("Help/" + this.Answer);
}
