/*
 * Follows "like" from node to node and lays each one over the resolved other.
 */
namespace Lumaren.Content;

/// <summary>Who says "like" begins with all that the other one says.</summary>
internal static class Family
{
    public static ScoreNode Resolve(ScoreNode node, IReadOnlyDictionary<string, ScoreNode> others, int depth = 0)
    {
        if (node["like"] is not { } like)
        {
            return node;
        }
        // Ends circles such as a like b like a. Nine links in a row pass; a tenth is refused.
        if (depth > 8)
        {
            throw like.Error($"\"{node.Name}\" is like itself");
        }
        return others.TryGetValue(like.Text ?? "", out var other)
            ? node.Over(Resolve(other, others, depth + 1))
            : throw like.Error($"there is no \"{like.Text}\" to be like");
    }
}
