using Lumaren.Server.Protocols;

namespace Lumaren.Server.Deeds;

/// <summary>What comes of a deed.</summary>
/// <param name="Answer">What whoever has done it hears.</param>
/// <param name="Notices">What others hear, in this order.</param>
internal sealed record Outcome(Answer Answer, params IReadOnlyList<Notice> Notices)
{
    public static Outcome No(string why) => new(Answer.No(why));
}
