namespace Lumaren.Game;

/// <summary>How many unread letters there are, without the letters.</summary>
public sealed class APIHasMailResult : APIResultBase
{
    /// <summary>What it answers to.</summary>
    public static Question Question => new("email_user_check_has_mail") { Name = "APIHasEmail" };

    public int mailCount => Number("has_email");

    public int has_show_button => Number("has_show_button");
}
