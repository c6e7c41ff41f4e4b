namespace Lumaren.Game;

/// <summary>The column at the left of a team page, on paper of its own.</summary>
public sealed class TeamColumn : Box
{
    public const float Width = 440;
    public const float Height = 780;

    public TeamColumn((float X, float Y) at) : base("Column", (Width, Height), at) => Add(new Frame("boards/row", (100, 84)));

    /// <summary>Where it stands on a page.</summary>
    public static readonly (float X, float Y) OnPage = (-567, 0);

    /// <summary>Where the list beside it stands.</summary>
    public static readonly (float X, float Y) Beside = (238, 0);
}
