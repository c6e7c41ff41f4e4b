namespace Lumaren.Server.Teams;

/// <summary>A line of a team's chat.</summary>
/// <param name="Id">0 until it is stored. Later lines have larger numbers.</param>
/// <param name="Player">Who said it, or whom it is about.</param>
internal sealed record Line(int Id, int Team, LineKind Kind, long Player)
{
    public string Text { get; init; } = "";

    /// <summary>Number of a sticker among those of its kind; 0 for a text.</summary>
    public int Sticker { get; init; }

    public int StickerKind { get; init; }

    public DateTimeOffset Time { get; init; }

    /// <summary>Until when others can help.</summary>
    public DateTimeOffset? Ends { get; init; }

    /// <summary>Gems were spent to ask sooner.</summary>
    public bool IsPaid { get; init; }

    /// <summary>Who has helped.</summary>
    public IReadOnlyList<long> Helpers { get; init; } = [];
}
